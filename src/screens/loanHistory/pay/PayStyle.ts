import { StyleSheet } from 'react-native';
import { Colors, fontFamily, MainVertical } from '../../../theme';

export const PayStyle = StyleSheet.create({
  row: { paddingHorizontal: 0, paddingVertical: 13 },
  total: { fontFamily: fontFamily.primary.bold, color: Colors.black },
  methods: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, marginVertical: MainVertical },
  coin: { flexDirection: 'row', alignItems: 'center', minHeight: 40 },
  icon: { width: 22, height: 22, marginRight: 8 },
  name: { flex: 1, marginRight: 10 },
  amount: { fontFamily: fontFamily.primary.medium },
  link: { fontFamily: fontFamily.primary.bold, textDecorationLine: 'underline' },
});
