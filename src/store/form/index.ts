export * from './Form';
export { changeField, changeFields, type FormRules, readForm, resetForm, submitForm, type Validator } from './forms';
export type { FieldError, FormErrors, FormValues } from './slice';
