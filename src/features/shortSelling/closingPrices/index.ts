export { ProgressSelect } from './ProgressSelect';
export { type ClosingPrices, SetTPAndTLForm } from './SetTPAndTLForm';
export { usePriceDefaults } from './usePriceDefaults';
