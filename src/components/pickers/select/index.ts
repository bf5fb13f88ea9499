export type { PickerOption } from './options';
export { Select, type SelectHandle, type SelectProps } from './Select';
export { SelectMultiStyle } from './SelectMultiStyle';
export { SelectStyle } from './SelectStyle';
