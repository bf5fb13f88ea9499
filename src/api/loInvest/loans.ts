import type { ErrorRecord } from '../../utils';
import { amountOf, amountOrNone, type Fields, knownRecord, numberOf, recordOf, recordsOf, textOf } from '../answers';
import { HTTP_STATUS_404 } from '../codes';
import { CommonServices } from '../common';
import { fetchTool } from '../fetchTool';
import type { Order } from '../sendOrder';
import { reload, useShared } from '../useShared';

const group = 'lo-api/lo-loan';
const optionsUrl = `${group}/loan-options/`;
const originatorsUrl = `${group}/loan-originators/`;
export const loansUrl = `${group}/loans/`;

type ID = number | string;

/** A loan of one of our partners, as lists have it. Amounts are dollars, rates percent a year. */
export interface LoLoan {
  id: ID;
  lo_id: ID;
  lo_name: string;
  /** Its number at the partner. */
  original_id: string;
  /** Codes with commas in between, as are the types. */
  issued_country: string;
  loan_type: string;
  issued_date?: string;
  rate: number;
  /** Whole months that are left, and the days beyond them. */
  remaining_terms: number;
  remaining_term_days: number;
  lo_rating: string;
  amount: number;
  /** What is still open for investment; absent where nobody says. */
  available_amount?: number;
  loan_payment_status: string;
  /** What the customer puts in, as it was typed. */
  your_amount?: string;
}

export interface LoanPayment {
  scheduled_at?: string;
  scheduled_amount: number;
  scheduled_interest_amount: number;
  /** What has been paid. */
  amount: number;
  paid_date?: string;
  payment_status: string;
}

/** One loan with all that is known of it. */
export interface LoLoanDetail extends LoLoan {
  available_to_invest: boolean;
  loan: {
    created_at?: string;
    issued_country: string;
    currency: string;
    guarantee: boolean;
    /** Months. */
    term: number;
    remaining_terms: number;
    remaining_term_days: number;
    payment_type: string;
    loan_payment_status: string;
    issued_date?: string;
    due_date?: string;
  };
  loan_originator: { id?: ID; name: string; legal_entity: string; description: string; attachments_logo: string };
  payment_schedule: LoanPayment[];
}

export interface LoanOriginator {
  id: ID;
  name: string;
  attachments_logo: string;
  updated_at?: string;
  loans_originated: number;
  loan_portfolio: number;
  rating: string;
  skin_in_the_game: number;
  average_rate: number;
  loan_types: string;
  country: string;
  market_countries: string;
  founded?: string;
  employee: number;
  created_at?: string;
  currencies: string;
  total_available_amount: number;
  description: string;
  website: string;
  attachments_financial_report_1: string;
  attachments_financial_report_2: string;
  attachments_business_overview: string;
}

const text = (value: unknown) => textOf(value) ?? '';
const isGiven = (value: unknown) => value !== null && value !== undefined && value !== '';

/** A loan as the server sent it, made safe to show and to compute with. */
export function readLoLoan(answer: unknown): LoLoan {
  const loan = recordOf(answer);
  if (!isGiven(loan.id)) throw { data: answer } satisfies ErrorRecord;
  return {
    id: loan.id as ID,
    lo_id: text(loan.lo_id),
    lo_name: text(loan.lo_name),
    original_id: text(loan.original_id),
    issued_country: text(loan.issued_country),
    loan_type: text(loan.loan_type),
    issued_date: textOf(loan.issued_date),
    rate: amountOf(loan.rate),
    remaining_terms: amountOrNone(loan.remaining_terms),
    remaining_term_days: amountOrNone(loan.remaining_term_days),
    lo_rating: text(loan.lo_rating),
    amount: amountOf(loan.amount),
    available_amount: numberOf(loan.available_amount),
    loan_payment_status: text(loan.loan_payment_status),
  };
}

const readPayment = (payment: Fields): LoanPayment => ({
  scheduled_at: textOf(payment.scheduled_at),
  scheduled_amount: amountOf(payment.scheduled_amount),
  scheduled_interest_amount: amountOf(payment.scheduled_interest_amount),
  amount: amountOrNone(payment.amount),
  paid_date: textOf(payment.paid_date),
  payment_status: text(payment.payment_status),
});

