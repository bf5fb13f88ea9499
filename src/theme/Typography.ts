import { Platform } from 'react-native';

const ios = {
  bold: 'SFProDisplay-Bold',
  semiBold: 'SFProDisplay-Semibold',
  medium: 'SFProDisplay-Medium',
  regular: 'SFProDisplay-Regular',
  light: 'SFProDisplay-Light',
  italic: 'SFProDisplay-Italic',
};

const android: typeof ios = {
  bold: 'SF-Pro-Display-Bold',
  semiBold: 'SF-Pro-Display-Semibold',
  medium: 'SF-Pro-Display-Medium',
  regular: 'SF-Pro-Display-Regular',
  light: 'SF-Pro-Display-Light',
  italic: 'SF-Pro-Display-RegularItalic',
};

/** A browser draws texts before their face has arrived: in its system's own one, not in its default with serifs. */
const browser = Object.fromEntries(
  Object.entries(android).map(([face, name]) => [face, `${name}, system-ui, sans-serif`]),
) as typeof ios;

/** Texts pick a face, never a font weight. */
export const Typography = {
  fontSize: {
    tiny: 10,
    smaller: 13,
    small: 15,
    normal: 16,
    large: 18,
    larger: 20,
    larger22: 22,
    larger26: 26,
    larger30: 30,
  },
  fontFamily: { primary: Platform.select({ ios, android, default: browser }) },
};
export const { fontFamily, fontSize } = Typography;
