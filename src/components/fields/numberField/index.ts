export { storedAmount, typedAmount } from './amount';
export { NumberField, type NumberFieldProps } from './NumberField';
