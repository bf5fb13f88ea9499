import { StyleSheet } from 'react-native';
import { getHeightBottomSpace, MainHorizontal } from '../../../theme';

export const InvestmentHistoryStyle = StyleSheet.create({
  scene: { flex: 1 },
  exportButton: { alignSelf: 'flex-end', marginRight: MainHorizontal - 10, marginBottom: -14, zIndex: 1 },
  footer: { paddingHorizontal: MainHorizontal, paddingTop: 10, paddingBottom: getHeightBottomSpace() },
});
