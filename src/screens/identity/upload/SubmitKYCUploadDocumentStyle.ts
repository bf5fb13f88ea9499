/*
 * Styles for a page that shows a picture in a rounded frame, with texts and, at the bottom, the
 * actions. The frame takes the height that is left over, and an automatic top margin pushes the
 * actions down. Texts and actions stop growing at a width of 440.
 */
import { StyleSheet } from 'react-native';
import { Colors, fontFamily, getHeightBottomSpace, MainHorizontal } from '../../../theme';

/**
 * The mark is a circle of 50, and bottom: -25 hangs half of it below the edge of its parent. It
 * can't go inside frame, whose hidden overflow would cut that half off. Texts that follow the
 * parent directly clear those 25 with their margin of 36, which leaves 11 free.
 */
export const SubmitKYCUploadDocumentStyle = StyleSheet.create({
  header: { borderBottomWidth: 0 },
  page: { flex: 1, alignItems: 'center', paddingHorizontal: MainHorizontal, paddingBottom: getHeightBottomSpace() },
  frame: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: Colors.wildSand,
  },
  picture: { width: '100%', height: '100%', borderRadius: 8 },
  fileName: { marginTop: 10, paddingHorizontal: 15, textAlign: 'center', fontFamily: fontFamily.primary.medium },
  veil: { ...StyleSheet.flatten(StyleSheet.absoluteFill), backgroundColor: Colors.silver60 },
  mark: {
    position: 'absolute',
    bottom: -25,
    alignSelf: 'center',
    width: 50,
    height: 50,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  good: { backgroundColor: Colors.greenHaze },
  bad: { backgroundColor: Colors.torchRed },
  texts: { marginTop: 36, width: '100%', maxWidth: 440 },
  title: {
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 15,
    lineHeight: 21,
    textAlign: 'center',
    marginBottom: 8,
  },
  line: { fontSize: 13, lineHeight: 20, textAlign: 'center', color: Colors.doveGray2 },
  /** As wide as its longest point: together they stand in the middle, each begins at the same edge. */
  points: { alignSelf: 'center' },
  point: { fontSize: 13, lineHeight: 20, color: Colors.doveGray2 },
  columns: { flexDirection: 'row', justifyContent: 'center', gap: 20, marginBottom: 8 },
  column: { flexShrink: 1 },
  paper: { fontSize: 13, lineHeight: 20, color: Colors.doveGray2 },
  actions: { width: '100%', maxWidth: 440, marginTop: 'auto', paddingTop: 20, gap: 12 },
  links: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', minHeight: 30 },
  or: { color: Colors.doveGray },
});
