export {
  askBanks,
  isVerifying,
  loadBanks,
  mostLinkedBanks,
  needsCustomer,
  reloadBanks,
  sortBanks,
  useLinkedBanks,
} from './banks';
export { storeBank } from './storeBank';
export { useBankLink } from './useBankLink';
