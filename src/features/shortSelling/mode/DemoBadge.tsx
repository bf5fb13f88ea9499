import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components';
import { fontFamily } from '../../../theme';

/** Says that money is there to practise with, where the mode can't be switched. */
export const DemoBadge = () => (
  <View style={styles.badge}>
    <Text value="common.demo" style={styles.text} />
  </View>
);

const styles = StyleSheet.create({
  badge: {
    paddingHorizontal: 8,
    borderRadius: 6,
    borderWidth: 1,
    borderColor: '#9A5B00',
    backgroundColor: '#FFF6E0',
  },
  text: {
    fontFamily: fontFamily.primary.bold,
    fontSize: 11,
    lineHeight: 20,
    letterSpacing: 0.6,
    textTransform: 'uppercase',
    color: '#7A4700',
  },
});
