import { type FormFieldProps, fieldValue } from '../mTextField';
import { OutlinedTextField, type OutlinedTextFieldProps } from '../outlinedTextField';
import { storedAmount, typedAmount } from './amount';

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
    ...rest
  } = props;
  const stored = fieldValue(props);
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
      value={noFormatNumber ? String(stored ?? '') : storedAmount(stored, decimal, disabled)}
      onChange={change}
      formatText={(text) => typedAmount(text, decimal)}
    />
  );
}
