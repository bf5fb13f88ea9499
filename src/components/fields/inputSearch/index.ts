export { debounced, InputSearch } from './InputSearch';
