import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { MainHorizontal } from '../../../theme';

interface DetailFrameProps {
  children: ReactNode;
  /** What can be done about it: side by side, each as wide as the others. */
  buttons?: ReactNode;
  /** What may lie out of sight. */
  below?: ReactNode;
}

/** The rows of a detail over its buttons. */
export const DetailFrame = ({ children, buttons, below }: DetailFrameProps) => (
  <View style={styles.frame}>
    {children}
    {buttons && <View style={styles.buttons}>{buttons}</View>}
    {below}
  </View>
);

const styles = StyleSheet.create({
  frame: { paddingTop: 10, paddingBottom: 20 },
  buttons: { flexDirection: 'row', columnGap: 10, paddingTop: 20, paddingHorizontal: MainHorizontal },
});
