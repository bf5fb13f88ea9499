export { WithBorrow } from './WithBorrow';
