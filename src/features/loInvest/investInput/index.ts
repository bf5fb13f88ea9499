export { autoInvestAmountValidator, limitsOf } from './amount';
export { investColors, LOManualInvestInput } from './LOManualInvestInput';
