import { StyleSheet } from 'react-native';

export const HomeStyle = StyleSheet.create({
  fill: { flex: 1 },
  edge: { position: 'absolute', top: 0, left: 0, right: 0, height: 16, pointerEvents: 'none' },
  content: { paddingBottom: 40 },
  tools: { flexDirection: 'row', alignItems: 'center' },
});
