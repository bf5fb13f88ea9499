export { type ColorName, Colors } from './Colors';
export { readable } from './contrast';
export { GlobalStyle } from './GlobalStyle';
export * from './layout';
export {
  heightHeaderBar,
  heightHeaderButton,
  MainBorderRadius,
  MainHorizontal,
  MainVertical,
  Spacing,
} from './Spacing';
export { fontFamily, fontSize, Typography } from './Typography';
