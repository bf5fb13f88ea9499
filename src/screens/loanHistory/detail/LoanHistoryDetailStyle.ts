import { StyleSheet } from 'react-native';
import { MainHorizontal, MainVertical } from '../../../theme';

export const LoanHistoryDetailStyle = StyleSheet.create({
  sheet: { paddingHorizontal: MainHorizontal },
  row: { paddingHorizontal: 0, paddingVertical: 13 },
  toggleLabel: { color: '#8E92A2' },
  buttons: { marginTop: MainVertical, gap: 10 },
  /** The actions of a match, as many side by side as there is room for. */
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, padding: 15 },
  action: { flexGrow: 1, flexBasis: 110, width: 'auto' },
  toggle: { paddingLeft: 15, paddingRight: 5 },
});
