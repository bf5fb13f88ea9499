import { fetchTool } from '../../../api';
import { type Fields, recordOf } from '../../../api/answers';
import { keysOf, readPage } from './page';
import { usePagedRows, usePagedState } from './usePagedRows';

interface Entry<Item> {
  item: Item;
  key: string;
}
const keyOf = ({ key }: Entry<unknown>) => key;

export interface PagedQuestion {
  /** Asked with each page. */
  params?: Record<string, string | undefined>;
  size?: number;
}

/** The list at an address, page by page: `list` is what a `PagedList` needs of it. `read` makes an item of a row. */
export function usePagedItems<Item>(url: string, read: (row: Fields) => Item, question: PagedQuestion = {}) {
  const { params = {}, size = 20 } = question;
  const pages = usePagedRows(
    // The address alone may name what another screen reads in its own way.
    `${url} ${JSON.stringify(params)}`,
    async (page) => {
      const answer = await fetchTool.get(url, { params: { page, limit: size, ...params } });
      return { ...readPage(answer, size), head: Number(recordOf(answer).total) || undefined };
    },
    { size },
  );
  const { rows, head } = usePagedState(pages);
  const keys = keysOf(rows ?? []);
  const entries = (rows ?? []).map((row, index) => ({ item: read(row), key: keys[index] as string }));
  const reload = () => void pages.load();
  return {
    list: { pages, entries, keyOf, onRefresh: reload },
    /** Missing until they are known. */
    items: rows && entries.map(({ item }) => item),
    /** How many there are on all pages, where the answer tells that. */
    total: Math.max(Number(head) || 0, entries.length),
    reload,
  };
}
