import { StyleSheet } from 'react-native';
import {
  Colors,
  fontFamily,
  fontSize,
  GlobalStyle,
  getHeightBottomSpace,
  MainHorizontal,
  MainVertical,
  readable,
} from '../../../theme';

/** The look of every menu of settings. */
export const SettingStyle = StyleSheet.create({
  lstContentContainer: {
    ...GlobalStyle.common.borderCornerLight,
    marginTop: MainVertical,
    paddingTop: 10,
    paddingBottom: 15 + getHeightBottomSpace(),
  },
  itemContainer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 15,
    paddingHorizontal: MainHorizontal,
  },
  itemTitle: {
    fontFamily: fontFamily.primary.medium,
    fontSize: fontSize.normal,
    lineHeight: 19,
    color: Colors.prussianBlue,
  },
  itemNote: {
    fontFamily: fontFamily.primary.medium,
    fontSize: fontSize.smaller,
    lineHeight: 16,
    // Switches stand on grey.
    color: readable(Colors.slateGray, Colors.wildSand),
    marginTop: 5,
  },
  header: { alignItems: 'flex-start' },
  lstContainer: { flex: 1 },
});
