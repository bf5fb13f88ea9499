import { AuthServices, askShared, type LinkedBank, reload, useShared } from '../../../api';
import { VERIFY_BANK_STATUS } from '../../../tables';

const { ITEM_LOGIN_REQUIRE, PENDING_AUTOMATIC, PENDING_MANUAL } = VERIFY_BANK_STATUS;
type Verified = Pick<LinkedBank, 'VerificationStatus'>;

/** More can't be linked. */
export const mostLinkedBanks = 2;

/** Nothing in place of a list means that the banks can't be had: then this fails. */
export async function loadBanks(ask = AuthServices.getLinkedBanks): Promise<LinkedBank[]> {
  const banks = await ask();
  if (!Array.isArray(banks)) throw new Error('The banks could not be loaded.');
  return banks;
}

const subject = 'api/plaid/banks';
/** The linked banks, once somebody wants them. */
export const useLinkedBanks = (isWanted = true) => useShared(isWanted ? subject : undefined, () => loadBanks());
/** The linked banks as they are now. */
export const askBanks = () => askShared(subject, () => loadBanks());

/** Everybody who shows banks, linked or for wires, asks for them again; ends when the new ones are there. */
export const reloadBanks = () => reload('api/plaid/', 'api/auth/banks');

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
