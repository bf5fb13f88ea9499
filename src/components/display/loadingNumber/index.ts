export { LoadingNumber } from './LoadingNumber';
