import { StyleSheet } from 'react-native';
import { btnGradientColors, btnInks } from '../../../components/buttons/filledButton';
import { Colors, fontFamily, readable } from '../../../theme';

const { medium, semiBold, bold } = fontFamily.primary;

const sheet = StyleSheet.create({
  card: {
    marginBottom: 15,
    borderRadius: 10,
    backgroundColor: Colors.white,
    boxShadow: '0 4px 14px #13182b17',
  },
  ground: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, borderRadius: 10 },
  pressed: { backgroundColor: Colors.wildSand },
  header: { flexDirection: 'row', alignItems: 'flex-end', columnGap: 10, padding: 15 },
  names: { flex: 1 },
  /** For large letters. */
  ownLine: { flexBasis: '100%' },
  originator: { alignSelf: 'flex-start', minHeight: 32, justifyContent: 'center' },
  originatorName: { fontFamily: bold, fontSize: 18, lineHeight: 22, color: Colors.primary },
  number: { flexDirection: 'row', alignItems: 'center', columnGap: 6, marginTop: 2 },
  small: { fontSize: 12, lineHeight: 17, color: Colors.fuscousGray },
  tiles: { flexDirection: 'row', paddingHorizontal: 15 },
  tile: { width: '25%', alignItems: 'center' },
  halfTile: { width: '50%' },
  box: { width: '94%', minHeight: 50, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
  figure: { maxWidth: '100%', fontFamily: semiBold, fontSize: 15, lineHeight: 18, textAlign: 'center' },
  tileLabel: { marginTop: 6, fontSize: 11, lineHeight: 14, textAlign: 'center', color: Colors.fuscousGray },
  line: { marginTop: 12, overflow: 'hidden' },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 10,
    paddingHorizontal: 15,
    paddingBottom: 15,
    paddingTop: 10,
  },
  amounts: { flex: 1 },
  both: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  whole: { fontFamily: medium, fontSize: 14, color: Colors.fuscousGray },
  amount: { fontFamily: bold, fontSize: 18, lineHeight: 24, color: Colors.codGray },
  pill: {
    borderRadius: 100,
    paddingVertical: 6,
    paddingHorizontal: 12,
    backgroundColor: readable(Colors.caribbeanGreen),
  },
  pillText: { fontFamily: medium, fontSize: 12, color: Colors.white },
  button: {
    width: '46%',
    minHeight: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: readable(Colors.lochinvar),
  },
  wideButton: { width: '100%' },
  buttonText: { fontFamily: semiBold, fontSize: 17, lineHeight: 21, color: Colors.white },
  edit: { backgroundColor: btnGradientColors.secondary[0] },
  editText: { color: btnInks.secondary },
});

/** Each tile has its colour, dark enough to be read on its pale ground. */
const grounds = StyleSheet.create({
  rate: { backgroundColor: Colors.indigo220 },
  term: { backgroundColor: Colors.atomicTangerine20 },
  rating: { backgroundColor: Colors.puertoRico20 },
  type: { backgroundColor: Colors.malibu20 },
});
const figures = StyleSheet.create({
  rate: { color: readable(Colors.indigo2, '#DFDDF5') },
  term: { fontSize: 12, lineHeight: 15, color: readable(Colors.atomicTangerine, '#FFEBDF') },
  rating: { color: readable(Colors.puertoRico, '#D9F4F2') },
  type: {},
});

export const LOManualInvestItemStyle = { ...sheet, grounds, figures };
