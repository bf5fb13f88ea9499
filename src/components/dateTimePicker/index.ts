export { DateTimePicker } from './DateTimePicker';
export { DateTimePickerStyle } from './DateTimePickerStyle';
