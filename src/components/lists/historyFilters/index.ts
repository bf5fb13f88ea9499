export { type HistoryFilterSpec, HistoryFilters } from './HistoryFilters';
export type { FilterValues } from './values';
