/*
 * Draws an icon on a rounded square with an optional caption below; it handles no presses itself,
 * so whatever wraps it has to be the button.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components';
import type { TextKey } from '../../../i18n';
import { Colors } from '../../../theme';

/**
 * The icon comes ready made, with its own size and colour; the face only centres it in 40 by 40.
 */
interface AccountActivityIconActionProps {
  icon: ReactNode;
  /**
   * A translation key, not the text itself. Without it nothing is drawn below the face.
   */
  label?: TextKey;
}

/** The face of the round buttons over a list. */
export const AccountActivityIconAction = ({ icon, label }: AccountActivityIconActionProps) => (
  <View style={styles.action}>
    <View style={styles.face}>{icon}</View>
    {label && <Text value={label} style={styles.label} />}
  </View>
);

const styles = StyleSheet.create({
  action: { alignItems: 'center' },
  face: {
    width: 40,
    height: 40,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#f9f9fa',
  },
  label: { marginTop: 4, fontSize: 12, color: Colors.gray2 },
});
