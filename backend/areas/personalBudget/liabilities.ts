/*
 * Builds the answer about what a wallet's owner owes, from fixed figures and from dates counted
 * from the given day. The wallet's `owes` picks the kinds: any value that is set gives two cards,
 * and 'all' adds a mortgage and a student loan. Nothing is stored, so the same wallet and day give
 * the same answer.
 */
import type { Wallet } from './book.ts';
import { addMonths, type Day, monthStart } from './days.ts';

/**
 * Moving dates hang on the first of the month: for 2027-01-31 the last payment is 2027-01-01 and
 * the next is due 2027-02-01.
 */
const mortgage = (now: Day) => ({
  account_id: 'mortgage-1',
  account_number: '3120194154',
  origination_date: '2015-08-01',
  origination_principal_amount: 425000,
  loan_term: '30 year',
  interest_rate: { percentage: 3.99, type: 'fixed' },
  escrow_balance: 3141.54,
  current_late_fee: null,
  last_payment_amount: 3141.54,
  last_payment_date: monthStart(now),
  maturity_date: '2045-07-31',
  next_monthly_payment: 3141.54,
  next_payment_due_date: addMonths(monthStart(now), 1),
  past_due_amount: 0,
  ytd_interest_paid: 12300.4,
  ytd_principal_paid: 12340.5,
});

const student = (now: Day) => ({
  account_id: 'student-1',
  account_number: '4277075694',
  origination_date: '2012-08-28',
  origination_principal_amount: 25000,
  outstanding_interest_amount: null,
  disbursement_dates: ['2012-08-28', '2013-01-15'],
  expected_payoff_date: null,
  interest_rate_percentage: 5.25,
  last_payment_amount: 138.05,
  last_payment_date: addMonths(monthStart(now), -1),
  minimum_payment_amount: 25,
  next_payment_due_date: addMonths(monthStart(now), 1),
  payment_reference_number: '4277075694',
  ytd_interest_paid: 280.55,
  ytd_principal_paid: 271.65,
});

/**
 * A null amount stands for a card without a payment so far, so its payment date has to be null
 * too.
 */
const card = (id: string, now: Day, last_payment_amount: number | null) => ({
  account_id: id,
  last_payment_amount,
  last_payment_date: last_payment_amount === null ? null : addMonths(monthStart(now), -1),
  last_statement_issue_date: monthStart(now),
  minimum_payment_amount: 20,
  next_payment_due_date: addMonths(monthStart(now), 1),
});

/** What a bank says that somebody owes: not every bank knows of every kind. */
export const liabilitiesOf = ({ wallet_id, owes }: Wallet, now: Day) => ({
  wallet: { id: wallet_id },
  data_credit: owes ? [card(`${wallet_id}-1`, now, 168.25), card(`${wallet_id}-2`, now, null)] : null,
  data_mortgage: owes === 'all' ? [mortgage(now)] : null,
  data_student: owes === 'all' ? [student(now)] : undefined,
});
