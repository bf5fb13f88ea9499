/*
 * Loads what the history head shows: sums for a range of days, month labels and two chart series.
 * The type picks the address, the range is stretched to the platform's day, and the answer is
 * turned into one object for the view. An answer without a summary rejects, which keeps a failure
 * apart from an account with nothing in it.
 */
import { fetchTool } from '../../../api';
import type { ChartSet } from '../../../components/display/chart/types';
import type { TextKey } from '../../../i18n';
import { NavigationEnumTypes as Route, type RouteName } from '../../../tables';
import { Colors } from '../../../theme';
import type { ErrorRecord } from '../../../utils';
import { askedRange, getRangeMonths, type Range } from './months';

/**
 * Sums can arrive as text, so they go through Number before they are drawn.
 */
type Dollars = number | string | null;
interface Sums {
  amount?: Dollars;
  interest_amount?: Dollars;
}

/** Which investments a band sums up, and where there are some to be had. */
export const HistoryOverviewTypes = {
  INVEST: {
    url: 'saving-api/saving/total-term-deposits/?void=0',
    emptyTitle: 'history_header_overview.invest_empty_label',
    navigate: Route.INVEST,
  },
  '2ND': {
    url: 'saving-api/saving/total-term-deposits/?void=1',
    emptyTitle: 'history_header_overview.2nd_empty_label',
    navigate: Route.PRO,
    params: { tabIndex: 1 },
  },
  '2ND_LO': {
    url: 'lo-api/lo-investment/total-investments/?void=1',
    emptyTitle: 'history_header_overview.2nd_lo_empty_label',
    navigate: Route.PRO,
    params: { tabIndex: 6 },
  },
} as const satisfies Record<string, { url: string; emptyTitle: TextKey; navigate: RouteName; params?: object }>;
export type HistoryOverviewType = keyof typeof HistoryOverviewTypes;

export interface Overview {
  summary: Sums;
  months: string[];
  sets: ChartSet[];
}

/**
 * Both series get one value a row, in the order of the rows. "12.50" becomes 12.5; null, a missing
 * field or a null row becomes 0, so no bar is NaN.
 */
const setsOf = (rows: (Sums | null)[]): ChartSet[] => [
  {
    label: 'history_header_overview.invest',
    color: Colors.greenHaze,
    values: rows.map((row) => Number(row?.amount) || 0),
  },
  {
    label: 'history_header_overview.interest',
    color: Colors.blueRibbon,
    values: rows.map((row) => Number(row?.interest_amount) || 0),
  },
];

/** The sums of a range with the months that they belong to. */
export async function loadOverview(type: HistoryOverviewType, range: Range): Promise<Overview> {
  // The request and the labels share this one range, or a day added at the end of a month could
  // lack its label.
  const asked = askedRange(range, Date.now());
  const { url } = HistoryOverviewTypes[type];
  const params = { from_date: asked.from, to_date: asked.to };
  const answer = await fetchTool.get<{ summary?: Sums | null; by_month?: unknown } | null>(url, { params });
  if (!answer?.summary) throw { url } satisfies ErrorRecord;
  // Without a list of months the series are empty, while the summary still counts.
  const rows = Array.isArray(answer.by_month) ? answer.by_month : [];
  return { summary: answer.summary, months: getRangeMonths(asked), sets: setsOf(rows) };
}

/** A text such as "0.00" stands for an investment that was taken back. */
export const isEmpty = ({ summary }: Overview) => !summary.amount;
