export { MFilledTextField, MOutlinedTextField } from './boxedTextFields';
export { EyeButton } from './EyeButton';
export { FieldNote, notedBy } from './FieldNote';
export { type FormFieldProps, fieldValue, lightRed, shownError } from './fieldProps';
export { MTextField, type MTextFieldHandle, type MTextFieldProps } from './MTextField';
