export { ProgressSelect } from './ProgressSelect';
export { type ClosingPrices, SetTPAndTLForm } from './SetTPAndTLForm';
export { useFormDefaults, usePriceDefaults } from './usePriceDefaults';
