import type { Fields } from '../../../api/answers';
import { type PagedQuestion, usePagedItems } from '../../../features/history/historyList';

/** One of the customer's lists, by the last part of its address. */
export const useLotteryList = <Item>(name: string, read: (row: Fields) => Item, question?: PagedQuestion) =>
  usePagedItems(`saving-lottery-api/auth/${name}`, read, question);
