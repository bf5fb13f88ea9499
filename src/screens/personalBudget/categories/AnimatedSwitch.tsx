import { StyleSheet } from 'react-native';
import type { Direction } from '../../../api';
import { SwitchMenu } from '../../../components';

interface AnimatedSwitchProps {
  routes: readonly { key: Direction; title: string }[];
  active: Direction;
  onPress: (direction: Direction) => void;
  theme?: 'light' | 'dark';
}

/** Money that went out, or that came in. */
export const AnimatedSwitch = ({ routes, active, onPress, theme }: AnimatedSwitchProps) => (
  <SwitchMenu
    menus={routes}
    activeMenu={routes.findIndex(({ key }) => key === active)}
    onSelectType={(position) => onPress(routes[position]?.key ?? active)}
    theme={theme}
    containerStyle={styles.container}
  />
);

const styles = StyleSheet.create({ container: { alignItems: 'flex-start', marginVertical: 8 } });
