import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors, getHeightBottomSpace, Spacing } from '../../../theme';
import { OnDark } from '../wrapper/onDark';

/** The white area for the buttons at the bottom, clear of the phone's own bar. */
export function Footer({ containerStyle, children }: { containerStyle?: StyleProp<ViewStyle>; children?: ReactNode }) {
  return (
    <View style={[styles.container, containerStyle]}>
      <OnDark.Provider value={false}>{children}</OnDark.Provider>
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    backgroundColor: Colors.white,
    paddingHorizontal: Spacing.MainHorizontal,
    paddingTop: Spacing.MainVertical,
    paddingBottom: getHeightBottomSpace(),
  },
});
