export { HeaderModalTitle } from './HeaderModalTitle';
