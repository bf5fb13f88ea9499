import { StyleSheet } from 'react-native';
import { fontFamily } from '../../../theme';
import { Text } from '../text';

interface ArrivalTimeProps {
  limit: 'minute' | '24h' | '48h';
}

/** Tells under the button how soon money arrives. */
export const ArrivalTime = ({ limit }: ArrivalTimeProps) => (
  <Text style={styles.text}>
    <Text value="transfer.transfer_time" style={styles.text} />
    <Text value={`transfer.time_limit_${limit}`} style={[styles.text, styles.limit]} />
  </Text>
);

const styles = StyleSheet.create({
  // The theme's amber, as dark as it takes to be read on white.
  text: { marginTop: 12, fontSize: 12, lineHeight: 18, textAlign: 'center', color: '#9A5B00' },
  limit: { fontFamily: fontFamily.primary.semiBold },
});
