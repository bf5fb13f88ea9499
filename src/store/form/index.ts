export * from './Form';
export { changeField, changeFields, type FormRules, readForm, resetForm, submitForm, type Validator } from './forms';
export type { FieldName, FormName } from './names';
export type { FieldError, FormErrors } from './slice';
