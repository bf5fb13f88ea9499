export { SelectCollateralNetwork } from './SelectCollateralNetwork';
