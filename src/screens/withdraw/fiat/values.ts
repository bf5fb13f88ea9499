import type { LinkedBank, SellQuestion, WireBank } from '../../../api';
import type { FormName, UserProfile } from '../../../store';
import { WITHDRAW_FIAT_FORM as FORM_NAME, PAYMENT_TYPE, TRANSFER_METHOD_TYPE } from '../../../tables';
import { Utils } from '../../../utils';
import type { WithdrawPaymentMethod } from './methods';

/** Countries of banks. */
export const US = 'US';
const VN = 'VN';

/** What the customer has chosen and typed so far. */
export interface WithdrawFiatValues {
  BankType?: WithdrawPaymentMethod;
  TransferMethod?: 'ACH' | 'Wire';
  /** Dollars, as they were typed. */
  Amount?: string;
  /** For wires one of theirs, for ACH a linked one. */
  Bank?: WireBank | LinkedBank | null;
  /** An e-mail address, for Zelle. */
  Recipient?: string;
  FullName?: string;
  Note?: string;
}
export const WITHDRAW_FIAT_FORM: FormName<WithdrawFiatValues> = FORM_NAME;
export type Profile = Partial<UserProfile> | undefined;

export const isWire = ({ BankType }: WithdrawFiatValues) => BankType?.value === PAYMENT_TYPE.FIAT;
export const isAch = ({ BankType }: WithdrawFiatValues) => BankType?.value === PAYMENT_TYPE.PLAID;
export const isZelle = ({ BankType }: WithdrawFiatValues) => BankType?.value === PAYMENT_TYPE.EMAIL;
export const isGiftCard = ({ BankType }: WithdrawFiatValues) => BankType?.value === PAYMENT_TYPE.GIFT_CARD;

/** Of an account for wires; one that was linked is an American one. */
export const countryOf = ({ Bank }: WithdrawFiatValues) =>
  Bank && 'BankCountry' in Bank ? Bank.BankCountry : undefined;
export const isPaidInDong = (values: WithdrawFiatValues) => isWire(values) && countryOf(values) === VN;

export const transferMethodOf = (profile: Profile) =>
  Utils.checkUserUS(profile) ? TRANSFER_METHOD_TYPE.ACH : TRANSFER_METHOD_TYPE.WIRE;

/** No way leads to where this customer pays taxes. */
export const isUnreached = (profile: Profile) =>
  profile?.VerifiedLevel === 7 && ![US, VN, 'MA'].includes(profile.TaxCountry ?? '');

/** Whether the custodian pays it out. */
export const checkPrimeTrust = (values: WithdrawFiatValues, profile: Profile): boolean =>
  Boolean(Number(values.Amount)) &&
  (isWire(values) || isAch(values)) &&
  Utils.checkUserPT(profile) &&
  (values.TransferMethod === TRANSFER_METHOD_TYPE.ACH || countryOf(values) !== VN);

/** Wires of the custodian reach banks in the United States only. */
export const isPrevented = (values: WithdrawFiatValues, profile: Profile): boolean =>
  isWire(values) &&
  Utils.checkUserPT(profile) &&
  values.TransferMethod === TRANSFER_METHOD_TYPE.WIRE &&
  countryOf(values) !== VN;

/** Who has banks abroad sends wires there: the others are reached by ACH. */
export function wireBanksFor(banks: WireBank[], profile: Profile, areLinkedKnown: boolean): WireBank[] {
  const abroad = banks.filter(({ BankCountry }) => BankCountry !== US);
  return Utils.checkUserUS(profile) && areLinkedKnown && abroad.length > 0 ? abroad : banks;
}

/** The price is asked in the currency in which the order will be paid. */
export const questionOf = (values: WithdrawFiatValues, profile: Profile): SellQuestion => ({
  payment_type: values.BankType?.value ?? '',
  country: (isWire(values) && countryOf(values)) || profile?.AddressCountry || profile?.TaxCountry,
  fiat_currency: isPaidInDong(values) ? 'VND' : 'USD',
  amount: Number(values.Amount) || 0,
});
