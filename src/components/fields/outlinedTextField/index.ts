export { OutlinedTextField, type OutlinedTextFieldProps } from './OutlinedTextField';
