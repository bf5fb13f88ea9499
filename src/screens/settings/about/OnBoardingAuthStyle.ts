import { StyleSheet } from 'react-native';
import {
  Colors,
  fontFamily,
  fontSize,
  getDimensions,
  getHeightBottomSpace,
  getHeightStatusBar,
  readable,
} from '../../../theme';

const { height } = getDimensions();
const band = height / 6;
/** So much of the band lies under the panel. */
const overlap = band / 4;
const panel = height - band + overlap;
const { medium, semiBold } = fontFamily.primary;

export const OnBoardingAuthStyle = StyleSheet.create({
  ground: {
    ...StyleSheet.flatten(StyleSheet.absoluteFill),
    width: '100%',
    height: '100%',
    backgroundColor: Colors.primary,
  },
  panel: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    height: panel,
    overflow: 'hidden',
    borderBottomLeftRadius: 50,
    borderBottomRightRadius: 50,
    backgroundColor: Colors.white,
  },
  content: { flexGrow: 1, paddingTop: getHeightStatusBar(), paddingBottom: 50 },
  /** It makes room for the texts where they need it. */
  picture: { flexGrow: 1, flexShrink: 1, flexBasis: panel / 4, maxHeight: (panel * 2) / 3 },
  texts: { marginTop: 'auto', marginLeft: 30, marginRight: 60, rowGap: 5 },
  title: { fontFamily: semiBold, fontSize: fontSize.larger30, lineHeight: 35, color: Colors.denimBlue },
  des: { fontFamily: medium, fontSize: fontSize.small, lineHeight: 24, color: readable(Colors.nepal) },
  band: { position: 'absolute', left: 0, right: 0, bottom: 0, height: band, flexDirection: 'row' },
  button: {
    flex: 1,
    height: band,
    alignItems: 'center',
    paddingTop: overlap - getHeightBottomSpace() / 2,
    justifyContent: 'center',
  },
  pressed: { opacity: 0.7 },
  buttonText: { fontFamily: medium, fontSize: fontSize.normal, textAlign: 'center', color: Colors.white },
  rule: {
    position: 'absolute',
    top: 0,
    left: '50%',
    width: 1,
    height: band - getHeightBottomSpace(),
    backgroundColor: Colors.white55,
  },
});
