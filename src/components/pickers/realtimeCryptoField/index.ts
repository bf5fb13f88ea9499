export { RealtimeCryptoField } from './RealtimeCryptoField';
