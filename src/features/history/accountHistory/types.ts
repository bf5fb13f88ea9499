import type { ComponentType, ReactNode } from 'react';
import type { TabRoute } from '../../../components/pages/tabView';
import type { DatedRow } from './sections';

// biome-ignore lint/suspicious/noExplicitAny: each column knows the fields of its own records
type AnyRow = any;

/** One column of a row. */
export interface HistoryColumn {
  /** The text key of the column's heading; rows draw none. */
  title?: string;
  /** A text, or a ready element. */
  renderValue: (row: AnyRow) => ReactNode;
  /** The text takes the colour of the status that it names. */
  isStatus?: boolean;
  /** How wide it is beside the others: 1 unless told. */
  share?: number;
  /** Its text ends at the right edge. */
  isAtEnd?: boolean;
}

export interface HistoryCardProps {
  item: DatedRow;
  isLast: boolean;
  onRefresh: () => void;
}

/** One tab. */
export interface HistoryRoute extends TabRoute {
  title: string;
  /** The address of the list, with "{page}" where the page's number goes; without it there is one page. */
  url?: string;
  /** The address of one record, with "{id}". */
  detailUrl?: string;
  field?: HistoryColumn[];
  count?: number;
  /** The tab's own cards in place of columns. */
  ItemComponent?: ComponentType<HistoryCardProps>;
  /** What the tab shows in place of a list. */
  renderContent?: () => ReactNode;
}
