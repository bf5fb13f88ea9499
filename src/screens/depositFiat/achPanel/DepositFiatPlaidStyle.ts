/*
 * Styles shared by the deposit panel, its notes, the summary and the explanation of the score.
 * Several are made to be laid over one another in an array, where the later one wins: strong after
 * text changes the font family and keeps size and colour.
 */
import { StyleSheet } from 'react-native';
import { Colors, fontFamily } from '../../../theme';

/**
 * Weight is set by choosing a font family, not by fontWeight.
 */
const { bold, medium, semiBold } = fontFamily.primary;

/**
 * The minHeight of summaryToCome and of banks holds room while their content loads, so that less
 * jumps afterwards. Table cells share a row 2 to 3 after the gap: a row 310 wide, less 10, gives
 * 120 and 180.
 */
export const DepositFiatPlaidStyle = StyleSheet.create({
  summaryToCome: { minHeight: 180, justifyContent: 'center' },
  title: { fontFamily: bold, fontSize: 18, lineHeight: 25, marginVertical: 10 },
  text: { fontSize: 13, lineHeight: 20, color: Colors.mineShaft4 },
  strong: { fontFamily: bold },
  link: { fontSize: 13, color: Colors.mariner, textDecorationLine: 'underline' },
  line: { marginTop: 6, fontFamily: medium, fontSize: 13, lineHeight: 19 },
  toggle: { alignSelf: 'flex-start', minHeight: 32 },
  notes: { rowGap: 6, marginTop: 15, padding: 15, borderRadius: 14, backgroundColor: Colors.whiteLilac },
  terms: { rowGap: 4, marginTop: 20 },
  point: { flexDirection: 'row' },
  mark: { minWidth: 18, paddingRight: 5 },
  pointText: { flex: 1 },
  label: { fontFamily: semiBold, fontSize: 13, lineHeight: 20 },
  attention: { backgroundColor: '#FDF1EF' },
  attentionLabel: { color: Colors.persianRed },
  score: { fontFamily: semiBold, fontSize: 14, color: Colors.mariner },
  credits: { marginTop: 15 },
  choose: { marginTop: 20, marginBottom: 12, fontSize: 14, lineHeight: 20 },
  banks: { minHeight: 138, justifyContent: 'center' },
  reason: { marginTop: 20, fontFamily: medium, fontSize: 13, lineHeight: 18, textAlign: 'center' },
  buttons: { flexDirection: 'row', columnGap: 12, paddingTop: 12 },
  button: { flex: 1, width: 'auto' },
  explanation: { paddingTop: 15, paddingBottom: 30 },
  heading: { fontFamily: bold, fontSize: 15, lineHeight: 21, marginBottom: 8 },
  next: { marginTop: 8 },
  table: { marginVertical: 15 },
  tableRow: { flexDirection: 'row', columnGap: 10, paddingVertical: 5 },
  tableHead: { textDecorationLine: 'underline' },
  cell: { flex: 2, fontSize: 13, lineHeight: 19 },
  wideCell: { flex: 3, fontSize: 13, lineHeight: 19 },
});
