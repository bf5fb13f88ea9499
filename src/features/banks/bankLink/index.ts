export {
  askBanks,
  isVerifying,
  mostLinkedBanks,
  needsCustomer,
  reloadBanks,
  sortBanks,
  useAllLinkedBanks,
  useLinkedBanks,
  useOldLinkedBanks,
} from './banks';
export { storeBank } from './storeBank';
export { useBankLink } from './useBankLink';
