export { CoveredFormsContext, useCoveredForms } from './coveredForms';
export * from './Form';
export {
  changeField,
  changeFields,
  type FormRules,
  joinButton,
  readForm,
  refillForm,
  resetForm,
  settleForm,
  submitByKey,
  submitForm,
  type Validator,
} from './forms';
export type { FieldName, FormName } from './names';
export type { FieldError, FormErrors } from './slice';
