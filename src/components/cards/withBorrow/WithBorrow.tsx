import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { setAlert, store } from '../../../store';
import { Utils } from '../../../utils';

interface WithBorrowProps {
  /** Called when the customer may go on. */
  onNavigate: () => void;
  style?: StyleProp<ViewStyle>;
  /** Looks like something to press, and takes no press itself. */
  children?: ReactNode;
}

/** Whether short selling and futures may be offered to this customer; in the United States the reason is told. */
export function checkCountry(): boolean {
  const { userProfile, infoLocation } = store.getState().account;
  if (!Utils.isUserUS(userProfile, infoLocation)) return true;
  setAlert('', 'short_selling.prevent_us_ip', [{ text: 'common.button.close', style: 'cancel' }], false, 'fail');
  return false;
}

/** Keeps customers in the United States out of what may not be offered there, and tells them so. */
export function WithBorrow({ onNavigate, style, children }: WithBorrowProps) {
  const press = () => {
    if (checkCountry()) onNavigate();
  };
  return (
    <Pressable role="button" onPress={press} style={({ pressed }) => [style, pressed && styles.pressed]}>
      <View style={styles.content}>{children}</View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.8 },
  content: { flexGrow: 1, pointerEvents: 'none' },
});
