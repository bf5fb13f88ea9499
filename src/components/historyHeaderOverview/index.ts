export { HistoryHeaderOverview } from './HistoryHeaderOverview';
