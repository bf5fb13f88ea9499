import { StyleSheet, View } from 'react-native';
import { useHolds } from '../../../api';
import { Text } from '../../../components/display/text';
import { Colors, fontFamily } from '../../../theme';

/** The first part of the balance that is held back, and whether nothing at all may leave because of it. */
export function useHold() {
  const { data = [] } = useHolds();
  const [hold] = data;
  return { reason: hold?.Reason ?? '', isStopped: hold?.Direction === 'deposit' };
}

/** Why money is held back, above the button that would send it. */
export function HoldingWithdraw({ desc }: { desc?: string }) {
  if (!desc) return null;
  return (
    <View style={styles.container}>
      <Text value={desc} style={styles.text} />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { padding: 12, borderRadius: 10, marginBottom: 15, backgroundColor: Colors.buttercup },
  text: { color: Colors.primary, fontFamily: fontFamily.primary.semiBold, textAlign: 'center', lineHeight: 20 },
});
