import { setActiveWallet, setExpenseCategory, setIncomeCategory, setWallets, store } from '../../store';
import { type Fields, knownRecord, knownRecords, recordOf, textOf } from '../answers';
import { thisSession } from '../auth/session';
import { fetchTool } from '../fetchTool';
import type { Order } from '../sendOrder';
import { askShared, reload, useShared } from '../useShared';
import * as read from './read';
import type { BudgetSummary, BudgetTransaction, Direction } from './types';

export { categoryOf } from './read';
export * from './types';

type ID = number | string;

const budget = 'budgeting-api/budget/';
/** Whoever shows something of the budget asks again. */
const changes = [budget];

/** What is asked, and how its answer is read. The address with all that is asked for tells one question from another. */
interface Question<Answer> {
  url: string;
  read: (answer: unknown) => Answer;
}

/** What has no value is left out. */
function question<Answer>(path: string, reader: Question<Answer>['read'], query: object = {}): Question<Answer> {
  const given = Object.entries(query).filter(([, value]) => value !== undefined && value !== '');
  const search = new URLSearchParams(given.map(([name, value]) => [name, String(value)])).toString();
  return { url: `${budget}${path}${search && `?${search}`}`, read: reader };
}

const ask = async <Answer>({ url, read: reader }: Question<Answer>) => reader(await fetchTool.get(url));

/** The answer to a question, once there is one to ask. */
export const useBudgeting = <Answer>(asked: Question<Answer> | undefined) =>
  useShared(asked?.url, () => ask(asked as Question<Answer>));

/** What could be planned for each of these wallets, in their order: all of it, or nothing. */
export const useSuggestions = (walletIDs: ID[] | undefined) => {
  const asked = walletIDs?.map((wallet) => budgetQuestions.suggestions(wallet));
  // Without a wallet there is nothing to ask, and nothing to suggest.
  const subject = asked && (asked.map(({ url }) => url).join(' ') || `${budget}budgets/suggest/`);
  return useShared(subject, async () => (await Promise.all((asked ?? []).map(ask))).flat());
};

/** Everybody who shows something of the budget asks again. */
export const reloadBudget = () => reload(budget);

/** A list that is drawn row by row: its address, and the way to ask for all of it. */
export const wholeList = (asked: Question<BudgetTransaction[]>) => ({ url: asked.url, ask: () => ask(asked) });

const rows =
  <Row>(readRow: (row: Fields) => Row, readList: (answer: unknown) => Fields[] = knownRecords) =>
  (answer: unknown) =>
    readList(answer).map(readRow);
const record =
  <Found>(readRecord: (row: Fields) => Found) =>
  (answer: unknown) =>
    readRecord(knownRecord(answer));
const statusIn = (answer: unknown) => textOf(recordOf(answer).status);

/** A day begins at midnight, wherever it is. */
const atMidnight = (day: string) => `${day}T00:00:00`;
const path = (list: string, id: ID) => `${list}/${encodeURIComponent(id)}/`;

interface Span {
  from_date?: string;
  to_date?: string;
}
interface Period {
  type: string;
  range?: string;
  wallet?: ID;
}

export const budgetQuestions = {
  category: (id: ID) => question(path('categories', id), record(read.categoryOf)),
  suggestedNames: (transactionID: ID) =>
    question(`${path('transactions', transactionID)}suggest-category-name/`, (answer) =>
      Array.isArray(answer) ? answer.filter((name): name is string => typeof name === 'string') : [],
    ),

  transactions: (asked: Span & { wallet_id?: ID }) =>
    question('transactions/', rows(read.transactionOf, read.resultsIn), asked),
  transaction: (id: ID) => question(path('transactions', id), record(read.transactionOf)),
  allTransactions: (asked: Span & { wallet_id?: ID; category_id?: ID }) =>
    question('all-transactions/', rows(read.transactionOf), asked),
  summary: (asked: Period) => question<BudgetSummary>('transactions/summary/', record(read.summaryOf), asked),
  categoryAmounts: (asked: Period & { direction: Direction }) =>
    question('transactions/summary-by-category/', rows(read.categoryAmountOf), asked),
  months: (asked: { from_dt: string; to_dt: string }) =>
    question('transactions/group-by/', rows(read.monthOf), { ...asked, type: 'month' }),

  budgets: (asked: Span = {}) => question('budgets/', rows(read.budgetOf), asked),
  budget: (id: ID) => question(path('budgets', id), record(read.budgetOf)),
  suggestions: (wallet_id: ID) => question('budgets/suggest/', rows(read.budgetOf), { wallet_id }),
  maySuggest: () => question('budgets/check-suggest/', (answer) => statusIn(answer) === 'ok'),
  results: (asked: Span) => question('budgets/summary/', rows(read.resultOf), asked),

  payments: () => question('recurring-payments/upcoming', rows(read.paymentOf, read.rowsIn)),
  payment: (id: ID) => question(path('recurring-payments', id), record(read.paymentOf)),
  /** Each day on which a payment will come, until the given one. */
  upcoming: (asked: { to_date: string; wallet_id?: ID }) =>
    question('recurring-payments/upcoming/', rows(read.upcomingOf, read.rowsIn), asked),

  liabilities: (wallet_id: ID) => question('liabilities/', rows(read.liabilityOf, read.resultsIn), { wallet_id }),
  survey: () =>
    question('survey-questions/', (answer) => knownRecords(answer).map(({ content }) => textOf(content) ?? '')),
  surveyAnswers: () => question('survey-answers/', read.resultsIn),
};

