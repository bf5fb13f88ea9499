import { StyleSheet } from 'react-native';
import type { Direction } from '../../../api';
import { SwitchMenu } from '../../../components';
import { MainHorizontal, useDimensions, useNarrow } from '../../../theme';

interface AnimatedSwitchProps {
  routes: readonly { key: Direction; title: string }[];
  active: Direction;
  onPress: (direction: Direction) => void;
  theme?: 'light' | 'dark';
}

/** Money that went out, or that came in. */
export function AnimatedSwitch({ routes, active, onPress, theme }: AnimatedSwitchProps) {
  const { width } = useDimensions();
  // Half of the page is usual. Large letters need all of it.
  const MenuWidth = useNarrow() ? width - 2 * MainHorizontal : undefined;
  return (
    <SwitchMenu
      MenuWidth={MenuWidth}
      menus={routes}
      activeMenu={routes.findIndex(({ key }) => key === active)}
      onSelectType={(position) => onPress(routes[position]?.key ?? active)}
      theme={theme}
      containerStyle={styles.container}
    />
  );
}

const styles = StyleSheet.create({ container: { alignItems: 'flex-start', marginVertical: 8 } });
