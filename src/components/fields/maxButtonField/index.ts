export { MaxButtonField } from './MaxButtonField';
