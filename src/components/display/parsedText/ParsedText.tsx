import type { StyleProp, TextStyle } from 'react-native';
import { Text, type TextProps } from '../text';
import { splitText } from './splitText';

export interface ParseRule {
  /** What the rule is for: the texts it matches, or a kind of text that the component knows. */
  pattern?: RegExp | string;
  type?: 'url' | 'phone' | 'email';
  style?: StyleProp<TextStyle>;
  /** Is given the fragment that was pressed. */
  onPress?: (text: string) => void;
  /** Gives what is to be said behind it. */
  note?: (text: string) => string;
}

export interface ParsedTextProps extends Omit<TextProps, 'children' | 'value' | 'i18nParams' | 'originalValue'> {
  parse?: ParseRule[];
  children?: string;
}

/** A text whose matching fragments look different and can be pressed. */
export function ParsedText({ parse = [], children = '', ...rest }: ParsedTextProps) {
  return (
    <Text {...rest}>
      {splitText(children, parse).map(({ text, rule, at }) =>
        rule ? (
          <Text key={at} style={[rest.style, rule.style]} onPress={rule.onPress && (() => rule.onPress?.(text))}>
            {text}
            {rule.note?.(text)}
          </Text>
        ) : (
          text
        ),
      )}
    </Text>
  );
}
