import { StyleSheet } from 'react-native';
import { Colors, fontFamily, fontSize, getDimensions, Spacing } from '../../../theme';

const { width } = getDimensions();

export const HorizontalHeaderStyle = StyleSheet.create({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Spacing.MainHorizontal,
    height: Spacing.heightHeaderBar,
    zIndex: 1,
  },
  titleText: {
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 16,
    lineHeight: 20,
    color: Colors.codGray,
    textAlign: 'center',
    width: width / 2,
  },
  subTitleText: {
    fontFamily: fontFamily.primary.regular,
    fontSize: fontSize.tiny,
    color: Colors.fuscousGray,
    textAlign: 'center',
    marginTop: 3,
  },
  onDark: { color: Colors.white },
  subOnDark: { color: Colors.cadetBlue },
  boxLeft: { flex: 1, alignItems: 'flex-start' },
  boxCenter: { maxWidth: width - 120, alignItems: 'center' },
  boxRight: { flex: 1, alignItems: 'flex-end' },
  wide: { flex: 2 },
});
