export {
  type HistoryItemProps,
  HistoryList,
  type HistoryListHandle,
  type HistoryListProps,
} from './HistoryList';
export { HistoryListTabView } from './HistoryListTabView';
export { PagedList } from './PagedList';
export { keysOf, readPage } from './page';
export type { AskPage } from './pagedRows';
export { type PagedQuestion, usePagedItems } from './usePagedItems';
export { filterRows, usePagedRows, usePagedState } from './usePagedRows';
