import { StyleSheet } from 'react-native';
import { Colors, fontFamily, GlobalStyle, getHeightBottomSpace, MainHorizontal } from '../../../theme';

const { semiBold } = fontFamily.primary;

export const QuizModalStyle = StyleSheet.create({
  sheet: { paddingTop: 0, paddingHorizontal: 0 },
  page: { flexShrink: 1 },
  header: { ...GlobalStyle.common.headerBorderBottom, paddingHorizontal: MainHorizontal, paddingBottom: 15 },
  close: {
    position: 'absolute',
    top: -11,
    right: 4,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
  },
  pressed: { opacity: 0.5 },
  title: { marginHorizontal: 30, fontFamily: semiBold, fontSize: 16, lineHeight: 22, textAlign: 'center' },
  desc: { marginTop: 8, fontSize: 12, lineHeight: 18, textAlign: 'center', color: Colors.doveGray2 },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 10,
    paddingHorizontal: MainHorizontal,
    paddingVertical: 12,
    backgroundColor: '#f8d7da',
  },
  bandText: { flex: 1, lineHeight: 20, color: '#721c24' },
  questions: { paddingHorizontal: MainHorizontal, paddingTop: 15 },
  question: { marginBottom: 15 },
  questionTitle: { marginBottom: 4, fontFamily: semiBold, fontSize: 14, lineHeight: 20 },
  answer: { color: '#000000A1' },
  right: { fontFamily: semiBold, color: '#2A7D63' },
  wrong: { fontFamily: semiBold, color: Colors.alizarinCrimson },
  footer: {
    flexDirection: 'row',
    columnGap: 12,
    paddingHorizontal: MainHorizontal,
    paddingTop: 12,
    paddingBottom: getHeightBottomSpace(),
  },
  button: { flex: 1, width: 'auto' },
});
