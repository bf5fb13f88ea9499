import { isRecord, numberOf, textOf } from '../../../api/answers';
import { formatDate } from '../../../utils/dates';
import { formatDollars } from '../../../utils/money';

export type DebtKind = 'credit' | 'mortgage' | 'student';
type Format = 'money' | 'date' | 'text' | 'rate';
type Loan = Record<string, unknown>;

/** What is told of each kind of debt, in this order: the names of the fields are those of their texts. */
const fields: Record<DebtKind, [name: string, format: Format][]> = {
  credit: [
    ['last_payment_amount', 'money'],
    ['last_payment_date', 'date'],
    ['last_statement_issue_date', 'date'],
    ['minimum_payment_amount', 'money'],
    ['next_payment_due_date', 'date'],
  ],
  mortgage: [
    ['account_number', 'text'],
    ['origination_date', 'date'],
    ['origination_principal_amount', 'money'],
    ['loan_term', 'text'],
    ['interest_rate', 'rate'],
    ['escrow_balance', 'money'],
    ['current_late_fee', 'money'],
    ['last_payment_amount', 'money'],
    ['last_payment_date', 'date'],
    ['maturity_date', 'date'],
    ['next_monthly_payment', 'money'],
    ['next_payment_due_date', 'date'],
    ['past_due_amount', 'money'],
    ['ytd_interest_paid', 'money'],
    ['ytd_principal_paid', 'money'],
  ],
  student: [
    ['account_number', 'text'],
    ['origination_date', 'date'],
    ['origination_principal_amount', 'money'],
    ['outstanding_interest_amount', 'money'],
    ['disbursement_dates', 'date'],
    ['expected_payoff_date', 'date'],
    ['interest_rate_percentage', 'rate'],
    ['last_payment_amount', 'money'],
    ['last_payment_date', 'date'],
    ['minimum_payment_amount', 'money'],
    ['next_payment_due_date', 'date'],
    ['payment_reference_number', 'text'],
    ['ytd_interest_paid', 'money'],
    ['ytd_principal_paid', 'money'],
  ],
};

/** Banks leave out much: what they don't tell is not 0. */
function write(value: unknown, format: Format): string | undefined {
  if (format === 'text') return textOf(value);
  if (format === 'date') {
    const days = [value].flat().map((day) => formatDate(textOf(day), 'MM/DD/YYYY'));
    return days.filter(Boolean).join(', ') || undefined;
  }
  const number = numberOf(isRecord(value) ? value.percentage : value);
  if (number === undefined) return undefined;
  return format === 'money' ? formatDollars(number) : `${number}% APR`;
}

export const figuresOf = (kind: DebtKind, loan: Loan) =>
  fields[kind].map(([name, format]) => ({
    label: `budget.debt.${name}`,
    desc: `budget.debt.${name}_desc`,
    value: write(loan[name], format) ?? '-',
  }));
