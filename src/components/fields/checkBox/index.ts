export { CheckBoxCustom } from './CheckBoxCustom';
