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
import { CoveredFormsContext } from './coveredForms';
import {
  type AnyValidator,
  change,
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
import type { FieldName, FieldValue, FormName } from './names';
import type { FieldError, FormState } from './slice';

const NameOfForm = createContext('');

export interface FormProps<Values extends object> extends FormRules<NoInfer<Values>> {
  name: FormName<Values>;
  initialValues?: Partial<NoInfer<Values>>;
  /** New initial values replace what the form holds. */
  enableReinitialize?: boolean;
  children: ReactNode;
}

/** Holds the fields of one form. Two forms of one name share their values. */
export function Form<Values extends object>(props: FormProps<Values>) {
  const { name, initialValues, enableReinitialize = false, children } = props;
  const { validate, onSubmit, touchOnChange } = props;
  const first = useRef(initialValues);
  const layer = useContext(CoveredFormsContext);
  useLayoutEffect(() => {
    const leave = joinForm(name, first.current);
    return () => (layer ? layer.leave(leave) : leave());
  }, [name, layer]);
  useLayoutEffect(() => setFormRules(name, { validate, onSubmit, touchOnChange }));

  const given = JSON.stringify(initialValues);
  useEffect(() => {
    if (enableReinitialize && given && given !== JSON.stringify(readForm(name).initialValues)) {
      resetForm(name, JSON.parse(given) as Partial<Values>);
    }
  }, [name, enableReinitialize, given]);

  return <NameOfForm.Provider value={name}>{children}</NameOfForm.Provider>;
}

/** What a field's component is given. */
export interface FieldInput<Value> {
  name: string;
  /** An empty field has the value "". */
  value: Value | '';
  /** A method: a component for all kinds of values fits a field for one of them. */
  onChange(value: Value): void;
  onBlur: () => void;
  onFocus: () => void;
}
export interface FieldMeta {
  touched: boolean;
  error?: FieldError;
}

/** Asks for something impossible, in words, where a component is made for other values than the field holds. */
type Fitting<Value, Props> = Props extends { input?: infer Input }
  ? FieldInput<Value> extends NonNullable<Input>
    ? unknown
    : { component: 'this component is made for another type of value' }
  : unknown;

type FieldProps<Values extends object, Name extends FieldName<Values>, Props> = Omit<
  Props,
  'input' | 'meta' | 'name' | 'component' | 'validate' | 'form'
> & {
  form: FormName<Values>;
  name: Name;
  component: ComponentType<Props>;
  validate?:
    | Validator<FieldValue<Values, Name>, NoInfer<Values>>
    | Validator<FieldValue<Values, Name>, NoInfer<Values>>[];
} & Fitting<FieldValue<Values, Name>, Props>;

/** One value of the form, drawn by `component`. Typing redraws this field only. */
export function Field<Values extends object, Name extends FieldName<Values>, Props>(
  props: FieldProps<Values, Name, Props>,
) {
  const { form, name, component, validate, ...rest } = props;
  const value = useFormValue(form, name);
  const touched = useSelector((state: RootState) => Boolean(state.form[form]?.touched[name]));
  const error = useSelector((state: RootState) => state.form[form]?.errors[name]);

  useLayoutEffect(() => setFieldRules(form, name, (validate ? [validate].flat() : []) as AnyValidator[]));
  useLayoutEffect(() => () => leaveField(form, name), [form, name]);

  const input: FieldInput<unknown> = {
    name,
    value: value ?? '',
    onChange: (next) => change(form, { [name]: next }),
    onBlur: () => touchField(form, name),
    onFocus: () => undefined,
  };
  const Component = component as ComponentType<Record<string, unknown>>;
  return <Component {...rest} input={input} meta={{ touched, error } satisfies FieldMeta} />;
}

/** The form that a component stands in. */
export const useFormName = () => useContext(NameOfForm);

export const useFormValue = <Values extends object, Name extends FieldName<Values>>(
  form: FormName<Values>,
  field: Name,
): FieldValue<Values, Name> | undefined =>
  useSelector((state: RootState) => state.form[form]?.values[field] as FieldValue<Values, Name> | undefined);

const noValues = {};
export const useFormValues = <Values extends object>(form: FormName<Values>): Partial<Values> =>
  useSelector((state: RootState) => (state.form[form]?.values ?? noValues) as Partial<Values>);

/** Whether every rule of the form holds now. */
export const useFormValid = (form: string): boolean =>
  useSelector(
    (state: RootState) => Object.keys((state.form[form] as FormState | undefined)?.errors ?? {}).length === 0,
  );
