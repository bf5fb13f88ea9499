export { ModalLoading, ModalLoadingStyle } from './ModalLoading';