export function readLoLoanDetail(told: unknown, id: ID): LoLoanDetail {
  const answer = knownRecord(told);
  const loan = recordOf(answer.loan);
  const originator = recordOf(answer.loan_originator);
  return {
    ...readLoLoan({ ...loan, lo_id: originator.id, lo_name: originator.name, ...answer, id }),
    available_to_invest: answer.available_to_invest === true,
    loan: {
      created_at: textOf(loan.created_at),
      issued_country: text(loan.issued_country),
      currency: text(loan.currency),
      guarantee: loan.guarantee === true,
      term: amountOf(loan.term),
      remaining_terms: amountOrNone(loan.remaining_terms),
      remaining_term_days: amountOrNone(loan.remaining_term_days),
      payment_type: text(loan.payment_type),
      loan_payment_status: text(loan.loan_payment_status),
      issued_date: textOf(loan.issued_date),
      due_date: textOf(loan.due_date),
    },
    loan_originator: {
      id: isGiven(originator.id) ? (originator.id as ID) : undefined,
      name: text(originator.name),
      legal_entity: text(originator.legal_entity),
      description: text(originator.description),
      attachments_logo: text(originator.attachments_logo),
    },
    payment_schedule: recordsOf(answer.payment_schedule).map(readPayment),
  };
}

export function readLoanOriginator(answer: unknown): LoanOriginator {
  const originator = recordOf(answer);
  if (!isGiven(originator.id)) throw { data: answer } satisfies ErrorRecord;
  return {
    id: originator.id as ID,
    name: text(originator.name),
    attachments_logo: text(originator.attachments_logo),
    updated_at: textOf(originator.updated_at),
    loans_originated: amountOf(originator.loans_originated),
    loan_portfolio: amountOf(originator.loan_portfolio),
    rating: text(originator.rating),
    skin_in_the_game: amountOrNone(originator.skin_in_the_game),
    average_rate: amountOf(originator.average_rate),
    loan_types: text(originator.loan_types),
    country: text(originator.country),
    market_countries: text(originator.market_countries),
    founded: textOf(originator.founded),
    employee: amountOf(originator.employee),
    created_at: textOf(originator.created_at),
    currencies: text(originator.currencies),
    total_available_amount: amountOf(originator.total_available_amount),
    description: text(originator.description),
    website: text(originator.website),
    attachments_financial_report_1: text(originator.attachments_financial_report_1),
    attachments_financial_report_2: text(originator.attachments_financial_report_2),
    attachments_business_overview: text(originator.attachments_business_overview),
  };
}

/** The loans that a standing plan has bought. */
export const investedLoansUrl = (plan: ID) =>
  `${group}/auto-invested-loans/?package_investment_id=${encodeURIComponent(plan)}`;
/** One page of a list of loans, whose address has a query already. */
export const getLoanPage = (url: string, page: number, size: number) =>
  fetchTool.get<unknown>(`${url}&page=${page}&page_size=${size}`);
/** The loans on the market, and all that they can be chosen by. */
export const reloadLoMarket = () => reload(`${group}/`);

/** What an originator can be chosen by. */
async function getOriginators(): Promise<{ value: ID; label: string }[]> {
  const rows = recordsOf(recordOf(await fetchTool.get(originatorsUrl)).results);
  return rows.filter(({ id }) => isGiven(id)).map(({ id, name }) => ({ value: id as ID, label: text(name) }));
}

/** The kinds of loans and the ratings: the texts and drawings of the codes in loans. */
export const useLoanOptions = () => useShared(optionsUrl, CommonServices.getLOOptions);
export const useOriginators = () => useShared(originatorsUrl, getOriginators);
export const useOriginator = (id: ID) =>
  useShared(`${originatorsUrl}${encodeURIComponent(id)}/`, async () =>
    readLoanOriginator(await fetchTool.get(`${originatorsUrl}${encodeURIComponent(id)}/`)),
  );

const loanUrl = (id: ID) => `${loansUrl}${encodeURIComponent(id)}`;

/** Nothing for a loan that others have taken. */
async function getLoan(id: ID): Promise<LoLoanDetail | null> {
  try {
    return readLoLoanDetail(await fetchTool.get(`${loanUrl(id)}/single/`), id);
  } catch (failure) {
    if (recordOf(failure).status === HTTP_STATUS_404) return null;
    throw failure;
  }
}
export const useLoLoan = (id: ID) => useShared(`${loanUrl(id)}/single/`, () => getLoan(id));

/** Lends dollars to the borrower of a loan. */
export const investOrder = (id: ID, amount: number): Order => ({ url: `${loanUrl(id)}/invest/`, data: { amount } });
