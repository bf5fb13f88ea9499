/*
 * Styles shared by the referral and affiliate screens, so that cards, section titles and terms
 * look alike on them. The card has no padding of its own: who uses it adds that, as the goal does
 * with 20 and the numbered steps with 16.
 */
import { StyleSheet } from 'react-native';
import { Colors, fontFamily, fontSize, MainHorizontal } from '../../theme';

/**
 * Weight is chosen through the font family, so the styles below set no fontWeight.
 */
const { bold, semiBold } = fontFamily.primary;

/** What the screens about friends have in common. */
export const ReferralStyle = StyleSheet.create({
  /** The light band below the headers. */
  bodyContent: { paddingHorizontal: MainHorizontal, backgroundColor: '#f8f8f8' },
  waiting: { flexGrow: 1, minHeight: 300 },
  activityWrap: { marginVertical: 20 },
  activityTitle: { marginBottom: 12, fontFamily: bold, fontSize: 16, lineHeight: 22, textAlign: 'center' },
  blockTitle: {
    marginBottom: 10,
    fontFamily: bold,
    fontSize: fontSize.larger,
    lineHeight: 24,
    color: Colors.mineShaft4,
  },
  termItemText: { marginBottom: 15, fontSize: fontSize.small, lineHeight: 24 },
  boldText: { fontFamily: bold },
  linkTermWrap: { marginTop: 20 },
  linkTermText: { fontFamily: semiBold, textAlign: 'center', color: '#F5A623', textDecorationLine: 'none' },
  /** Over the large titles of sections. */
  bar: { alignSelf: 'center', width: 50, height: 3, marginTop: 36, marginBottom: 14, backgroundColor: Colors.black },
  sectionTitle: { fontFamily: bold, fontSize: 26, lineHeight: 34, textAlign: 'center', color: Colors.black },
  card: { borderRadius: 16, backgroundColor: Colors.white, boxShadow: '0 2px 12px #0A174014' },
  pressed: { opacity: 0.7 },
});
