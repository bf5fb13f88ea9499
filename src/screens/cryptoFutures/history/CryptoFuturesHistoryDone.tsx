import { FINISHED_FUTURES, FuturesServices } from '../../../api';
import { PagedList, usePagedRows, usePagedState } from '../../../features/history/historyList';
import { DoneOrder } from './DoneOrder';

const size = 10;

/** The positions that are over, the newest first. */
export function CryptoFuturesHistoryDone({ trial }: { trial: boolean }) {
  const pages = usePagedRows(
    `crypto-future-api/orders/?trial=${trial}&status=${FINISHED_FUTURES}`,
    async (page) => {
      const { orders, count } = await FuturesServices.getOrders({ status: FINISHED_FUTURES, trial, page, limit: size });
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
