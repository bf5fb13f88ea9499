import { ScrollView, StyleSheet } from 'react-native';
import { type CollateralLoan, creditHistoryUrl, loanAmountOf, loanStatusName, readLoans } from '../../../api';
import { Text } from '../../../components';
import { CreditLineTiles } from '../../../features';
import type { HistoryColumn, HistoryRoute } from '../../../features/history/accountHistory/types';
import { t } from '../../../i18n';
import { CryptoCreditHistoryFilters as Filters, LOAN_GROUP_STATUS } from '../../../tables';
import { fontFamily, MainHorizontal } from '../../../theme';
import { Utils } from '../../../utils';

/** A row is the loan as it was sent. */
const loanOf = (row: unknown) => readLoans([row])[0] as CollateralLoan;

const styles = StyleSheet.create({
  amount: { fontFamily: fontFamily.primary.bold, fontSize: 13 },
  overview: { padding: MainHorizontal },
});

const field: HistoryColumn[] = [
  {
    renderValue: (row) => (
      <Text
        originalValue={Utils.formatCoins(Utils.formatAmount(loanAmountOf(loanOf(row))), 'USD')}
        numberOfLines={1}
        adjustsFontSizeToFit
        style={styles.amount}
      />
    ),
  },
  {
    renderValue: (row) => {
      const { Period, InterestRate } = loanOf(row);
      return `${Utils.calculateTerm(Period)}\n${Utils.formatNumber(InterestRate)}% APR`;
    },
  },
  {
    renderValue: (row) => {
      const name = loanStatusName(loanOf(row));
      return name && t(`account_history_detail.loan.status.${name}`);
    },
    isStatus: true,
    isAtEnd: true,
  },
];

interface CreditTab extends HistoryRoute {
  /** Its name in the summary. */
  status?: string;
}

const tab = (key: string, title: string, statuses: number[], status: string): CreditTab => ({
  key,
  title,
  status,
  url: creditHistoryUrl(statuses),
  field,
  count: 0,
});
const { PENDING, ACCEPTED, DONE, TIMEOUT, CANCELLED } = LOAN_GROUP_STATUS;

/** The coins that were bought on credit, by what became of the loan. */
export const initialRoutes: CreditTab[] = [
  {
    key: Filters.OVERVIEW,
    title: 'crypto_credit_history.overview',
    renderContent: () => (
      <ScrollView contentContainerStyle={styles.overview}>
        <CreditLineTiles />
      </ScrollView>
    ),
  },
  tab(Filters.PENDING, 'account_history.pending', PENDING, 'Pending'),
  tab(Filters.MATCHED, 'account_history.matched', ACCEPTED, 'Accepted'),
  tab(Filters.CLOSED, 'account_history.done', DONE, 'Done'),
  tab(Filters.TIMEOUT, 'account_history.timeout', TIMEOUT, 'Timeout'),
  tab(Filters.CANCELLED, 'account_history.cancelled', CANCELLED, 'Cancelled'),
];

type Counts = Partial<Record<string, { Count?: number } | null>>;

export const withCounts = (counts: Counts): CreditTab[] =>
  initialRoutes.map((one) => ({ ...one, count: (one.status && counts[one.status]?.Count) || 0 }));

/** The tab that a link or an order names; the first one otherwise. */
export function indexOf(key: string | null | undefined): number {
  const found = initialRoutes.findIndex((one) => one.key === key?.toUpperCase());
  return Math.max(found, 0);
}
