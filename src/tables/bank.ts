import { PAYMENT_TYPE, type PaymentType } from './status';

/** The name of the withdrawal form. */
export const WITHDRAW_FIAT_FORM = 'WITHDRAW_FIAT_FORM';
/** Where the withdrawal keeps the server's answers in the cache. */
export const WFReduxTypes = { sellAmount: 'sellAmount', feePT: 'feePT' } as const;

export const TRANSFER_METHOD_TYPE = { ACH: 'ACH', WIRE: 'Wire' } as const;

/** The least withdrawal in dollars; a method that is missing here has none. */
export const MIN_AMOUNT: Partial<Record<PaymentType, number>> = {
  [PAYMENT_TYPE.EMAIL]: 15,
  [PAYMENT_TYPE.FIAT]: 15,
  [PAYMENT_TYPE.PAYPAL]: 1,
  [PAYMENT_TYPE.AUTO_BANK]: 1,
  [PAYMENT_TYPE.GOOGLE_PAY]: 1,
  [PAYMENT_TYPE.VENMO]: 1,
};

/** Whose account it is, in a US bank record. */
export const ACH_CHECK_TYPE = { BUSINESS: 'business', PERSONAL: 'personal' } as const;
export const BANK_ACCOUNT_TYPE = { CHECKING: 'checking', SAVINGS: 'savings' } as const;

/** What is left to verify of a linked bank account, in the bank-linking service's words. Nothing is an empty text. */
export const VERIFY_BANK_STATUS = {
  PENDING_MANUAL: 'pending_manual_verification',
  PENDING_AUTOMATIC: 'pending_automatic_verification',
  ITEM_LOGIN_REQUIRE: 'item_login_required',
} as const;
