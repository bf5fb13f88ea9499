import { StyleSheet } from 'react-native';
import { Colors, fontFamily } from '../../../theme';

const gap = 10;
const height = 112;

export const HomeCardStyle = StyleSheet.create({
  fill: { flexGrow: 1 },
  column: { gap },
  pressed: { opacity: 0.8 },
  card: { flexGrow: 1, minHeight: height, padding: 12, borderRadius: 16 },
  main: {
    flexGrow: 1,
    minHeight: 2 * height + gap,
    paddingVertical: 16,
    paddingHorizontal: 14,
    borderRadius: 16,
    overflow: 'hidden',
  },
  title: {
    marginTop: 6,
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 14,
    lineHeight: 18,
    color: Colors.white,
  },
  mainTitle: { fontFamily: fontFamily.primary.bold, fontSize: 17, lineHeight: 22, color: Colors.white },
  kind: { fontFamily: fontFamily.primary.regular, fontSize: 11, color: Colors.cadetBlue },
  desc: { marginTop: 2, fontSize: 11, lineHeight: 14, color: Colors.cadetBlue },
  mainDesc: { marginTop: 6, fontSize: 12, lineHeight: 17, color: '#FFFFFFD9' },
  foot: { flexDirection: 'row', alignItems: 'flex-end', columnGap: 6, marginTop: 'auto', marginRight: -6 },
  rate: { flexShrink: 0, maxWidth: '100%' },
  rateLabel: { fontSize: 12, lineHeight: 16, color: '#FFFFFFD9' },
  rateValue: { fontFamily: fontFamily.primary.bold, fontSize: 28, lineHeight: 34, color: Colors.white },
  // The figure has its room first.
  mainPicture: { flexShrink: 1, width: 80, marginLeft: 'auto', marginBottom: -6 },
  reward: { position: 'absolute', top: 10, right: 10, width: 35, height: 35 },
});
