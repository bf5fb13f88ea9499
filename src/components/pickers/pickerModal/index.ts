export { type DrawnOptions, PickerModal } from './PickerModal';
