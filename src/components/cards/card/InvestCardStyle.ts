import { StyleSheet } from 'react-native';
import { Colors, fontFamily } from '../../../theme';

/** The accent colour of promotions and notes, dark enough to be read on white. */
export const promotionColor = '#9A5B00';

/** The card of a term, and the notes that stand on it. */
export const InvestCardStyle = StyleSheet.create({
  container: {
    flex: 1,
    minHeight: 44,
    justifyContent: 'space-between',
    marginTop: 12,
    marginLeft: 6,
    marginRight: 10,
    borderWidth: 1,
    borderColor: Colors.gray90,
    borderRadius: 10,
  },
  active: {
    borderColor: Colors.mariner,
    backgroundColor: Colors.mariner,
    shadowColor: Colors.navyBlue,
    shadowOffset: { width: 0, height: 5 },
    shadowOpacity: 0.27,
    shadowRadius: 10,
    elevation: 8,
  },
  header: { alignItems: 'center', justifyContent: 'center', paddingVertical: 10, paddingHorizontal: 5 },
  headerActive: { borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  footer: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 10,
    paddingHorizontal: 5,
    borderBottomLeftRadius: 9,
    borderBottomRightRadius: 9,
    backgroundColor: Colors.seashell,
  },
  footerActive: { backgroundColor: Colors.toryBlue },
  text: { fontFamily: fontFamily.primary.semiBold, fontSize: 15, textAlign: 'center', color: Colors.fuscousGray },
  textActive: { color: Colors.white },
  notes: { fontSize: 14, textTransform: 'capitalize', color: promotionColor },
  firstInvestNoteStyle: { fontSize: 11, color: promotionColor },
  firstInvestBadge: { position: 'absolute', top: -10, right: 2 },
  oldRateText: { fontSize: 13, textDecorationLine: 'line-through' },
});
