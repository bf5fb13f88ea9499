import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GlobalStyle, Spacing } from '../../../theme';
import { OnDark } from '../wrapper/onDark';

/** The white panel with curved top corners that holds a screen's content. */
export function Body({ containerStyle, children }: { containerStyle?: StyleProp<ViewStyle>; children?: ReactNode }) {
  return (
    <View style={[styles.container, containerStyle]}>
      <OnDark.Provider value={false}>{children}</OnDark.Provider>
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    ...GlobalStyle.common.borderCornerLight,
    flex: 1,
    paddingHorizontal: Spacing.MainHorizontal,
    paddingVertical: Spacing.MainVertical,
  },
});
