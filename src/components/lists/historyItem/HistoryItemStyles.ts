/*
 * Holds the looks shared by rows of different histories: the card, its labels, dates and badges.
 * The shadow is given twice because the platforms differ: the `shadow` properties draw it on iOS,
 * `elevation` on Android. Beside one `itemCol`, an `itemFirstCol` takes two thirds of the free
 * width, by 2 to 1.
 */
import { StyleSheet } from 'react-native';
import { Colors, fontFamily } from '../../../theme';

/**
 * Weights are chosen by font family here, so a style that needs another weight must change
 * `fontFamily` and not add a `fontWeight`.
 */
const { bold, medium } = fontFamily.primary;

/** The card of a history's row and what stands on it. */
export const HistoryItemStyles = StyleSheet.create({
  itemContainer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 20,
    marginBottom: 5,
    padding: 20,
    borderRadius: 5,
    backgroundColor: Colors.white,
    shadowColor: 'rgb(19, 24, 43)',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.09,
    shadowRadius: 10,
    elevation: 2,
  },
  itemContentLeft: { flex: 1 },
  itemStatusView: { alignSelf: 'flex-start', paddingHorizontal: 10, borderRadius: 5, backgroundColor: '#3160E0' },
  itemStatus: {
    fontFamily: medium,
    fontSize: 10,
    lineHeight: 17,
    letterSpacing: 1,
    textTransform: 'uppercase',
    color: Colors.white,
  },
  itemRateView: { borderRadius: 8, backgroundColor: 'rgba(0, 135, 90, 0.2)' },
  itemRate: { fontFamily: medium, fontSize: 14, lineHeight: 24, color: '#006847' },
  itemLabel: { fontFamily: bold, fontSize: 15, lineHeight: 24, color: Colors.black },
  itemDate: { fontFamily: medium, fontSize: 13, color: Colors.fuscousGray },
  itemTitle: { fontFamily: medium, fontSize: 10, letterSpacing: 1, textTransform: 'uppercase', color: '#2557DF' },
  itemHeader: { fontSize: 13, color: Colors.fuscousGray },
  itemFirstCol: { flex: 2, marginRight: 5 },
  itemCol: { flex: 1 },
  itemImage: { width: 18, height: 18, marginRight: 5 },
});
