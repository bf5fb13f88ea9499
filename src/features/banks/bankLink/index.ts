export { isVerifying, loadBanks, mostLinkedBanks, needsCustomer, sortBanks } from './banks';
export { storeBank } from './storeBank';
export { useBankLink } from './useBankLink';
