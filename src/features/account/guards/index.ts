export { passes } from './guards';
