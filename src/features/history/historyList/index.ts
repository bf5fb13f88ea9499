export {
  type HistoryItemProps,
  HistoryList,
  type HistoryListHandle,
  type HistoryListProps,
} from './HistoryList';
export { HistoryListTabView } from './HistoryListTabView';
