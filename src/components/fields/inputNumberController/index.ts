export { InputNumberController } from './InputNumberController';