const allWallets = question('wallets/balance/', rows(read.walletOf));
const groupsOf = (direction: Direction) => question('category-groups/', rows(read.groupOf), { direction });
const groupUrls = { income: groupsOf('income').url, expense: groupsOf('expense').url };

/** An answer is kept in the store unless a newer one was asked for meanwhile, or somebody else has signed in. */
function keeping<Answer>(asked: Question<Answer>, keep: (answer: Answer) => void) {
  let latest = 0;
  return async () => {
    latest += 1;
    const mine = latest;
    const isSame = thisSession();
    const answer = await ask(asked);
    if (mine === latest && isSame()) keep(answer);
    return answer;
  };
}

/** What the store keeps of the budget. An answer that can't be read changes nothing there. */
const BudgetingService = {
  getCategoryIncome: keeping(groupsOf('income'), (groups) => void store.dispatch(setIncomeCategory(groups))),
  getCategoryExpense: keeping(groupsOf('expense'), (groups) => void store.dispatch(setExpenseCategory(groups))),
  /** A wallet that has gone is no longer looked into: the first one takes its place. */
  getWallets: keeping(allWallets, (wallets) => {
    const active = store.getState().budgeting.activeWallet?.wallet_id;
    store.dispatch(setWallets(wallets));
    store.dispatch(setActiveWallet(wallets.find(({ wallet_id }) => wallet_id === active) ?? wallets[0]));
  }),
  /** Whether a wallet's transactions are still on their way; without one, whether any are. */
  checkSyncTransaction: (walletId?: ID) =>
    question(
      walletId === undefined
        ? 'wallets/import-transaction-status-all/'
        : `${path('wallets', walletId)}import-transaction-status/`,
      (answer) => statusIn(answer) === 'processing',
    ),
  checkExtendImportTxn: (walletId: ID) => question(`${path('wallets', walletId)}check-extend-import/`, statusIn),
};

export const useWallets = () => useShared(allWallets.url, BudgetingService.getWallets);
export const useCategories = (direction: Direction) =>
  useShared(
    groupUrls[direction],
    direction === 'income' ? BudgetingService.getCategoryIncome : BudgetingService.getCategoryExpense,
  );

export const useImporting = (walletId?: ID) => useBudgeting(BudgetingService.checkSyncTransaction(walletId));
/** Whether any transactions are on their way now. */
export function askImporting() {
  const all = BudgetingService.checkSyncTransaction();
  return askShared(all.url, () => ask(all));
}
export const useExtendImport = (walletId: ID | undefined) =>
  useBudgeting(walletId === undefined ? undefined : BudgetingService.checkExtendImportTxn(walletId));

const save = (list: string, id: ID | undefined, data: object): Order =>
  id === undefined || id === ''
    ? { url: `${budget}${list}/`, data, changes }
    : { url: `${budget}${path(list, id)}`, method: 'PUT', data, changes };
const remove = (list: string, id: ID): Order => ({ url: `${budget}${path(list, id)}`, method: 'DELETE', changes });

export interface TransactionValues {
  amount: string;
  note?: string;
  category?: ID;
  direction: Direction;
  wallet?: ID;
  /** "YYYY-MM-DD" */
  day: string;
}
export interface BudgetValues {
  amount: number | string;
  category?: ID;
  wallet: ID | null;
  from_date: string;
  to_date: string;
}
export interface PaymentValues {
  wallet: ID | null;
  category?: ID;
  direction?: Direction;
  amount: string;
  note?: string;
  from_date: string;
  frequency: string;
  frequency_every: number | string;
  frequency_end_option: string;
  frequency_end_at: string;
  frequency_for?: number | string;
}

/** What is saved without an `id` is new. */
export const budgetOrders = {
  saveTransaction: ({ day, ...values }: TransactionValues, id?: ID) =>
    save('transactions', id, { ...values, transaction_at: atMidnight(day) }),
  removeTransaction: (id: ID) => remove('transactions', id),
  saveCategory: (values: { name: string; group?: ID; direction: Direction }, id?: ID) =>
    save('categories', id, { ...values, description: values.name }),
  removeCategory: (id: ID) => remove('categories', id),
  /** Files like transactions under a category, also those that are still to come. */
  addRule: (rule: { name: string; category?: ID; lookup_option: string }) => save('category-mappings', undefined, rule),
  saveBudget: (values: BudgetValues, id?: ID) => save('budgets', id, values),
  removeBudget: (id: ID) => remove('budgets', id),
  savePayment: (values: PaymentValues, id?: ID) => save('recurring-payments', id, values),
  removePayment: (id: ID) => remove('recurring-payments', id),
  /** Makes a linked bank a wallet. */
  addWallet: (plaid_id: ID) => save('wallets', undefined, { plaid_id }),
  removeWallet: (id: ID) => remove('wallets', id),
  extendImport: (id: ID): Order => ({ url: `${budget}${path('wallets', id)}extend-import/`, changes }),
  sendSurvey: (answers: string[]): Order => ({
    url: `${budget}survey-answers/`,
    data: Object.fromEntries(answers.map((answer, at) => [`answer_${at + 1}`, answer])),
    changes,
  }),
};
