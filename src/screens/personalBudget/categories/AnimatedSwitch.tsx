import { StyleSheet } from 'react-native';
import { SwitchMenu } from '../../../components';

interface AnimatedSwitchProps {
  routes: readonly { key: string; title: string }[];
  activeIndex: number;
  onPress: (index: number) => void;
  theme?: 'light' | 'dark';
}

/** Money that went out, or that came in. */
export const AnimatedSwitch = ({ routes, activeIndex, onPress, theme }: AnimatedSwitchProps) => (
  <SwitchMenu
    menus={routes}
    activeMenu={activeIndex}
    onSelectType={onPress}
    theme={theme}
    containerStyle={styles.container}
  />
);

const styles = StyleSheet.create({ container: { alignItems: 'flex-start', marginVertical: 8 } });
