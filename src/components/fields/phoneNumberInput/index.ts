export { PhoneCodePicker } from './PhoneCodePicker';
export { PhoneNumberInput } from './PhoneNumberInput';
