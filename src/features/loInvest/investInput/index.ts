export { autoInvestAmountValidator, limitsOf } from './amount';
export { LOManualInvestInput } from './LOManualInvestInput';
