/*
 * Styles for a page with one message: a heading set off by a hairline, then the text.
 */
import { StyleSheet } from 'react-native';
import { Colors, fontFamily, getHeightBottomSpace, MainHorizontal } from '../../theme';

/**
 * The bottom padding adds 20 to what getHeightBottomSpace gives, so a long text doesn't end right
 * at the edge.
 */
export const NotificationDetailStyle = StyleSheet.create({
  content: { paddingTop: 10, paddingHorizontal: MainHorizontal, paddingBottom: 20 + getHeightBottomSpace() },
  heading: {
    marginBottom: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.gray90,
  },
  title: { fontFamily: fontFamily.primary.semiBold, fontSize: 14, lineHeight: 20, color: Colors.codGray },
  date: { marginVertical: 15, fontSize: 13, lineHeight: 18, color: Colors.doveGray2 },
  text: { fontSize: 14, lineHeight: 21, color: Colors.codGray },
});
