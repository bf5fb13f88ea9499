import type { ComponentType } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Colors, MainHorizontal } from '../../../theme';
import type { ScreenProps } from '../../pages/screen';

// biome-ignore lint/suspicious/noExplicitAny: what is shown reads its own parameters
type Content = ComponentType<any>;

/** Shows any component in a card over the screen below; it is closed by going back. */
export function DialogScreen(props: ScreenProps<{ component: Content }>) {
  const { width } = useWindowDimensions();
  const { component: Component } = props.route.params;
  return (
    <View style={styles.frame}>
      <View role="dialog" style={[styles.card, { width: Math.min(width - 60, 420) }]}>
        <Component {...props} />
      </View>
    </View>
  );
}

interface Warning {
  title?: string;
  text?: string;
  cancelLabel?: string;
  cancelAction?: () => void;
  confirmLabel?: string;
  confirmAction?: () => void;
}

/** A warning with two buttons, in the words of the bodies that show it. */
export const makeDialog = (warning: Warning) => ({
  title: warning.title,
  text: warning.text,
  leftButtonLabel: warning.cancelLabel,
  leftButtonHandler: warning.cancelAction,
  rightButtonLabel: warning.confirmLabel,
  rightButtonHandler: warning.confirmAction,
  theme: 'warning' as const,
});

const styles = StyleSheet.create({
  frame: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: {
    padding: MainHorizontal,
    borderRadius: 20,
    backgroundColor: Colors.white,
    shadowColor: Colors.black,
    shadowOffset: { width: 0, height: 6 },
    shadowOpacity: 0.15,
    shadowRadius: 20,
    elevation: 6,
  },
});
