export { isOpenNetwork } from './networks';
export { SelectCollateralNetwork } from './SelectCollateralNetwork';
