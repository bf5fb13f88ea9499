/** Term-deposit orders. */
export const INVEST_STATUS = {
  PENDING: 'pending',
  MATCHING: 'matching',
  CREATED: 'created',
  PENDING_KYC: 'pending_kyc',
  TRANSFERRED_FIAT: 'transferred_fiat',
  CANCELLED: 'cancelled',
  PICKED: 'picked',
} as const;

export const INVEST_GROUP_STATUS = {
  PENDING: ['transferring_fiat', 'transferred_fiat', 'picked'],
  MATCHING: ['pending', 'matching'],
  MATCHED: ['created', 'matched', 'closed_soon', 'pending_kyc', 'cancelled'],
  DONE: ['closed'],
  CLOSED: ['rejected', 'cancelled'],
};

/** Term deposits on the secondary market. */
export const MARKET_GROUP_STATUS = {
  SELLING: ['voiding'],
  SOLD: ['voided', 'void_cancelled'],
  MATCHED: ['created', 'matched', 'closed_soon', 'pending_kyc', 'cancelled'],
  DONE: ['closed'],
  PENDING: ['pending'],
};

/** Deposit orders that still run. */
export const OPEN_ORDER_STATUS = ['transferring_fiat', 'transferred_fiat', 'picked', 'approving'];
/** The type of a coin deposit that the customer reported by hand. */
export const MANUAL_DEPOSIT_TYPE = 4;

/** Crypto-backed loans. The names end text keys: they keep their letters. */
export const CRYPTO_LOAN_STATUS = {
  pending: 0,
  recieved: 1,
  accepted: 2,
  payingInterest: 3,
  done: 4,
  withdrawed: 5,
  tnxFailed: 6,
  cancelled: 7,
  rejected: 8,
  timeout: 9,
  chainBorrowPending: 10,
  chainBorrowOk: 11,
  chainBorrowFailed: 12,
  chainCancelPending: 13,
  chainCancelOk: 14,
  chainCancelFailed: 15,
  chainBorrowCancel: 16,
  creating: 17,
  cancelling: 18,
  manualPending: 19,
} as const;

const loans = {
  PENDING: [0, 10, 11, 17, 19],
  RECIEVED: [1],
  ACCEPTED: [2, 3],
  DONE: [4, 5],
  TIMEOUT: [6, 8, 9],
  CANCELLED: [7, 12, 13, 14, 15, 16, 18],
};
export const LOAN_GROUP_STATUS = {
  ...loans,
  BORROWING: [...loans.PENDING, ...loans.ACCEPTED],
  COMPLETED: [...loans.DONE, ...loans.TIMEOUT, ...loans.CANCELLED],
};

/** The loan types that the history asks for together. */
export const BORROW_TYPE = [0, 1];

/** A loan's match with a lender. The names end text keys. */
export const CRYPTO_LOAN_MATCHED_STATUS = {
  pending: 0,
  approved: 1,
  rejected: 2,
  paid: 3,
  tnxPending: 4,
  done: 5,
  repayPending: 6,
  repayFail: 7,
  repayUpPending: 8,
  repayUpFail: 9,
  repayDownPending: 10,
  repayDownFail: 11,
  payoffPending: 12,
  payoffFail: 13,
  fillPending: 14,
  fillFail: 15,
  payoffDone: 16,
  repayDownDone: 17,
  topupPending: 18,
  manualPending: 19,
  liquidateApproving: 20,
  liquidatePending: 21,
  liquidateChainPending: 22,
  liquidateDone: 23,
  liquidateFailed: 24,
} as const;

/** The exchange of one collateral coin for another. */
export const CRYPTO_LOAN_C2C_STATUS = { done: 1, pending: 2, cancelled: 4 } as const;

/** Loan-originator auto-invest plans. */
export const BUY_BACK_GUARANTEED_STATUS = {
  READY: 'ready',
  ACTIVATING: 'activating',
  STOPPED: 'stopped',
  ACTIVE: 'active',
  CLOSED: 'closed',
} as const;

/** The `ReserveType` of account transactions. */
export const RESERVE_TYPE = {
  BUY: 0,
  SELL: 1,
  TRANSFER: 2,
  RESERVE_TYPE_TERM_DEPOSIT: 3,
  RESERVE_TYPE_INTEREST: 4,
  RESERVE_TYPE_FEE: 5,
  RESERVE_TYPE_IMPORT_BRENMOOR: 6,
  RESERVE_TYPE_DEPOSIT: 7,
  RESERVE_TYPE_WITHDRAW: 8,
  RESERVE_TYPE_RISK: 9,
  RESERVE_TYPE_BORROW: 10,
  RESERVE_TYPE_PAY: 11,
  RESERVE_TYPE_REWARD: 12,
  RESERVE_TYPE_INTEREST_BALANCE: 13,
  RESERVE_TYPE_EARNED_FROM_REFERRAL: 14,
  RESERVE_TYPE_MEMBERSHIP_REWARD: 15,
  RESERVE_TYPE_REFERRAL_TERM_DEPOSIT: 16,
  RESERVE_TYPE_REFERRAL_REWARD: 17,
  RESERVE_TYPE_SERVICE_TIME_INTEREST: 18,
  RESERVE_TYPE_AJUST_INCREASE: 19,
  RESERVE_TYPE_AJUST_DECREASE: 20,
  RESERVE_TYPE_REFERRAL_BONUS: 21,
  RESERVE_TYPE_BORROW_EXCHANGE: 22,
  RESERVE_TYPE_BORROW_EXCHANGE_BACK: 23,
  RESERVE_TYPE_BONUS: 101,
  RESERVE_TYPE_COUPON_SIGNUP: 102,
} as const;

/** The `payment_type` of deposits and withdrawals. */
export const PAYMENT_TYPE = {
  EMAIL: 'email',
  FIAT: 'fiat',
  PAYPAL: 'paypal',
  AUTO_BANK: 'auto_bank',
  GOOGLE_PAY: 'google_pay',
  VENMO: 'venmo',
  PRIMETRUST: 'primetrust',
  PLAID: 'plaid',
  GIFT_CARD: 'gift_card',
} as const;
export type PaymentType = (typeof PAYMENT_TYPE)[keyof typeof PAYMENT_TYPE];
