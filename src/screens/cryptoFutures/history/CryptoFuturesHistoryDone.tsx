/*
 * Lists finished positions in pages. `finishedFutures` gives the address and the function that
 * asks for a page, and `usePagedRows` turns its answers into the rows that `PagedList` draws.
 */
import { finishedFutures } from '../../../api';
import { PagedList, usePagedRows, usePagedState } from '../../../features/history/historyList';
import { DoneOrder } from './DoneOrder';

/**
 * Used for asking and for paging alike, as both must count with the same size.
 */
const size = 10;

/** The positions that are over, the newest first. */
export function CryptoFuturesHistoryDone({ trial }: { trial: boolean }) {
  const { url, ask } = finishedFutures(trial);
  const pages = usePagedRows(
    url,
    async (page) => {
      const { orders, count } = await ask(page, size);
      return { rows: orders, total: count };
    },
    { size },
  );
  const { rows = [] } = usePagedState(pages);
  return (
    <PagedList
      theme="dark"
      pages={pages}
      entries={rows}
      keyOf={({ id }) => String(id)}
      renderEntry={(order) => <DoneOrder order={order} trial={trial} />}
      onRefresh={() => void pages.refresh()}
      emptyMessage="crypto_futures.history.no_open_order"
    />
  );
}
