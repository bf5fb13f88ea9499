import { useEffect, useRef, useState } from 'react';
import { fetchTool, loansUrl, readLoLoan } from '../../../../api';
import { readPage, usePagedRows } from '../../../../features/history/historyList';
import { LOAN_SORT_TYPES, type LoanSortType, SORT_BY, type SortField } from '../../../../tables';
import { type LoLoanFilter, orderingOf, originalValues, queryOf } from '../filter/filter';

const size = 5;
/** Several changes in a row are one question. */
const pause = 1000;

/** The loans that are open for investment, as they are sorted and filtered. */
export function useMarket() {
  const [sortBy, setSortBy] = useState<SortField>(SORT_BY[0].value);
  const [sortType, setSortType] = useState<LoanSortType>(LOAN_SORT_TYPES.ASC);
  const [filter, setFilter] = useState<LoLoanFilter>(originalValues);
  const [query, setQuery] = useState(() => queryOf(originalValues));

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const change = (part: Partial<LoLoanFilter>) => {
    const next = { ...filter, ...part };
    setFilter(next);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      if (queryOf(next) === query) void pages.load();
      setQuery(queryOf(next));
    }, pause);
  };

  const url = `${loansUrl}${query}&ordering=${orderingOf(sortBy, sortType)}`;
  const pages = usePagedRows(
    url,
    async (page) => {
      const { rows, total } = readPage(await fetchTool.get(`${url}&page=${page}&page_size=${size}`), size);
      return { rows: rows.map((row) => ({ ...readLoLoan(row) })), total };
    },
    { size },
  );

  return {
    pages,
    filter,
    change,
    sortBy,
    sort: (field: SortField) => {
      if (field === sortBy) void pages.load();
      setSortBy(field);
    },
    sortType,
    turn: () => setSortType(sortType === LOAN_SORT_TYPES.ASC ? LOAN_SORT_TYPES.DSC : LOAN_SORT_TYPES.ASC),
  };
}
