export { RequestButton } from './RequestButton';
