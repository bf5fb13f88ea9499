export { ProgressSelect } from './ProgressSelect';
export { type ClosingPrices, SetTPAndTLForm } from './SetTPAndTLForm';
export { useDefaults, usePriceDefaults } from './usePriceDefaults';
