export { keepsWhole } from './amounts';
export { Text, type TextProps, TextStyle } from './Text';
export { useSpoken } from './useSpoken';
