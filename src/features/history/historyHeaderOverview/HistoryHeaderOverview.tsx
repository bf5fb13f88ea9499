/*
 * Shows the invested and earned totals in a band that opens to a bar chart by month with a date
 * range above it. The picked range and the searched range are kept apart: picking changes state
 * only, and a search copies it to the ref that the loader reads. Totals, chart and empty notice
 * all come from the one loaded answer, which stays on screen while a later load runs or after it
 * fails. The type selects what is loaded, which changes cause a reload, and where the empty notice
 * leads.
 */
import dayjs from 'dayjs';
import { useRef, useState } from 'react';
import { Pressable, useWindowDimensions, View } from 'react-native';
import { useChanges, useLoad } from '../../../api';
import { Images } from '../../../assets/images';
import { ActivityIndicator } from '../../../components/display/activityIndicator';
import { ArrowAnimation } from '../../../components/display/arrowAnimation';
import { Chart } from '../../../components/display/chart';
import type { SetsChart } from '../../../components/display/chart/types';
import { moveNextLayout } from '../../../components/display/layoutMotion';
import { LoadingNumber } from '../../../components/display/loadingNumber';
import { Text } from '../../../components/display/text';
import { DateTimePicker } from '../../../components/fields/dateTimePicker';
import { LoadFailed } from '../../../components/pages/loadFailed';
import { t } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { Colors, readable, useWrapping } from '../../../theme';
import { type Amount, Utils } from '../../../utils';
import { HistoryHeaderOverviewStyle as styles } from './HistoryHeaderOverviewStyle';
import { lastHalfYear } from './months';
import { type HistoryOverviewType, HistoryOverviewTypes, isEmpty, loadOverview } from './overview';

/** Bars stand close together: no more digits than they need. */
const shorten = (value: number) => Utils.abbreviateNumber(Number(value.toPrecision(value < 1 ? 1 : 2)));

/** Room for a word of a label: only an amount that is wider sends the other one below it. */
const word = 56;

/**
 * An amount has three looks: a placeholder during the first load, a dash if there is still no data
 * afterwards, and dollars otherwise. Zero is an amount and not a dash, hence the comparison with
 * undefined.
 */
function Total({ label, amount, isLoading }: { label: string; amount: Amount; isLoading: boolean }) {
  const value = amount === undefined ? '-' : Utils.formatDollars(amount);
  const { fontScale } = useWindowDimensions();
  // When the layout wraps, the label's width limit grows with the letters: at a font scale of 1.5
  // it is 56 * 1.5 = 84.
  const isWrapping = Boolean(useWrapping());
  return (
    <View style={isWrapping ? styles.wideTotal : styles.total}>
      <Text value={label} style={[styles.totalLabel, isWrapping && { maxWidth: word * fontScale }]} />
      {isLoading ? (
        <LoadingNumber color={Colors.primary} />
      ) : (
        <Text originalValue={value} numberOfLines={1} adjustsFontSizeToFit style={styles.totalValue} />
      )}
    </View>
  );
}

/** The bars of the months. The exact amounts of the marked one stand below: the last, or the one that was tapped. */
function Months(props: SetsChart) {
  // The bars carry shortened amounts: 12345 is rounded to 12000 before it is abbreviated, and
  // 0.347 to 0.3. That is why the amounts of the marked month are written out below the chart.
  const { labels, sets } = props;
  const [tapped, setTapped] = useState<string>();
  // The tap is remembered by label and not by position, so the mark stays on its month when a new
  // range shifts the bars. With six labels and the third one tapped this gives 2; if a new range
  // no longer has that label, it falls back to the last, 5.
  const month = tapped !== undefined && labels.includes(tapped) ? labels.indexOf(tapped) : labels.length - 1;
  return (
    <>
      <Chart {...props} selected={month} onSelect={(position) => setTapped(labels[position])} />
      <View role="status" style={styles.month}>
        <Text originalValue={labels[month]} style={styles.monthText} />
        {sets.map(({ label, color, values }) => (
          <Text key={label} style={styles.monthText}>
            <Text value={label} style={[styles.monthText, { color: readable(color) }]} />
            {` ${Utils.formatDollars(values[month], { isFull: true })}`}
          </Text>
        ))}
      </View>
    </>
  );
}

