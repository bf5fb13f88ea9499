import { AuthServices, askShared, type LinkedBank, linkedBankUrls, useShared } from '../../../api';
import { VERIFY_BANK_STATUS } from '../../../tables';

const { ITEM_LOGIN_REQUIRE, PENDING_AUTOMATIC, PENDING_MANUAL } = VERIFY_BANK_STATUS;
type Verified = Pick<LinkedBank, 'VerificationStatus'>;

/** More can't be linked. */
export const mostLinkedBanks = 2;

/** Nothing in place of a list means that the banks can't be had: then this fails. */
export async function loadBanks(ask = AuthServices.getLinkedBanks): Promise<LinkedBank[]> {
  const banks = await ask();
  if (!Array.isArray(banks)) throw new Error('The banks could not be loaded.');
  return banks.filter((bank: LinkedBank | null) => bank?.ID !== undefined);
}

const { own, all, old } = linkedBankUrls;
/** The linked banks, once somebody wants them. */
export const useLinkedBanks = (isWanted = true) => useShared(isWanted ? own : undefined, () => loadBanks());
/** The linked banks as they are now. */
export const askBanks = () => askShared(own, () => loadBanks());
/** All that money can go to. */
export const useAllLinkedBanks = () => useShared(all, () => loadBanks(AuthServices.getAllLinkedBanks));
/** Those that were linked in former times. */
export const useOldLinkedBanks = () => useShared(old, () => loadBanks(AuthServices.getOldLinkedBanks));

/** The default bank first; the others stay in their order. */
export const sortBanks = (banks: LinkedBank[]): LinkedBank[] => [
  ...banks.filter(({ IsDefault }) => IsDefault),
  ...banks.filter(({ IsDefault }) => !IsDefault),
];

/** The bank or the service is still at it, or waits for the customer: the account can't serve yet. */
export const isVerifying = ({ VerificationStatus = '' }: Verified) =>
  VerificationStatus === PENDING_AUTOMATIC || VerificationStatus === PENDING_MANUAL;

/** Only the customer can end it, at their bank. */
export const needsCustomer = ({ VerificationStatus = '' }: Verified) =>
  VerificationStatus === ITEM_LOGIN_REQUIRE || VerificationStatus === PENDING_MANUAL;
