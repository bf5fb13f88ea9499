import type { DepositOffer } from '../../api';
import type { TextKey } from '../../i18n';
import type { SystemConfig } from '../../store';
import { PAYMENT_TYPE } from '../../tables';
import { Utils } from '../../utils';

export type DepositMethodKey = typeof PAYMENT_TYPE.EMAIL | typeof PAYMENT_TYPE.PLAID | typeof PAYMENT_TYPE.PRIMETRUST;

/** A way to pay dollars in, with what the server says of it. */
export interface DepositPaymentMethod extends DepositOffer {
  key: DepositMethodKey;
  name: string;
  desc1: string;
  desc2: string;
  testID: string;
}

const row = (key: DepositMethodKey, name: string, desc1: TextKey, desc2: TextKey, testID: string) => ({
  key,
  name,
  desc1,
  desc2,
  testID,
});

/** Zelle, a transfer from a linked bank, and a wire: in the order in which they are offered. */
const methods = [
  row(PAYMENT_TYPE.EMAIL, 'Zelle', 'invest.zelle.desc_1', 'invest.zelle.desc_2', 'paymentTypeWire'),
  row(PAYMENT_TYPE.PLAID, 'ACH', 'invest.ach.desc_1', 'invest.ach.desc_2', 'paymentTypePlaid'),
  row(PAYMENT_TYPE.PRIMETRUST, 'Wire', 'invest.wire.desc_1', 'invest.wire.desc_2', 'paymentTypeWire'),
];

/** The methods that the server offers, and only those that are known here. */
export const offeredMethods = (offers: DepositOffer[]): DepositPaymentMethod[] =>
  methods.flatMap((method) => {
    const offer = offers.find(({ payment_type }) => payment_type === method.key);
    if (!offer) return [];
    return { ...offer, ...method, desc1: offer.desc1 || method.desc1, desc2: offer.desc2 || method.desc2 };
  });

/** Open to this customer now. */
export const isUsable = ({ available }: DepositPaymentMethod) => available !== false;

/** Whose bank is linked pays from there. */
export const firstChoice = (offered: DepositPaymentMethod[], hasBank: boolean): DepositPaymentMethod | undefined =>
  (hasBank ? offered.find(({ key }) => key === PAYMENT_TYPE.PLAID) : undefined) ?? offered[0];

/** Dollars: wires of this amount or more get their fee back. */
export function getFeeAndAmountForWire(config: SystemConfig | undefined) {
  const dollars = (cents = '') => Number(Utils.formatAmount(cents));
  return {
    fee: dollars(config?.API_RESERVE_WIRE_TRANSFER_REFUND_AMOUNT),
    amount: dollars(config?.API_RESERVE_WIRE_TRANSFER_RULE_AMOUNT),
  };
}
