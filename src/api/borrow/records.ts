import { CRYPTO_LOAN_MATCHED_STATUS, CRYPTO_LOAN_STATUS } from '../../tables';
import { type ErrorRecord, Utils } from '../../utils';
import type {
  CollateralCreditSummary,
  CollateralIsolatedSummary,
  CollateralLoan,
  CollateralLoanExchange,
  CollateralLoanMatched,
  CreatedLoan,
  IsolatedCollateral,
  MatchedLoanRecallInfo,
  PayInfo,
  TopupInfo,
} from './types';

type Fields = { [field: string]: unknown };
const isRecord = (value: unknown): value is Fields => typeof value === 'object' && value !== null;
const listOf = (value: unknown): Fields[] => (Array.isArray(value) ? value.filter(isRecord) : []);

/** Nothing counts as zero: null would be shown as no number. */
function read<Answer>(answer: unknown, numbers: (keyof Answer & string)[]): Answer {
  if (!isRecord(answer)) throw { data: answer } satisfies ErrorRecord;
  const amounts = numbers.map((field) => [field, Number(answer[field]) || 0]);
  return { ...answer, ...Object.fromEntries(amounts) } as Answer;
}

const matchNumbers: (keyof CollateralLoanMatched & string)[] = [
  'Amount',
  'InterestRate',
  'InterestAmount',
  'CryptoID',
  'Collateral',
  'LiquidateCollateral',
  'ReturnCollateral',
  'CollateralAmountRate',
  'LiquidationPrice',
];
const loanNumbers: (keyof CollateralLoan & string)[] = [
  'Amount',
  'InitAmount',
  'MatchedAmount',
  'FiatAmount',
  'InterestRate',
  'ExtraRate',
  'Period',
  'CollateralAmount',
  'ExchangeMaxAmount',
];

/** A loan as the server sent it, made safe to compute with. */
export function readLoan(answer: unknown): CollateralLoan {
  const loan = read<CollateralLoan>(answer, loanNumbers);
  if (!loan.ID) throw { data: answer } satisfies ErrorRecord;
  const purchase: unknown = loan.CollateralLoanExchange;
  return {
    ...loan,
    FiatCurrency: loan.FiatCurrency || 'USD',
    CollateralLoanMatcheds: listOf(loan.CollateralLoanMatcheds).map((match) => read(match, matchNumbers)),
    CollateralLoanExchange: isRecord(purchase)
      ? read<CollateralLoanExchange>(purchase, ['MatchedAmount', 'FilledAmount', 'Price', 'FilledCollateralAmount'])
      : null,
  };
}

export const readLoans = (answer: unknown): CollateralLoan[] => listOf(answer).map(readLoan);

export const readCreatedLoan = (answer: unknown): CreatedLoan =>
  read<CreatedLoan>(readLoan(answer), ['CollateralRequired', 'CollateralBalance']);

export const readCreditSummary = (answer: unknown): CollateralCreditSummary => {
  const summary = read<CollateralCreditSummary>(answer, [
    'CreditAvailableAmount',
    'CollateralAmount',
    'SumAmount',
    'CollateralRate',
    'AvgRate',
    'CreditRate',
    'RecallRate',
    'LiquidateRate',
    'AutoTopUpRate',
  ]);
  return { ...summary, IsAutoTopUp: summary.IsAutoTopUp === true };
};

export const readIsolatedSummary = (answer: unknown): CollateralIsolatedSummary =>
  read(answer, ['CollateralAmount', 'SumAmount', 'AvgRate']);

export const readTopupInfo = (answer: unknown): TopupInfo =>
  read(answer, ['MaxCollateral', 'RecommendCollateral', 'SecuredCollateralRate']);

export const readRecallInfo = (answer: unknown): MatchedLoanRecallInfo =>
  read(answer, ['RequireCollateralRate', 'CurrentCollateralRate', 'CurrentCollateral', 'RequireCollateral']);

export const readIsolatedCollaterals = (answer: unknown): IsolatedCollateral[] =>
  listOf(isRecord(answer) ? answer.IsolatedCollaterals : undefined).map((coin) =>
    read(coin, ['MinCollateral', 'MaxCollateral', 'IsolatedCollateralMinRate', 'CreditlineCollateralMinRate']),
  );

export function readPayInfo(answer: unknown): PayInfo {
  const info = read<PayInfo>(answer, [
    'Amount',
    'Interest',
    'PayFee',
    'OverDueFee',
    'MatchingFee',
    'PayCollateralFeePer',
    'ReBorrowAmount',
    'ReBorrowTerm',
    'ReBorrowRate',
    'ReBorrowInterest',
    'ReBorrowMatchingFeeRate',
  ]);
  return {
    ...info,
    // Only null says that collateral can't pay.
    PayCollaterals: Array.isArray(info.PayCollaterals) ? info.PayCollaterals : null,
    PayStablecoins: Array.isArray(info.PayStablecoins) ? info.PayStablecoins : [],
    StablecoinBalances: Array.isArray(info.StablecoinBalances) ? info.StablecoinBalances : [],
  };
}

/** The name of a number in a table of statuses. */
const nameIn = <Name extends string>(table: Record<Name, number>, status: number): Name | undefined =>
  (Object.keys(table) as Name[]).find((name) => table[name] === status);

/** The end of the text key that tells a loan's status; none for a number that nobody knows. */
export const loanStatusName = ({ Amount, MatchedAmount, Status }: CollateralLoan) =>
  Utils.isPartiallyCancelledLoan(Amount, MatchedAmount, Status) ?? nameIn(CRYPTO_LOAN_STATUS, Status);
export const matchedStatusName = ({ Status }: CollateralLoanMatched) => nameIn(CRYPTO_LOAN_MATCHED_STATUS, Status);

/** The amount of a loan, in cents: what was asked for while nothing else is told. */
export const loanAmountOf = ({ Amount, InitAmount }: CollateralLoan): number => Amount || InitAmount;
