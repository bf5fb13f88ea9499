/** How far a phone is proved, while somebody applies for a card. */
export const APTO_VERIFICATION_STATUS = {
  /** A code was sent: the customer has to enter it. */
  PENDING: 'pending',
  PASSED: 'passed',
} as const;

/** Where money for the card comes from, in the order of the switch. */
export const AddFundMenus = [
  { key: 'BRENMOOR_FUND', title: 'debit_card.from_balance' },
  { key: 'CREDIT_FUND', title: 'debit_card.from_credit' },
] as const;
