export { Shown } from './Shown';
