export { Text, type TextProps, TextStyle } from './Text';
