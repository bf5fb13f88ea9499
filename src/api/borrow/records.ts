import { CRYPTO_LOAN_MATCHED_STATUS, CRYPTO_LOAN_STATUS } from '../../tables';
import { type ErrorRecord, Utils } from '../../utils';
import { isRecord, knownRecord, recordOf, recordsOf, withAmounts } from '../answers';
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

type Names<Answer> = (keyof Answer & string)[];

/** The amounts of a record that is shown: "--" stands for an unknown one. Of the last ones, nothing told means none. */
function read<Answer>(answer: unknown, amounts: Names<Answer>, orNone: Names<Answer> = []): Answer {
  return withAmounts(knownRecord(answer), amounts, orNone) as Answer;
}

/** The same for what an order is made of: with an unknown amount it is no answer. */
function readWhole<Answer>(answer: unknown, amounts: Names<Answer>, orNone: Names<Answer> = []): Answer {
  const found = read(answer, amounts, orNone);
  if ([...amounts, ...orNone].some((name) => Number.isNaN(found[name]))) throw { data: answer } satisfies ErrorRecord;
  return found;
}

const readMatch = (match: unknown) =>
  read<CollateralLoanMatched>(
    match,
    ['Amount', 'InterestRate', 'InterestAmount', 'CollateralAmountRate', 'LiquidationPrice'],
    ['CryptoID', 'Collateral', 'LiquidateCollateral', 'ReturnCollateral'],
  );

/** A loan as the server sent it, made safe to compute with. */
export function readLoan(answer: unknown): CollateralLoan {
  const loan = read<CollateralLoan>(
    answer,
    ['Amount', 'InitAmount', 'FiatAmount', 'InterestRate', 'Period'],
    ['MatchedAmount', 'ExtraRate', 'CollateralAmount', 'ExchangeMaxAmount'],
  );
  if (!loan.ID) throw { data: answer } satisfies ErrorRecord;
  const purchase: unknown = loan.CollateralLoanExchange;
  return {
    ...loan,
    FiatCurrency: loan.FiatCurrency || 'USD',
    CollateralLoanMatcheds: recordsOf(loan.CollateralLoanMatcheds).map(readMatch),
    CollateralLoanExchange: isRecord(purchase)
      ? read<CollateralLoanExchange>(purchase, ['Price'], ['MatchedAmount', 'FilledAmount', 'FilledCollateralAmount'])
      : null,
  };
}

export const readLoans = (answer: unknown): CollateralLoan[] => recordsOf(answer).map(readLoan);

export const readCreatedLoan = (answer: unknown): CreatedLoan =>
  read<CreatedLoan>(readLoan(answer), [], ['CollateralRequired', 'CollateralBalance']);

export const readCreditSummary = (answer: unknown): CollateralCreditSummary => {
  const needed: Names<CollateralCreditSummary> = [
    'CreditAvailableAmount',
    'CollateralAmount',
    'SumAmount',
    'CreditRate',
    'RecallRate',
    'LiquidateRate',
    'AutoTopUpRate',
  ];
  const summary = readWhole<CollateralCreditSummary>(answer, needed);
  return { ...read(summary, ['CollateralRate', 'AvgRate']), IsAutoTopUp: summary.IsAutoTopUp === true };
};

export const readIsolatedSummary = (answer: unknown): CollateralIsolatedSummary =>
  read(answer, ['CollateralAmount', 'SumAmount', 'AvgRate']);

export const readTopupInfo = (answer: unknown): TopupInfo =>
  readWhole(answer, ['MaxCollateral', 'SecuredCollateralRate'], ['RecommendCollateral']);

export const readRecallInfo = (answer: unknown): MatchedLoanRecallInfo =>
  readWhole(answer, ['RequireCollateralRate', 'CurrentCollateralRate', 'CurrentCollateral', 'RequireCollateral']);

export const readIsolatedCollaterals = (answer: unknown): IsolatedCollateral[] =>
  recordsOf(recordOf(answer).IsolatedCollaterals).map((coin) =>
    readWhole(coin, ['MinCollateral', 'MaxCollateral', 'IsolatedCollateralMinRate', 'CreditlineCollateralMinRate']),
  );

export function readPayInfo(answer: unknown): PayInfo {
  const fees: Names<PayInfo> = ['PayFee', 'OverDueFee', 'MatchingFee', 'PayCollateralFeePer'];
  const info = read<PayInfo>(readWhole<PayInfo>(answer, ['Amount', 'Interest'], fees), [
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
