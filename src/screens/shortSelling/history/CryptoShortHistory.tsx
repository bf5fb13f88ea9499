import { shortHistoryUrls } from '../../../api';
import { BorrowingItem, InterestItem, RepaymentItem, TransferItem } from './rows';
import { type HistoryProps, opening, ShortHistory, type ShortTab } from './ShortHistory';

const next = 'SHORT_SELLING_ADVANCE';
const { movements } = shortHistoryUrls;

const tabs: ShortTab[] = [
  {
    key: 'PENDING',
    title: 'short_selling_history.pending',
    url: `${movements}?types=3&status=0`,
    Row: opening(BorrowingItem, 'PENDING'),
    next,
  },
  {
    key: 'BORROWING',
    title: 'short_selling_history.borrowing',
    url: `${movements}?types=3&status=1`,
    Row: opening(BorrowingItem, 'BORROWING'),
    next,
  },
  {
    key: 'TRANSFERS',
    title: 'short_selling_history.transfer',
    url: `${movements}?types=1,2`,
    Row: TransferItem,
    next: 'SHORT_SELLING_ADVANCE_TRANSFER',
  },
  {
    key: 'REPAYMENT',
    title: 'short_selling_history.repayment',
    url: `${movements}?types=5,6`,
    Row: opening(RepaymentItem, 'REPAYMENT'),
    next,
  },
  {
    key: 'INTEREST',
    title: 'short_selling_history.interest',
    url: `${movements}-by-date?types=4`,
    Row: InterestItem,
    next,
  },
];

/** What happened in the pairs of the advanced mode. */
export const CryptoShortHistory = ({ route }: HistoryProps) => (
  <ShortHistory
    route={route}
    heading="short_selling_history.advance"
    tabs={tabs}
    tabStyle={{ paddingHorizontal: 14 }}
  />
);
