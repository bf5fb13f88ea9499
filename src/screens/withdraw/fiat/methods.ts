/*
 * Turns the platform's list of payment types into the methods the form can show, dropping types it
 * has no entry for: email, an unknown one, fiat gives email, fiat.
 */
import type { TextKey } from '../../../i18n';
import { PAYMENT_TYPE } from '../../../tables';

export interface WithdrawPaymentMethod {
  value: 'fiat' | 'plaid' | 'email' | 'gift_card';
  label: TextKey;
  desc: TextKey;
  note?: TextKey;
}

/**
 * Its type is the literal itself, which lets the compiler check each joined key against TextKey.
 */
const texts = 'withdraw_fiat.payment_type';

/** The ways out that this screen has a section for. */
const known: WithdrawPaymentMethod[] = [
  { value: PAYMENT_TYPE.FIAT, label: `${texts}.fiat`, desc: `${texts}.fiat_desc` },
  { value: PAYMENT_TYPE.PLAID, label: `${texts}.plaid`, desc: `${texts}.plaid_desc` },
  { value: PAYMENT_TYPE.EMAIL, label: `${texts}.email`, desc: `${texts}.email_desc` },
  {
    value: PAYMENT_TYPE.GIFT_CARD,
    label: `${texts}.gift_card`,
    desc: `${texts}.gift_card_desc`,
    note: `${texts}.gift_card_note`,
  },
];

/** In the platform's order. */
export const offeredMethods = (types: string[]): WithdrawPaymentMethod[] =>
  types.flatMap((type) => known.find(({ value }) => value === type) ?? []);
