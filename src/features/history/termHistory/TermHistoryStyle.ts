import { StyleSheet } from 'react-native';
import { getHeightBottomSpace, MainHorizontal } from '../../../theme';

export const TermHistoryStyle = StyleSheet.create({
  scene: { flex: 1 },
  /** Rows pass below its place to touch, never below its drawing. */
  exportButton: { alignSelf: 'flex-end', marginRight: MainHorizontal - 10, marginBottom: -10, zIndex: 1 },
  footer: { paddingHorizontal: MainHorizontal, paddingTop: 10, paddingBottom: getHeightBottomSpace() },
});
