export { checkCountry, WithBorrow } from './WithBorrow';
