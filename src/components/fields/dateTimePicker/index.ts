export { DateTimePicker, type DateTimePickerProps } from './DateTimePicker';
export { DateTimePickerStyle } from './DateTimePickerStyle';
