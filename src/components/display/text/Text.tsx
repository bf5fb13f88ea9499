import {
  type GestureResponderEvent,
  Text as PlainText,
  type TextProps as PlainTextProps,
  StyleSheet,
} from 'react-native';
import { type TextValues, tText } from '../../../i18n';
import { Colors, fontFamily } from '../../../theme';
import { withBreaks } from './breaks';
import { fit } from './fit';
import { useSpoken } from './useSpoken';

export interface TextProps extends PlainTextProps {
  /** A text key, or any text: what is no key is shown as it is. */
  value?: string | number | null;
  i18nParams?: TextValues;
  /** A ready text (an amount, a name), shown in place of `value` unless it is empty. */
  originalValue?: string | number | null;
  /** Of a heading: the one with 1 names the whole screen. */
  level?: 1 | 2 | 3;
}

/** A browser doesn't press a text by itself when the keyboard stands on it. */
const linkProps = (onPress: NonNullable<PlainTextProps['onPress']>) => ({
  role: 'link' as const,
  tabIndex: 0 as const,
  onKeyDown: (event: KeyboardEvent & GestureResponderEvent) => {
    if (event.key === 'Enter') onPress(event);
  },
});

/** Phones don't read an alert by themselves, as browsers do. */
const alertProps = { 'aria-live': 'assertive' } as const;
function Spoken({ text }: { text: string }) {
  useSpoken(text);
  return text;
}

/** All text of the application. A text that can be pressed is a link. */
export function Text({ value, i18nParams, originalValue, level = 2, children, style, ...rest }: TextProps) {
  const isReady = originalValue !== undefined && originalValue !== null && originalValue !== '';
  const hasValue = value !== undefined && value !== null;
  const shown = isReady ? String(originalValue) : hasValue ? tText(value, i18nParams) : children;
  const link = rest.onPress && linkProps(rest.onPress);
  const heading = rest.role === 'heading' && { 'aria-level': level };
  const isAlert = rest.role === 'alert';
  const fitted = rest.adjustsFontSizeToFit && { ref: fit };
  const lines = typeof shown === 'string' && rest.numberOfLines !== 1 ? withBreaks(shown) : shown;
  return (
    <PlainText
      {...link}
      {...heading}
      {...(isAlert && alertProps)}
      {...fitted}
      {...rest}
      style={[TextStyle.default, style]}
    >
      {isAlert && typeof shown === 'string' ? <Spoken text={shown} /> : lines}
    </PlainText>
  );
}

export const TextStyle = StyleSheet.create({
  default: { fontFamily: fontFamily.primary.regular, fontSize: 14, color: Colors.mineShaft4 },
});
