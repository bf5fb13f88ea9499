export {
  askBanks,
  isVerifying,
  mostLinkedBanks,
  needsCustomer,
  sortBanks,
  useAllLinkedBanks,
  useLinkedBanks,
  useOldLinkedBanks,
} from './banks';
export { storeBank } from './storeBank';
export { useBankLink } from './useBankLink';
