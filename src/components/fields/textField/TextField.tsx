import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type TextInputProps, type ViewStyle } from 'react-native';
import { tText } from '../../../i18n';
import { Colors, fontSize } from '../../../theme';
import {
  EyeButton,
  type FormFieldProps,
  fieldValue,
  lightRed,
  MFilledTextField,
  type MTextFieldProps,
  shownError,
} from '../mTextField';

type Kept = Omit<TextInputProps, 'value' | 'onChange' | 'onBlur' | 'onFocus' | 'style'>;

export interface TextFieldProps
  extends Pick<FormFieldProps, 'input' | 'meta' | 'value' | 'onChange' | 'onBlur' | 'onFocus' | 'label' | 'disabled'>,
    Kept {
  renderLeftAccessory?: () => ReactNode;
  formatText?: (text: string) => string;
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<ViewStyle>;
  /** The colour of the text, not of the ground: "light" is white, for dark screens. */
  theme?: 'light' | 'dark';
  /** Goes to the text field last. */
  inputTextStyle?: Partial<MTextFieldProps>;
}

/** The filled field of the sign-in and sign-up screens. */
export function TextField(props: TextFieldProps) {
  const { input, meta: _meta, value: _value, onChange, onBlur, onFocus, label, disabled, ...rest } = props;
  const { style, inputStyle, theme = 'light', inputTextStyle, secureTextEntry, editable, ...field } = rest;
  const [isHidden, setHidden] = useState(Boolean(secureTextEntry));
  const isLight = theme === 'light';
  const quiet = isLight ? Colors.white55 : Colors.black50;
  const error = shownError(props);
  return (
    <MFilledTextField
      keyboardAppearance={isLight ? 'dark' : 'light'}
      {...field}
      label={label && tText(label)}
      value={String(fieldValue(props) ?? '')}
      onChangeText={input?.onChange ?? onChange}
      onFocus={input?.onFocus ?? onFocus}
      onBlur={input?.onBlur ?? onBlur}
      secureTextEntry={isHidden}
      renderRightAccessory={
        secureTextEntry
          ? () => (
              <EyeButton
                isHidden={isHidden}
                color={isLight ? Colors.white : Colors.primary}
                onPress={() => setHidden(!isHidden)}
              />
            )
          : undefined
      }
      disabled={disabled || editable === false}
      error={typeof error === 'object' ? error.text : error}
      errorColor={isLight ? lightRed : Colors.persianRed}
      textColor={isLight ? Colors.white : Colors.black}
      baseColor={quiet}
      tintColor={isLight ? Colors.white : Colors.mariner}
      containerStyle={style}
      style={styles.text}
      inputContainerStyle={inputStyle}
      {...inputTextStyle}
    />
  );
}

const styles = StyleSheet.create({
  text: { fontSize: fontSize.small },
});
