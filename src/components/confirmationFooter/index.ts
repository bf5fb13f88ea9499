export { ConfirmationFooter } from './ConfirmationFooter';
