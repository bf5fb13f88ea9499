/*
 * Holds the sorting and the filter of a loan list and turns them into the address that useLoans
 * pages through, five loans at a time. A filter change shows in `filter` at once but reaches the
 * address through `query` only after a pause, while sorting changes it with the next render.
 */
import { useState } from 'react';
import { loansUrl } from '../../../../api';
import { useTimer } from '../../../../components/pages/hooks';
import { LOAN_SORT_TYPES, type LoanSortType, SORT_BY, type SortField } from '../../../../tables';
import { useLoans } from '../../parts/useLoans';
import { type LoLoanFilter, orderingOf, originalValues, queryOf } from '../filter/filter';

/** Several changes in a row are one question. */
const pause = 1000;

/** The loans that are open for investment, as they are sorted and filtered. */
export function useMarket() {
  const [sortBy, setSortBy] = useState<SortField>(SORT_BY[0].value);
  const [sortType, setSortType] = useState<LoanSortType>(LOAN_SORT_TYPES.ASC);
  const [filter, setFilter] = useState<LoLoanFilter>(originalValues);
  const [query, setQuery] = useState(() => queryOf(originalValues));
  const { pages, loans } = useLoans(`${loansUrl}${query}&ordering=${orderingOf(sortBy, sortType)}`, 5);

  const timer = useTimer();
  const change = (part: Partial<LoLoanFilter>) => {
    const next = { ...filter, ...part };
    setFilter(next);
    timer.start(() => {
      // With an equal query the address stays as it is and setQuery changes nothing, so the loans
      // have to be asked for again by hand.
      if (queryOf(next) === query) void pages.load();
      setQuery(queryOf(next));
    }, pause);
  };

  return {
    pages,
    loans,
    filter,
    change,
    sortBy,
    sort: (field: SortField) => {
      // Choosing the current field again changes no state, so it serves as a reload.
      if (field === sortBy) void pages.load();
      setSortBy(field);
    },
    sortType,
    turn: () => setSortType(sortType === LOAN_SORT_TYPES.ASC ? LOAN_SORT_TYPES.DSC : LOAN_SORT_TYPES.ASC),
  };
}
