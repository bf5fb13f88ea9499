import { lotteryListUrl } from '../../../api';
import type { Fields } from '../../../api/answers';
import { type PagedQuestion, usePagedItems } from '../../../features/history/historyList';

type Name = Parameters<typeof lotteryListUrl>[0];

/** One of the customer's lists. */
export const useLotteryList = <Item>(name: Name, read: (row: Fields) => Item, question?: PagedQuestion) =>
  usePagedItems(lotteryListUrl(name), read, question);
