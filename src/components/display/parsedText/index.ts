export { ParsedText, type ParsedTextProps, type ParseRule } from './ParsedText';
