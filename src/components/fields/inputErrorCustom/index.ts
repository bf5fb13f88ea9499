export { InputErrorCustom } from './InputErrorCustom';
