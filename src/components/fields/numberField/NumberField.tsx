import { useRef } from 'react';
import { type FormFieldProps, fieldValue } from '../mTextField';
import { OutlinedTextField, type OutlinedTextFieldProps } from '../outlinedTextField';
import { storedAmount, type TypedAmount, typeAmount } from './amount';

export interface NumberFieldProps extends Omit<OutlinedTextFieldProps, 'value' | 'input'> {
  input?: FormFieldProps<string | number>['input'];
  value?: string | number;
  /** Most digits after the point. */
  decimal?: number;
  /** Shows the stored value as it is. */
  noFormatNumber?: boolean;
  /** Called after each change with the new text. */
  onChangeCallback?: (text: string) => void;
}

/** The field for amounts. */
export function NumberField(props: NumberFieldProps) {
  const {
    input,
    value: _value,
    onChange,
    decimal,
    noFormatNumber = false,
    onChangeCallback,
    disabled,
    inputTextStyle,
    ...rest
  } = props;
  const stored = fieldValue(props);
  const shown = noFormatNumber ? String(stored ?? '') : storedAmount(stored, decimal, disabled);
  const last = useRef<TypedAmount>({ text: '', keys: '' });
  const type = (next: string) => {
    const before = last.current.text === shown ? last.current : { text: shown, keys: shown };
    const typed = typeAmount(before, next, decimal);
    last.current = typed.text.length > (props.maxLength ?? Number.POSITIVE_INFINITY) ? before : typed;
    return last.current.text;
  };
  const change = (text: string) => {
    (input?.onChange ?? onChange)?.(text);
    onChangeCallback?.(text);
  };
  return (
    <OutlinedTextField
      keyboardType="decimal-pad"
      inputMode="decimal"
      autoCorrect={false}
      autoComplete="off"
      {...rest}
      disabled={disabled}
      value={shown}
      onChange={change}
      formatText={type}
      // A limit of the input itself would cut what is pasted, and make another amount of it.
      inputTextStyle={{ ...inputTextStyle, maxLength: undefined }}
    />
  );
}
