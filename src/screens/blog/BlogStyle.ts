import { StyleSheet } from 'react-native';
import { Colors, fontFamily, MainHorizontal } from '../../theme';

const { bold, semiBold } = fontFamily.primary;

export const BlogStyle = StyleSheet.create({
  row: { paddingHorizontal: MainHorizontal },
  separator: { marginVertical: 20 },
  pressed: { opacity: 0.7 },
  placeholder: { width: '100%', height: 120 },
  placeholderBig: { width: '100%' },

  item: { flexDirection: 'row', columnGap: 20 },
  stacked: { flexDirection: 'column', rowGap: 12 },
  itemBig: {},
  thumbnail: { width: 100, height: 100, borderRadius: 4, backgroundColor: Colors.wildSand },
  picture: { width: '100%', height: 200, borderRadius: 4, marginBottom: 20, backgroundColor: Colors.wildSand },
  texts: { rowGap: 5 },
  beside: { flex: 1 },
  title: { fontFamily: semiBold, fontSize: 16, lineHeight: 22, color: Colors.codGray },
  titleBig: { fontFamily: bold, fontSize: 20, lineHeight: 28, color: Colors.codGray, marginBottom: 5 },
  excerpt: { fontSize: 16, lineHeight: 23, color: Colors.doveGray2 },
  author: { marginTop: 2, fontSize: 14, lineHeight: 20, color: Colors.doveGray2 },
  strong: { fontFamily: semiBold, fontSize: 14, lineHeight: 20, color: Colors.codGray },
  date: { fontSize: 13, lineHeight: 18, color: Colors.doveGray2 },
  dateBig: { fontSize: 14, marginTop: 3 },
});
