export { ConfirmationHeader } from './ConfirmationHeader';
