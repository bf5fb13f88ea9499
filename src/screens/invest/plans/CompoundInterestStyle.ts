import { StyleSheet } from 'react-native';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';

const { bold, medium, regular } = fontFamily.primary;

export const CompoundInterestStyle = StyleSheet.create({
  content: { flex: 1, paddingHorizontal: MainHorizontal },
  direction: { marginBottom: 20 },
  output: {
    marginTop: 12,
    padding: 20,
    borderWidth: 1,
    borderColor: '#2E6BE0',
    borderRadius: 16,
    backgroundColor: '#0B2F7A',
  },
  outputCaption: {
    fontFamily: medium,
    fontSize: 11,
    lineHeight: 16,
    letterSpacing: 1.5,
    textTransform: 'uppercase',
    color: Colors.cornflower,
  },
  outputValue: { marginVertical: 6, fontFamily: bold, fontSize: 30, lineHeight: 38, color: Colors.buttercup },
  outputText: { fontFamily: regular, fontSize: 14, lineHeight: 21, color: Colors.cornflower },
});
