import { getLoanPage, readLoLoan } from '../../../api';
import { readPage, usePagedRows, usePagedState } from '../../../features/history/historyList';

/** Pages know a record by when it was made: what is open of a loan changes while somebody reads. */
export function readLoans(answer: unknown, size: number) {
  const { rows, total } = readPage(answer, size);
  const loans = rows.map(readLoLoan).map((loan) => ({ ...loan, created_at: loan.issued_date }));
  return { rows: loans, total };
}

/** The loans that an address with a query lists, page by page. */
export function useLoans(url: string, size: number) {
  const pages = usePagedRows(url, async (page) => readLoans(await getLoanPage(url, page, size), size), { size });
  const { rows = [] } = usePagedState(pages);
  return { pages, loans: rows };
}
