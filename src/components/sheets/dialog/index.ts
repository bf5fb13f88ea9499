export { DialogScreen, makeDialog } from './DialogScreen';
