/** Kinds of loans by the server's code; `icon` names a picture. */
export const LOAN_TYPES = {
  agricultural: { text: 'Agricultural Loan', icon: 'icLOAgricultural' },
  business: { text: 'Business Loan', icon: 'icLOBusiness' },
  car: { text: 'Car Loan', icon: 'icLOCar' },
  forward_flow: { text: 'Forward Flow Loan', icon: 'icLOForwardFlow' },
  invoice_financing: { text: 'Invoice Financing', icon: 'icLOInvoiceFinancing' },
  mortgage: { text: 'Mortgage Loan', icon: 'icLOMortgage' },
  pawnbroking: { text: 'Pawnbroking Loan', icon: 'icLOPawnbroking' },
  personal: { text: 'Personal Loan', icon: 'icLOPersonal' },
  short_term: { text: 'Short-Term Loan', icon: 'icLOShortTerm' },
} as const;

/**
 * The digit after the letter stands for the sign: 1 adds a plus, 2 leaves the letter bare and 3
 * adds a minus, so `b1` reads 'B+' and `b3` reads 'B-'.
 */
export const LOAN_RATING = {
  a1: 'A+',
  a2: 'A',
  a3: 'A-',
  b1: 'B+',
  b2: 'B',
  b3: 'B-',
  c1: 'C+',
  c2: 'C',
  c3: 'C-',
} as const;

/**
 * The three ranges of days meet without overlapping: day 15 belongs to `late_1_15` and day 16 to
 * `late_16_30`. Plain `late` carries no number of days.
 */
export const LOAN_PAYMENT_STATUS = {
  current: 'Current',
  paid: 'Paid',
  scheduled: 'Scheduled',
  late: 'Late',
  default: 'Default',
  late_1_15: 'Late 1-15 days',
  late_16_30: 'Late 16-30 days',
  late_31_60: 'Late 31-60 days',
  bad_debt: 'Bad Debt',
} as const;

/**
 * Key and text differ in wording here: `installments` is shown as 'Full amortization'.
 */
export const LOAN_PAYMENT_TYPES = { interest_only: 'Interest only', installments: 'Full amortization' } as const;
