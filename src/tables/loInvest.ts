/** The form of the amount that goes into a loan. */
export const FORM_INVEST = 'FORM_INVEST';
/** Dollars: the least for one loan, and for a plan. */
export const DEFAULT_MIN_VALUE = 50;

/** The two directions of the loan market. */
export const LOAN_SORT_TYPES = { ASC: 'ACS', DSC: 'DSC' } as const;
export type LoanSortType = (typeof LOAN_SORT_TYPES)[keyof typeof LOAN_SORT_TYPES];

/** By which fields the market can be sorted; `value` is the server's name. */
export const SORT_BY = [
  { value: 'invest_count', label: 'MOST POPULAR' },
  { value: 'issued_date', label: 'ISSUED DATE' },
  { value: 'loan_type', label: 'LOAN TYPE' },
  { value: 'lo_rating', label: 'BRENMOOR RATE' },
  { value: 'term', label: 'TERM' },
  { value: 'rate', label: 'INTEREST RATE' },
  { value: 'available_amount', label: 'Available for investment' },
] as const;
export type SortField = (typeof SORT_BY)[number]['value'];

/** The server's names of the packages that plans buy; texts are kept under them too. */
export const LO_PLAN_KEY = { SHORT_TERM: 'short-term-strategy', DIVERSIFIED: 'diversified-strategy' } as const;
export type PlanKey = (typeof LO_PLAN_KEY)[keyof typeof LO_PLAN_KEY];

/** Their numbers. */
export const LO_PLAN_TYPE = { SHORT_TERM: 1, DIVERSIFIED: 2 } as const;

export const LO_PLANS = [
  { label: 'Best Interest', key: LO_PLAN_KEY.SHORT_TERM, value: LO_PLAN_TYPE.SHORT_TERM },
  { label: 'Diversified', key: LO_PLAN_KEY.DIVERSIFIED, value: LO_PLAN_TYPE.DIVERSIFIED },
] as const;

/** The tabs of the loan investments, and the names under which the summary counts them. */
export const LoHistoryFilters = {
  OVERVIEW: 'overview',
  SETTINGS: 'settings',
  MATCHED: 'matched',
  DONE: 'invest_done',
} as const;
export const LoHistoryStatus = { SETTINGS: 'settings', MATCHED: 'matched', DONE: 'done' } as const;

/** The same for what is bought from other investors, or sold to them. */
export const SecondaryMarketLoHistoryFilters = {
  PENDING: 'PENDING',
  SELLING: 'SELLING',
  SOLD: 'SOLD',
  BOUGHT: 'BOUGHT',
  DONE: 'invest_done',
} as const;
export const SecondaryMarketLoHistoryStatus = {
  PENDING: 'purchasing_void',
  BOUGHT: 'purchased_void',
  DONE: 'closed_void',
  VOIDING: 'voiding',
  VOIDED: 'voided',
} as const;
