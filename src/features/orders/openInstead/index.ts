export { openInstead } from './openInstead';
