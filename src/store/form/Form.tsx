import {
  type ComponentType,
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useLayoutEffect,
  useRef,
} from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '../store';
import {
  changeField,
  type FormRules,
  joinForm,
  leaveField,
  readForm,
  resetForm,
  setFieldRules,
  setFormRules,
  touchField,
  type Validator,
} from './forms';
import type { FieldError, FormState, FormValues } from './slice';

const FormName = createContext('');

export interface FormProps extends FormRules {
  name: string;
  initialValues?: FormValues;
  /** New initial values replace what the form holds. */
  enableReinitialize?: boolean;
  /** The values outlive the screen. */
  keepOnClose?: boolean;
  children: ReactNode;
}

/** Holds the fields of one form. Two forms of one name share their values. */
export function Form(props: FormProps) {
  const { name, initialValues, enableReinitialize = false, keepOnClose = false, children } = props;
  const { validate, onSubmit, touchOnChange } = props;
  const first = useRef(initialValues);
  useLayoutEffect(() => joinForm(name, first.current, keepOnClose), [name, keepOnClose]);
  useLayoutEffect(() => setFormRules(name, { validate, onSubmit, touchOnChange }));

  const given = JSON.stringify(initialValues);
  useEffect(() => {
    if (enableReinitialize && given && given !== JSON.stringify(readForm(name).initialValues)) {
      resetForm(name, JSON.parse(given) as FormValues);
    }
  }, [name, enableReinitialize, given]);

  return <FormName.Provider value={name}>{children}</FormName.Provider>;
}

/** What a field's component is given. */
export interface FieldInput {
  name: string;
  // biome-ignore lint/suspicious/noExplicitAny: each component knows the type of its value
  value: any;
  onChange: (value: unknown) => void;
  onBlur: () => void;
  onFocus: () => void;
}
export interface FieldMeta {
  touched: boolean;
  error?: FieldError;
}

type FieldProps<Props> = Omit<Props, 'input' | 'meta' | 'name' | 'component' | 'validate' | 'form'> & {
  name: string;
  component: ComponentType<Props>;
  validate?: Validator | Validator[];
  /** Only for a field outside its `Form`. */
  form?: string;
};

/** One value of the form, drawn by `component`. Typing redraws this field only. */
export function Field<Props>({ name, component, validate, form: given, ...rest }: FieldProps<Props>) {
  const around = useContext(FormName);
  const form = given ?? around;
  const value = useFormValue(form, name);
  const touched = useSelector((state: RootState) => Boolean(state.form[form]?.touched[name]));
  const error = useSelector((state: RootState) => state.form[form]?.errors[name]);

  useLayoutEffect(() => setFieldRules(form, name, validate ? [validate].flat() : []));
  useLayoutEffect(() => () => leaveField(form, name), [form, name]);

  const input: FieldInput = {
    name,
    value: value ?? '',
    onChange: (next) => changeField(form, name, next),
    onBlur: () => touchField(form, name),
    onFocus: () => undefined,
  };
  const Component = component as ComponentType<Record<string, unknown>>;
  return <Component {...rest} input={input} meta={{ touched, error } satisfies FieldMeta} />;
}

/** The form that a component stands in. */
export const useFormName = () => useContext(FormName);

// biome-ignore lint/suspicious/noExplicitAny: the caller knows the type of the value
export const useFormValue = (form: string, field: string): any =>
  useSelector((state: RootState) => state.form[form]?.values[field]);

const noValues: FormValues = {};
export const useFormValues = (form: string): FormValues =>
  useSelector((state: RootState) => state.form[form]?.values ?? noValues);

/** Whether every rule of the form holds now. */
export const useFormValid = (form: string): boolean =>
  useSelector(
    (state: RootState) => Object.keys((state.form[form] as FormState | undefined)?.errors ?? {}).length === 0,
  );
