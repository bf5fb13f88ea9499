import { LOAN_RATE, LOAN_SORT_TYPES, LOAN_TERM, type LoanSortType, type SortField } from '../../../../tables';

export interface Option {
  value: number | string;
  label: string;
}

/** What narrows the market. 0 and an empty text bound nothing. */
export interface LoLoanFilter {
  /** Months. */
  min_term: number;
  max_term: number;
  /** Percent a year. */
  min_rate: number;
  max_rate: number;
  /** Dollars as they were typed, without separators. */
  min_available_amount: string | 0;
  max_available_amount: string | 0;
  /** Days, "YYYY-MM-DD". */
  from_date: string | 0;
  to_date: string | 0;
  lo_id: readonly Option[];
  lo_rating: readonly string[];
  loan_type: readonly string[];
}

export const originalValues: Readonly<LoLoanFilter> = {
  min_term: LOAN_TERM.MIN,
  max_term: LOAN_TERM.MAX,
  min_rate: LOAN_RATE.MIN,
  max_rate: LOAN_RATE.MAX,
  min_available_amount: 0,
  max_available_amount: 0,
  from_date: 0,
  to_date: 0,
  lo_id: [],
  lo_rating: [],
  loan_type: [],
};

/** The filter as the address of the market takes it. */
export function queryOf(filter: LoLoanFilter): string {
  const pairs: [name: string, value: string | number][] = [
    ['min_available_amount', filter.min_available_amount],
    ['max_available_amount', filter.max_available_amount],
    ...filter.lo_id.map(({ value }): [string, string | number] => ['lo_id', value]),
    ['min_issued_date', filter.from_date],
    ['max_issued_date', filter.to_date],
    ...filter.loan_type.map((id): [string, string] => ['loan_type', id]),
    ...filter.lo_rating.map((id): [string, string] => ['lo_rating', id]),
    ['min_term', filter.min_term],
    ['max_term', filter.max_term],
    ['min_rate', filter.min_rate],
    ['max_rate', filter.max_rate],
  ];
  const isBound = (value: string | number) => Boolean(value) && !(Number(value) <= 0);
  return `?${pairs
    .filter(([, value]) => isBound(value))
    .map(([name, value]) => `&${name}=${value}`)
    .join('')}`;
}

/** Without it where it was, else at the end. */
export const toggled = <Item>(list: readonly Item[], item: Item, isSame = (one: Item) => one === item): Item[] =>
  list.some(isSame) ? list.filter((one) => !isSame(one)) : [...list, item];

/** The server's name of an order. What is popular comes first when it ascends. */
export function orderingOf(field: SortField, type: LoanSortType): string {
  const isUp = type === LOAN_SORT_TYPES.ASC;
  return (field === 'invest_count' ? !isUp : isUp) ? field : `-${field}`;
}
