export { type ColorName, Colors } from './Colors';
export { GlobalStyle } from './GlobalStyle';
export * from './layout';
export { heightHeaderBar, MainBorderRadius, MainHorizontal, MainVertical, Spacing } from './Spacing';
export { fontFamily, fontSize, Typography } from './Typography';