/** What was invested and earned lately; it opens to show the months. */
export function HistoryHeaderOverview({ type }: { type: HistoryOverviewType }) {
  const { width } = useWindowDimensions();
  const wrapping = useWrapping();
  // Fixed on mounting, so the first range and the latest day that can be picked rest on the same
  // moment.
  const [now] = useState(() => Date.now());
  const [range, setRange] = useState(() => lastHalfYear(now));
  const [isOpen, setOpen] = useState(false);
  const [hasSearched, setSearched] = useState(false);
  /** The range that was searched last: what is only being picked is not asked for. */
  const searched = useRef(range);
  // The loader reads the ref when it runs, so a reload started elsewhere, by a change or a retry,
  // also asks for the searched range and not for a half-picked one.
  const { data, loading, failed, reload } = useLoad(type, () => loadOverview(type, searched.current));
  const target = HistoryOverviewTypes[type];
  useChanges(target.url, reload);
  // True only while there is nothing to show yet; later loads keep the old totals in view.
  const isFirst = loading && !data;
  const totals = (['invest', 'interest'] as const).map((name) => {
    // Without data the amount stays undefined and shows as a dash; with data, a field that is
    // missing counts as 0.
    const amount = data && (data.summary[name === 'invest' ? 'amount' : 'interest_amount'] ?? 0);
    return <Total key={name} label={`history_header_overview.total_${name}`} amount={amount} isLoading={isFirst} />;
  });

  // The ref must be set before the reload, which reads it. The flag keeps the pickers in place if
  // the search finds nothing, so that another range can still be tried.
  const search = () => {
    setSearched(true);
    searched.current = range;
    void reload();
  };
  // The earliest start is counted back from the picked end: with 3 July 2024 as the end, it is 3
  // January 2024. On a screen of 360 or narrower the calendar icons are dropped to leave room for
  // the dates.
  const pickers = (
    <View style={[styles.range, wrapping]}>
      <View style={[styles.day, wrapping && styles.whole]}>
        <DateTimePicker
          label="history_header_overview.from_date"
          value={range.from}
          minimumDate={dayjs(range.to).subtract(6, 'month').valueOf()}
          maximumDate={range.to}
          showCalendarIcon={width > 360}
          valueStyle={styles.date}
          onChangeDate={(from) => setRange({ ...range, from })}
        />
      </View>
      <View style={[styles.day, wrapping && styles.whole]}>
        <DateTimePicker
          label="history_header_overview.to_date"
          value={range.to}
          minimumDate={range.from}
          maximumDate={now}
          showCalendarIcon={width > 360}
          valueStyle={styles.date}
          onChangeDate={(to) => setRange({ ...range, to })}
        />
      </View>
      <Pressable
        role="button"
        aria-label={t('common.input_search_placeholder')}
        disabled={loading}
        onPress={search}
        style={({ pressed }) => [styles.search, (pressed || loading) && styles.pressed]}
      >
        <Images.icSearch width={18} height={18} fill={Colors.white} />
      </Pressable>
    </View>
  );

  // Data decides what the open part shows. A failure without data offers a retry; a failure with
  // data keeps the old content and adds a line of text. The number of visible bars follows the
  // screen: a width of 390 gives (390 - 60) / 44 = 7.5, so 7 bars.
  return (
    <View style={styles.band}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={() => {
          // Called ahead of the state change, so that the motion is already requested when the
          // opened or closed band is laid out.
          moveNextLayout();
          setOpen(!isOpen);
        }}
        style={({ pressed }) => [styles.header, pressed && styles.pressed]}
      >
        <View style={[styles.totals, wrapping]}>{totals}</View>
        <ArrowAnimation isExpand={isOpen} />
      </Pressable>
      <View style={styles.badge}>
        <Text value="history_header_overview.overview" style={styles.badgeText} />
      </View>
      {isOpen && !data && failed && <LoadFailed onRetry={reload} containerStyle={styles.failed} />}
      {isOpen && data && (
        <View>
          {(hasSearched || !isEmpty(data)) && pickers}
          {isEmpty(data) ? (
            <View style={styles.empty}>
              <Text
                value={target.emptyTitle}
                style={styles.link}
                onPress={() => navigate(target.navigate, 'params' in target ? target.params : undefined)}
              />
            </View>
          ) : (
            <Months
              kind="bars"
              title="history_header_overview.overview"
              labels={data.months}
              sets={data.sets}
              visible={Math.floor((width - 60) / 44)}
              format={shorten}
              hasLegend
              height={200}
              style={styles.chart}
            />
          )}
          {failed && <Text value="common.refresh_failed" role="alert" style={styles.error} />}
          {loading && (
            <View style={styles.veil}>
              <ActivityIndicator color={Colors.primary} />
            </View>
          )}
        </View>
      )}
    </View>
  );
}
