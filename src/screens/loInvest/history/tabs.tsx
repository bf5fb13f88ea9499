import { StyleSheet, View } from 'react-native';
import {
  autoInvestSettingsUrl,
  type LoInvestment,
  type LoInvestmentSummaryEntry,
  loInvestmentsUrl,
} from '../../../api';
import { Flag, Text } from '../../../components';
import { AutoInvestSettingItem } from '../../../features';
import {
  type DatedRow,
  type HistoryColumn,
  HistoryListStyle,
  type HistoryRoute,
} from '../../../features/history/accountHistory';
import { tText } from '../../../i18n';
import {
  LoHistoryFilters,
  LoHistoryStatus,
  SecondaryMarketLoHistoryFilters,
  SecondaryMarketLoHistoryStatus,
} from '../../../tables';
import { fontFamily, readable } from '../../../theme';
import { type DateValue, Utils } from '../../../utils';
import { LoOverview } from './LoOverview';

/** A tab, with the name under which the summary counts it. */
export interface LoHistoryRoute extends HistoryRoute {
  status?: string;
  last_updated_at?: string | null;
}

type Row = LoInvestment & DatedRow;
const group = 'account_history_detail.buy_back_guaranteed';

/** What a row tells of an investment. */
const LO_HEADERS: HistoryColumn[] = [
  {
    title: `${group}.loan_id`,
    share: 1.15,
    renderValue: ({ loan }: Row) => (
      <View style={styles.loan}>
        <Flag id={loan?.issued_country} />
        <Text originalValue={loan?.original_id} style={[HistoryListStyle.itemCol, styles.number]} />
      </View>
    ),
  },
  {
    title: 'common.amount',
    renderValue: ({ amount, matched_amount, status }: Row & { matched_amount?: string }) =>
      Utils.calculateAmount(amount, matched_amount, status).trim(),
  },
  {
    title: `${group}.date_invested`,
    share: 0.9,
    renderValue: ({ created_at_raw, status }: Row) => (
      <View>
        <Text originalValue={Utils.calculateTermEnd(created_at_raw as DateValue)} style={HistoryListStyle.itemCol} />
        <Text
          originalValue={tText(`${group}.status.${status}`, { defaultValue: status })}
          style={[styles.status, { color: readable(Utils.getColorStatus(status)) }]}
        />
      </View>
    ),
  },
];

/** A tab of investments: `query` says which, `detailQuery` in which group one of them is looked for. */
const listOf = (key: string, title: string, status: string, query: string, detailQuery = query): LoHistoryRoute => ({
  key,
  title,
  status,
  url: `${loInvestmentsUrl}?${query}&page={page}&page_size=20`,
  detailUrl: `${loInvestmentsUrl}{id}/?${detailQuery}`,
  field: LO_HEADERS,
  count: 0,
  last_updated_at: null,
});

export const loTabs: LoHistoryRoute[] = [
  {
    key: LoHistoryFilters.OVERVIEW,
    title: 'buy_back_guaranteed_history.overview',
    renderContent: () => <LoOverview />,
  },
  {
    key: LoHistoryFilters.SETTINGS,
    title: 'buy_back_guaranteed_history.settings',
    status: LoHistoryStatus.SETTINGS,
    url: autoInvestSettingsUrl,
    ItemComponent: AutoInvestSettingItem,
    count: 0,
    last_updated_at: null,
  },
  listOf(
    LoHistoryFilters.MATCHED,
    'buy_back_guaranteed_history.matched',
    LoHistoryStatus.MATCHED,
    'status=active&type=original',
    'status=active',
  ),
  listOf(LoHistoryFilters.DONE, 'buy_back_guaranteed_history.done', LoHistoryStatus.DONE, 'status=closed'),
];

const resale = SecondaryMarketLoHistoryFilters;
const counted = SecondaryMarketLoHistoryStatus;
export const resaleTabs: LoHistoryRoute[] = [
  listOf(resale.PENDING, 'account_history.pending', counted.PENDING, 'status=pending&type=void'),
  listOf(resale.SELLING, 'account_history.selling', counted.VOIDING, 'status=voiding'),
  listOf(resale.SOLD, 'account_history.sold', counted.VOIDED, 'status=voided'),
  listOf(resale.BOUGHT, 'account_history.bought', counted.BOUGHT, 'status=active&type=void'),
  listOf(resale.DONE, 'account_history.done', counted.DONE, 'status=closed&type=void'),
];

/** The tabs with what the summary counts. */
export const withCounts = (tabs: LoHistoryRoute[], summary: LoInvestmentSummaryEntry[]): LoHistoryRoute[] =>
  tabs.map((tab) => {
    if (!tab.status) return tab;
    const entry = summary.find(({ status }) => status === tab.status);
    return { ...tab, count: entry?.count ?? 0, last_updated_at: entry?.last_updated_at ?? null };
  });

/** The place of the tab that somebody asks for, in any case of letters; without one of that name it is the first. */
export const indexOf = (tabs: LoHistoryRoute[], wanted: string) =>
  Math.max(
    tabs.findIndex(({ key }) => key.toLowerCase() === wanted.toLowerCase()),
    0,
  );

/** The tab where something happened last; the first one of those with the same time. */
export function latestOf(tabs: LoHistoryRoute[]): number {
  const times = tabs.map(({ last_updated_at }) => Date.parse(last_updated_at ?? '') || 0);
  return times.indexOf(Math.max(...times));
}

const styles = StyleSheet.create({
  // On a narrow phone the number stands below its flag.
  loan: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 5, rowGap: 4 },
  number: { flexShrink: 1 },
  status: { marginTop: 4, fontFamily: fontFamily.primary.medium, fontSize: 12, lineHeight: 16 },
});
