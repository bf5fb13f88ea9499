// Amounts are dollars. Where none is told there is none; one that can't be read is NaN, and reads "--".

type ID = number | string;

/** Money that came in, or that went out. */
export type Direction = 'expense' | 'income';

export const WALLET_TYPES = {
  TOTAL: 'total_balance',
  CASH: 'cash',
  CREDIT_CARD: 'credit_card',
  LINKED_BANK: 'linked_bank',
} as const;

/** Where money is kept. The first one is the sum of all others, and has no `wallet_id`. */
export interface BudgetWallet {
  wallet_id?: ID;
  type: string;
  name: string;
  sub_name?: string;
  balance: number;
  /** Of a linked bank: the platform's own number for it. */
  plaid_id?: ID;
  /** Why nothing more comes from the bank. */
  error_code?: string;
}

export interface BudgetCategory {
  id?: ID;
  name: string;
  code?: string;
  direction: Direction;
  description?: string;
  /** Only the customer's own categories have it. */
  user_id?: ID;
  /** Of the group under which it was picked. */
  group_id?: ID;
  group_name?: string;
  group_code?: string;
}

export interface BudgetCategoryGroup {
  id?: ID;
  name: string;
  code?: string;
  /** The category that stands for the whole group. */
  category_id?: ID;
  /** The others. */
  data: BudgetCategory[];
}

export interface BudgetTransaction {
  id: ID;
  /** Without a sign: `direction` tells it. */
  amount: number;
  direction: Direction;
  category?: ID;
  category_name: string;
  category_code?: string;
  note?: string;
  transaction_at?: string;
  wallet_id?: ID;
  location_name?: string;
  address?: string;
  city?: string;
  region?: string;
  country?: string;
  /** The payment that will bring it. */
  payment?: RecurringPayment;
}

export interface Budget {
  /** A suggested one has none. */
  id?: ID;
  amount: number;
  /** Spent so far. */
  current_amount: number;
  is_end?: boolean;
  /** Its first and its last day, "YYYY-MM-DD". */
  from_date: string;
  to_date: string;
  wallet_id?: ID;
  wallet_type?: string;
  wallet_name?: string;
  wallet_sub_name?: string;
  category_id?: ID;
  category_name: string;
  category_code?: string;
  category_direction: Direction;
}

export interface RecurringPayment {
  id: ID;
  amount: number;
  note?: string;
  category: BudgetCategory;
  wallet: { id?: ID; type?: string; name?: string; sub_name?: string };
  from_date?: string;
  frequency?: string;
  frequency_every?: number;
  frequency_end_option?: string;
  frequency_end_at?: string;
  frequency_for?: number;
}

export interface BudgetSummary {
  from_date?: string;
  to_date?: string;
  previous_balance: number;
  balance: number;
  /** What is left of the income. */
  current_balance: number;
  income_amount: number;
  expense_amount: number;
}

/** What a category comes to in a period. */
export interface CategoryAmount {
  category_id?: ID;
  category_name: string;
  category_code?: string;
  direction?: Direction;
  amount: number;
}

export interface MonthAmounts {
  /** "YYYY-MM" */
  month: string;
  income_amount: number;
  expense_amount: number;
}

/** What was planned for a category, and what became of it. */
export interface BudgetResult {
  category_name: string;
  amount: number;
  current_amount: number;
}

type Loan = Record<string, unknown>;
export interface LiabilityEntry {
  walletID?: ID;
  data_credit: Loan[];
  data_mortgage: Loan[];
  data_student: Loan[];
}

declare module '../../store/cache' {
  interface CachedRecords {
    incomeCategory: BudgetCategoryGroup[];
    expenseCategory: BudgetCategoryGroup[];
    wallets: BudgetWallet[];
    activeWallet: BudgetWallet;
  }
}
