export { Alert } from './Alert';
export { askAlert, askYes } from './askAlert';
