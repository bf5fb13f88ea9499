import { StyleSheet } from 'react-native';
import { Colors } from '../../../theme';

export const LoAutoInvestPlanStyle = StyleSheet.create({
  // As high as its content, and more where there is room.
  body: { flex: 0, flexGrow: 1, flexShrink: 0, flexBasis: 'auto', paddingTop: 24, paddingBottom: 24 },
  currency: { alignSelf: 'center', color: Colors.doveGray2 },
  terms: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: 24 },
  termsText: { fontSize: 13, lineHeight: 22, textAlign: 'center', color: Colors.doveGray2 },
  bottomBar: { paddingTop: 12, borderTopWidth: 1, borderTopColor: Colors.alto50 },
});
