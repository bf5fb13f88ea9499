import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  type ColorValue,
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { type TextKey, tText } from '../../../i18n';
import { Colors, GlobalStyle } from '../../../theme';
import { formatCurrency } from '../../../utils/money';
import type { ParseRule } from '../../display/parsedText';
import { InputErrorCustom } from '../inputErrorCustom';
import {
  EyeButton,
  type FormFieldProps,
  fieldValue,
  lightRed,
  MTextField,
  type MTextFieldHandle,
  type MTextFieldProps,
  shownError,
} from '../mTextField';

type Kept = Omit<TextInputProps, 'value' | 'onChange' | 'onBlur' | 'onFocus' | 'style'>;

export interface OutlinedTextFieldProps extends FormFieldProps, Kept {
  renderRightAccessory?: () => ReactNode;
  renderLeftAccessory?: () => ReactNode;
  /** The greatest number that may be typed. Looked at once the text is `maxLength` long. */
  maxNumber?: number;
  maxNumberError?: TextKey;
  hideOneMillion?: boolean;
  /** The form isn't told when the field is left. */
  noUpdateOnBlur?: boolean;
  /** Takes the focus when it turns true. */
  focus?: boolean;
  baseColor?: ColorValue;
  lineWidth?: number;
  valueStyle?: StyleProp<TextStyle>;
  inputContainerStyle?: StyleProp<ViewStyle>;
  /** Goes to the text field last. */
  inputTextStyle?: Partial<MTextFieldProps>;
  /** A hint under the field; a text key, or the text itself. */
  title?: string;
  formatText?: (text: string) => string;
}

function tooMuch(text: string, props: OutlinedTextFieldProps): string | undefined {
  const { maxLength, maxNumber, hideOneMillion, maxNumberError = 'validator.max_amount' } = props;
  if (!maxLength || !maxNumber || hideOneMillion || text.length < maxLength) return undefined;
  if (Number(formatCurrency(text, 0, false)) <= maxNumber) return undefined;
  return tText(maxNumberError, { max: formatCurrency(maxNumber) });
}

/** The text field of most forms. */
export function OutlinedTextField(props: OutlinedTextFieldProps) {
  const {
    input,
    meta: _meta,
    value: _value,
    onChange,
    onBlur,
    onFocus,
    label,
    labelValues,
    errorValues: _errorValues,
    isError = false,
    errorMessage,
    isHideError = false,
    theme,
    secureTextEntry,
    renderRightAccessory,
    maxNumber: _maxNumber,
    maxNumberError: _maxNumberError,
    hideOneMillion: _hideOneMillion,
    noUpdateOnBlur = false,
    focus = false,
    baseColor,
    lineWidth = 0,
    valueStyle,
    inputContainerStyle,
    inputTextStyle,
    title,
    ...rest
  } = props;
  const field = useRef<MTextFieldHandle>(null);
  const [isHidden, setHidden] = useState(Boolean(secureTextEntry));
  useEffect(() => {
    if (focus) field.current?.focus();
  }, [focus]);

  const isDark = theme === 'dark';
  const text = String(fieldValue(props) ?? '');
  const computed = tooMuch(text, props) ?? shownError(props);
  const shown = isHideError ? undefined : isError && errorMessage ? errorMessage : computed;
  const eye = secureTextEntry
    ? () => (
        <EyeButton
          isHidden={isHidden}
          color={isDark ? Colors.white : Colors.primary}
          onPress={() => setHidden(!isHidden)}
        />
      )
    : undefined;

  return (
    <MTextField
      keyboardAppearance={theme ?? 'light'}
      {...rest}
      ref={field}
      label={label ? tText(label, labelValues) : undefined}
      title={title && tText(title)}
      value={text}
      onChangeText={input?.onChange ?? onChange}
      onFocus={input?.onFocus ?? onFocus}
      onBlur={noUpdateOnBlur ? undefined : (input?.onBlur ?? onBlur)}
      secureTextEntry={isHidden}
      renderRightAccessory={renderRightAccessory ?? eye}
      error={
        typeof shown === 'object' ? (
          <InputErrorCustom error={shown.text} parse={shown.parse as ParseRule[] | undefined} />
        ) : (
          shown
        )
      }
      isError={Boolean(computed) || isError}
      isHelperHidden={isHideError && !title}
      baseColor={baseColor ?? (isDark ? '#878B9A' : undefined)}
      textColor={isDark ? Colors.white : undefined}
      tintColor={isDark ? Colors.malibu : undefined}
      errorColor={isDark ? lightRed : undefined}
      lineWidth={lineWidth}
      disabledLineWidth={0}
      style={[GlobalStyle.common.inputField, styles.value, valueStyle]}
      inputContainerStyle={[GlobalStyle.common.inputContainer, isDark && styles.darkLine, inputContainerStyle]}
      {...inputTextStyle}
    />
  );
}

const styles = StyleSheet.create({
  value: { fontSize: 14 },
  darkLine: { borderBottomColor: Colors.boulder },
});
