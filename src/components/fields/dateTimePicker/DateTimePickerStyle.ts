/*
 * Holds the looks of the day field and of the sheet with its wheels. The field lays `wrong`,
 * `locked`, `placeholder` and `disabled` over the plain styles in arrays, where the later one
 * wins.
 */
import { StyleSheet } from 'react-native';
import { Colors, fontFamily, fontSize, GlobalStyle, getHeightBottomSpace, MainHorizontal } from '../../../theme';

/**
 * `sheetFrame` fills its layer and pushes the sheet to the lower edge. The space below the sheet
 * is worked out once, when this module is loaded.
 */
export const DateTimePickerStyle = StyleSheet.create({
  container: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    minHeight: 44,
    paddingHorizontal: 15,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.gray90,
  },
  wrong: { borderColor: Colors.persianRed },
  wrongText: { color: Colors.persianRed },
  texts: { flex: 1 },
  label: { fontSize: fontSize.tiny, color: Colors.fuscousGray, marginBottom: 2 },
  value: { fontFamily: fontFamily.primary.medium, fontSize: fontSize.smaller, color: Colors.primary },
  placeholder: { fontFamily: fontFamily.primary.regular, color: Colors.fuscousGray },
  disabled: { color: '#43434D' },
  locked: { opacity: 0.6 },
  icon: { marginLeft: 8, marginBottom: 3 },
  sheetFrame: { flex: 1, justifyContent: 'flex-end' },
  sheet: { ...GlobalStyle.common.borderCornerLight, paddingTop: 15, paddingBottom: getHeightBottomSpace() },
  done: { width: 'auto', marginTop: 10, marginHorizontal: MainHorizontal },
});
