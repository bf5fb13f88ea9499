import { shortHistoryUrls } from '../../../api';
import { BorrowedItem } from './rows';
import { type HistoryProps, opening, ShortHistory, type ShortTab } from './ShortHistory';

const next = 'SHORT_SELLING_BASIC';
const { orders } = shortHistoryUrls;

const tabs: ShortTab[] = [
  {
    key: 'BORROWED',
    title: 'short_selling_history.borrowing',
    url: `${orders}?status=1`,
    Row: opening(BorrowedItem, 'BORROWED'),
    next,
  },
  {
    key: 'DONE',
    title: 'short_selling_history.done',
    url: `${orders}?status=3`,
    Row: opening(BorrowedItem, 'DONE'),
    next,
  },
];

/** The orders of the simple mode. */
export const ShortSellingBasicHistory = ({ route }: HistoryProps) => (
  <ShortHistory route={route} heading="short_selling_history.basic" tabs={tabs} />
);
