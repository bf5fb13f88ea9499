export { mayShort, WithBorrow } from './WithBorrow';
