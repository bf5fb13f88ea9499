export { Dropdown, type Filter } from './Dropdown';
