import CloudOff from 'lucide-react-native/icons/cloud-off';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { tText } from '../../../i18n';
import { Colors } from '../../../theme';
import { FilledButton } from '../../buttons/filledButton';
import { Text, useSpoken } from '../../display/text';

interface LoadFailedProps {
  onRetry: () => void;
  /** A text key, or the text itself. */
  message?: string;
  theme?: 'light' | 'dark';
  containerStyle?: StyleProp<ViewStyle>;
}

/** Stands where something could not be loaded. */
export function LoadFailed({ onRetry, message = 'common.load_failed', theme, containerStyle }: LoadFailedProps) {
  const isDark = theme === 'dark';
  useSpoken(tText(message));
  return (
    <View role="alert" aria-live="polite" style={[styles.box, containerStyle]}>
      <CloudOff size={40} strokeWidth={1.5} color={isDark ? Colors.cadetBlue : Colors.manatee1} />
      <Text value={message} style={[styles.text, isDark && styles.onDark]} />
      <FilledButton title="common.button.try_again" onPress={onRetry} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  text: { marginTop: 16, maxWidth: 280, textAlign: 'center', lineHeight: 20, color: Colors.doveGray2 },
  onDark: { color: Colors.cadetBlue },
  button: { marginTop: 20, width: 180 },
});
