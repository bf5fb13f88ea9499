import { type ReactNode, useRef, useState } from 'react';
import {
  KeyboardAvoidingView,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { GlobalStyle } from '../../../theme';

interface ScreenContainerProps {
  body?: ReactNode;
  footer?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  onLayout?: (event: LayoutChangeEvent) => void;
}

/** A panel that keeps its footer above the keyboard. */
export function ScreenContainer({ body, footer, containerStyle, onLayout }: ScreenContainerProps) {
  const panel = useRef<View>(null);
  const [top, setTop] = useState(0);
  return (
    <View
      ref={panel}
      style={[styles.panel, containerStyle]}
      onLayout={(event) => {
        panel.current?.measureInWindow((_x, y) => setTop(y));
        onLayout?.(event);
      }}
    >
      <KeyboardAvoidingView style={styles.fill} behavior="padding" keyboardVerticalOffset={top}>
        {body}
        {footer}
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { ...GlobalStyle.common.borderCornerLight, flex: 1, marginTop: 100, paddingTop: 15, overflow: 'hidden' },
  fill: { flexGrow: 1, flexShrink: 1 },
});
