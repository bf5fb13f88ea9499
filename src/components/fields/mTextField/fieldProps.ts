import { type TextValues, tText } from '../../../i18n';
import type { FieldInput, FieldMeta } from '../../../store';

/** What every form component of the kit understands: as the component of a `Field`, or on its own. */
export interface FormFieldProps<Value = string> {
  input?: Partial<FieldInput<Value>>;
  meta?: Partial<FieldMeta>;
  value?: Value;
  onChange?: (value: Value) => void;
  onBlur?: () => void;
  onFocus?: () => void;
  /** A text key, or the text itself. */
  label?: string;
  labelValues?: TextValues;
  /** Placeholder values of the error's text. */
  errorValues?: TextValues;
  /** An error that the caller knows of, such as the server's refusal. */
  isError?: boolean;
  errorMessage?: string;
  isHideError?: boolean;
  theme?: 'light' | 'dark';
  disabled?: boolean;
  loading?: boolean;
}

/** `input` goes first; false and 0 are values as well. */
export function fieldValue<Value>({ input, value }: Pick<FormFieldProps<Value>, 'input' | 'value'>): Value | undefined {
  return input && 'value' in input ? (input.value as Value) : value;
}

/** The error of a touched field as a text; a ready text with fragments comes as it is. */
export function shownError({ meta, errorValues }: Pick<FormFieldProps, 'meta' | 'errorValues'>) {
  if (!meta?.touched || !meta.error) return undefined;
  return typeof meta.error === 'string' ? tText(meta.error, errorValues) : meta.error;
}

/** Errors on a dark ground: the theme's red can't be read there. */
export const lightRed = '#FF8A7A';
