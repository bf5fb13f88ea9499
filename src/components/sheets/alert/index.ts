export { Alert } from './Alert';
export { askAlert } from './askAlert';
