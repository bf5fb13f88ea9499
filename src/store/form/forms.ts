import { store } from '../store';
import type { FieldName, FieldValue, FormName } from './names';
import { type FieldError, type FormErrors, type FormState, removeForm, type StoredValues, setForm } from './slice';

/** What is wrong with a value, or nothing. An empty field has the value "". */
export type Validator<Value = unknown, Values = object> = (
  value: Value | '',
  values: Partial<Values>,
) => FieldError | null | undefined | false;

export interface FormRules<Values extends object> {
  validate?: (values: Partial<Values>) => Partial<Record<FieldName<Values>, FieldError | null | undefined | false>>;
  onSubmit?: (values: Values) => unknown;
  touchOnChange?: boolean;
}

/** The rules of a form, whatever it holds. */
interface AnyRules {
  validate?(values: StoredValues): Partial<Record<string, FieldError | null | undefined | false>>;
  onSubmit?(values: StoredValues): unknown;
  touchOnChange?: boolean;
}
export type AnyValidator = (value: unknown, values: StoredValues) => ReturnType<Validator>;

/** Functions can't live in the store: what the open form's components said last. */
interface Open {
  rules: AnyRules;
  fields: Map<string, AnyValidator[]>;
  users: number;
}
const open = new Map<string, Open>();

const empty: FormState = { values: {}, initialValues: {}, touched: {}, errors: {} };
const stateOf = (form: string): FormState => store.getState().form[form] ?? empty;

interface KnownState<Values> extends FormState {
  values: Partial<Values> & StoredValues;
  initialValues: Partial<Values> & StoredValues;
}
export const readForm = <Values extends object>(form: FormName<Values>) => stateOf(form) as KnownState<Values>;

function openForm(form: string): Open {
  let found = open.get(form);
  if (!found) {
    found = { rules: {}, fields: new Map(), users: 0 };
    open.set(form, found);
  }
  return found;
}

function findErrors(form: string, values: StoredValues): FormErrors {
  const { fields, rules } = openForm(form);
  const errors: FormErrors = {};
  for (const [field, error] of Object.entries(rules.validate?.(values) ?? {})) if (error) errors[field] = error;
  for (const [field, validators] of fields) {
    for (const validator of validators) {
      const error = validator(values[field] ?? '', values);
      if (!error) continue;
      errors[field] = error;
      break;
    }
  }
  return errors;
}

function write(form: string, change: Partial<FormState>) {
  const before = stateOf(form);
  const next = { ...before, ...change };
  const errors = findErrors(form, next.values);
  const same = JSON.stringify(errors) === JSON.stringify(before.errors);
  store.dispatch(setForm(form, { ...next, errors: same ? before.errors : errors }));
}

/** Called while a form's components are on screen; the answer says goodbye. */
export function joinForm(form: string, initialValues: object | undefined) {
  const entry = openForm(form);
  entry.users += 1;
  if (!store.getState().form[form]) write(form, { values: { ...initialValues }, initialValues: { ...initialValues } });
  return () => {
    entry.users -= 1;
    if (entry.users > 0) return;
    open.delete(form);
    store.dispatch(removeForm(form));
  };
}

/** The functions of a form change with each drawing; its errors follow them. */
export function setFormRules<Values extends object>(form: FormName<Values>, rules: FormRules<Values>) {
  openForm(form).rules = rules as AnyRules;
  recheck(form);
}

export function setFieldRules(form: string, field: string, validators: AnyValidator[]) {
  openForm(form).fields.set(field, validators);
  recheck(form);
}

export function leaveField(form: string, field: string) {
  if (open.get(form)?.fields.delete(field)) recheck(form);
}

function recheck(form: string) {
  const state = store.getState().form[form];
  if (state && JSON.stringify(findErrors(form, state.values)) !== JSON.stringify(state.errors)) write(form, {});
}

export function changeField<Values extends object, Name extends FieldName<Values>>(
  form: FormName<Values>,
  field: Name,
  value: FieldValue<Values, Name> | '' | undefined,
) {
  change(form, { [field]: value });
}

export function changeFields<Values extends object>(form: FormName<Values>, values: Partial<NoInfer<Values>>) {
  change(form, values);
}

export function change(form: string, values: object) {
  const state = stateOf(form);
  const touched = open.get(form)?.rules.touchOnChange
    ? { ...state.touched, ...Object.fromEntries(Object.keys(values).map((field) => [field, true])) }
    : state.touched;
  write(form, { values: { ...state.values, ...values }, touched });
}

export function touchField(form: string, field: string) {
  const { touched } = stateOf(form);
  if (!touched[field]) write(form, { touched: { ...touched, [field]: true } });
}

/** Back to the initial values, or to new ones. */
export function resetForm<Values extends object>(
  form: FormName<Values>,
  initialValues: Partial<NoInfer<Values>> = readForm(form).initialValues,
) {
  write(form, { values: { ...initialValues }, initialValues: { ...initialValues }, touched: {} });
}

/** New initial values, as the server has them now. What somebody has changed since the last ones stays. */
export function refillForm<Values extends object>(form: FormName<Values>, initialValues: Partial<NoInfer<Values>>) {
  const before = stateOf(form);
  const isChanged = ([field, value]: [string, unknown]) =>
    JSON.stringify(value ?? '') !== JSON.stringify(before.initialValues[field] ?? '');
  const changed = Object.fromEntries(Object.entries(before.values).filter(isChanged));
  write(form, { values: { ...initialValues, ...changed }, initialValues: { ...initialValues } });
}

/** What the form holds is the server's now: the next refill takes the place of all of it. */
export function settleForm(form: string) {
  const { values } = stateOf(form);
  write(form, { initialValues: { ...values } });
}

/** The buttons on screen that send a form, by its name. */
const buttons = new Map<string, number>();

/** Called while such a button can be pressed; the answer says goodbye. */
export function joinButton(form: string) {
  buttons.set(form, (buttons.get(form) ?? 0) + 1);
  return () => void buttons.set(form, (buttons.get(form) ?? 0) - 1);
}

/** The Enter key does what a button does, and nothing where a notice stands in the button's place. */
export const submitByKey = (form: string): unknown => (buttons.get(form) ? submitForm(form) : undefined);

/** Shows every error; without one, hands the values to the form's `onSubmit` and gives what that gives. */
export function submitForm(form: string): unknown {
  const entry = openForm(form);
  const { touched, values } = stateOf(form);
  const all = [...entry.fields.keys(), ...Object.keys(entry.rules.validate?.(values) ?? {})];
  write(form, { touched: { ...touched, ...Object.fromEntries(all.map((field) => [field, true])) } });
  const state = stateOf(form);
  return Object.keys(state.errors).length === 0 ? entry.rules.onSubmit?.(state.values) : undefined;
}
