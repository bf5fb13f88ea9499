import { type ComponentType, type Ref, useImperativeHandle, useState } from 'react';
import { fetchTool } from '../../../api';
import type { Fields } from '../../../api/answers';
import { type DateValue, Utils } from '../../../utils';
import { PagedList } from './PagedList';
import { keysOf, readPage } from './page';
import { filterRows, usePagedRows, usePagedState } from './usePagedRows';

// biome-ignore lint/suspicious/noExplicitAny: each row component knows the fields of its own records
type AnyRow = any;

export interface HistoryItemProps<Item = AnyRow> {
  /** The record, with the text of its date as `locale_date`. */
  item: Item;
  index: number;
}

export interface HistoryListHandle {
  /** Page 1 of the list's own address, without a filter. */
  onRefresh: () => Promise<void>;
  /** Page 1 once more, as it is filtered. */
  onRenew: () => Promise<void>;
  /** Page 1 of another address, or of the list's own, with these parameters. */
  onFilter: (url?: string, params?: Record<string, unknown>) => Promise<void>;
}

export interface HistoryListProps {
  /** It may hold a query of its own. */
  url?: string;
  /** The page size, read once. */
  limit?: number;
  isTrial?: boolean;
  isIsolated?: boolean;
  ItemComponent: ComponentType<HistoryItemProps>;
  emptyMessage?: string;
  theme?: 'light' | 'dark';
  ref?: Ref<HistoryListHandle>;
}

const dateOf = (row: Fields) => row.iso_created_at ?? row.created_at ?? row.CreatedAt ?? row.Date ?? Date.now();

/** A paged list that is pulled down to refresh, and knows nothing of its records but their date. */
export function HistoryList(props: HistoryListProps) {
  const { url = '', limit, isTrial, isIsolated, ItemComponent, emptyMessage, theme, ref } = props;
  const [size] = useState(() => limit || 20);

  const pages = usePagedRows(
    `${url} ${JSON.stringify({ size, isTrial, isIsolated })}`,
    async (page, filter) => {
      const own = { page, limit: size, page_size: size, rows: size, trial: isTrial, isolated: isIsolated };
      const answer = await fetchTool.get(filter?.url ?? url, { params: { ...own, ...filter?.params } });
      const { rows, total } = readPage(answer, size);
      return {
        total,
        rows: rows.map((row) => ({ ...row, locale_date: Utils.formatLocaleDate(dateOf(row) as DateValue) })),
      };
    },
    { size },
  );
  useImperativeHandle(ref, () => ({
    onRefresh: () => pages.load(),
    onRenew: pages.refresh,
    onFilter: (filterUrl, params) => filterRows(pages, { url: filterUrl, params }),
  }));

  const { rows = [] } = usePagedState(pages);
  const keys = keysOf(rows);
  return (
    <PagedList
      pages={pages}
      entries={rows.map((row, index) => ({ row, key: keys[index] as string }))}
      keyOf={({ key }) => key}
      renderEntry={({ row }, index) => <ItemComponent item={row} index={index} />}
      onRefresh={() => void pages.load()}
      emptyMessage={emptyMessage}
      theme={theme}
    />
  );
}
