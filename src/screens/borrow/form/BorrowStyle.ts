import { StyleSheet } from 'react-native';
import { promotionColor } from '../../../components';
import { Colors, fontFamily, MainHorizontal, MainVertical } from '../../../theme';

const { bold, medium, regular } = fontFamily.primary;

export const BorrowStyle = StyleSheet.create({
  banner: { paddingHorizontal: MainHorizontal, paddingBottom: MainVertical },
  /** Reaches the edges of the screen, with the curve of the panel. */
  reward: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginTop: -24,
    marginHorizontal: -MainHorizontal,
    marginBottom: 20,
    paddingHorizontal: MainHorizontal,
    paddingVertical: 12,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: Colors.whiteLilac,
  },
  rewardPicture: { width: 110, height: 110 },
  rewardText: { flex: 1, fontFamily: regular, fontSize: 14, lineHeight: 20, color: Colors.primary },
  strong: { fontFamily: bold },
  currency: { fontFamily: regular, fontSize: 14, color: Colors.doveGray2 },
  warning: { marginTop: 8, fontSize: 13, lineHeight: 18, color: promotionColor },
  cardCaption: { fontFamily: medium, fontSize: 12, lineHeight: 16, color: promotionColor },
  cardCaptionActive: { color: '#FFCE7A' },
  /** Keeps the place of the caption, and of the question mark behind it. */
  cardCaptionRoom: { opacity: 0, textAlign: 'center', paddingHorizontal: 9 },
  /** Over that place: the card has an edge of 1, and a margin around it. */
  cardHelp: { position: 'absolute', marginTop: 13, left: 12, right: 16, alignItems: 'center' },
  cardLength: { fontFamily: bold, fontSize: 15, lineHeight: 22, color: Colors.primary },
  cardRate: { color: Colors.primary },
  cardOldRate: { color: Colors.doveGray2 },
  cardNote: { fontFamily: medium, fontSize: 11, lineHeight: 15, color: Colors.doveGray2 },
  onActive: { color: Colors.white },
  cardHeader: { minHeight: 58 },
  // Cards of one row end together.
  cardFooter: { flexGrow: 1, minHeight: 62 },
  staking: { marginTop: 16 },
  stakingLabel: { fontFamily: medium, fontSize: 14, lineHeight: 20, color: Colors.primary },
  note: { fontSize: 13, lineHeight: 20, color: Colors.doveGray2 },
  link: { color: Colors.mariner, textDecorationLine: 'underline' },
  bottomNote: { marginTop: 20 },
  end: { gap: 12, marginTop: 24 },
});
