/*
 * Draws the panel that narrows the loan market. It keeps no filter of its own: the values come in
 * through `filter`, and a control reports just the fields it changes, which the parent has to
 * merge into the rest. Originators, loan types and ratings are fetched here, while the limits of
 * the two sliders come from fixed tables. If a fetch fails with nothing to show, a retry appears
 * near the top and the other controls stay usable.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { type LoanOptions, useLoanOptions, useOriginators } from '../../../../api';
import { askAlert, LoadFailed, NumberField, RadioButton, RangeSlider, Text } from '../../../../components';
import { DateRange } from '../../../../components/fields/dateRange';
import { LoanTypeIcon } from '../../../../features';
import type { TextKey } from '../../../../i18n';
import { LOAN_RATE, LOAN_TERM } from '../../../../tables';
import { Colors, fontFamily, MainHorizontal } from '../../../../theme';
import { type LoLoanFilter, originalValues, toggled } from './filter';
import { SelectMulti } from './SelectMulti';

const Title = ({ value }: { value: TextKey }) => <Text value={value} role="heading" style={styles.title} />;

/**
 * The moment that many days ago in milliseconds, a day being 24 × 60 × 60 × 1000: `days(0)` is now
 * and `days(3)` is 72 hours back. It serves only as a placeholder for the date fields, so it never
 * narrows the market.
 */
const days = (ago: number) => Date.now() - ago * 86_400_000;

/** Both stand in one row of a narrow panel. */
const day = { showCalendarIcon: false, containerStyle: { paddingHorizontal: 8 }, valueStyle: { fontSize: 13 } };

/** A press chooses the kind; a long one explains it. */
function TypeTile({
  type,
  isChosen,
  onPress,
}: {
  /**
   * Taken from the API's own list type, so it follows any change made there.
   */
  type: LoanOptions['loanTypes'][number];
  isChosen: boolean;
  onPress: () => void;
}) {
  // The tile shows just an icon, so this alert is where its text can be read on the screen.
  // Nothing waits for the answer, as "ok" is the one button.
  const explain = () =>
    void askAlert({
      title: '',
      des: type.text,
      buttons: [{ text: 'common.button.ok' }],
      cancelable: true,
      status: 'info',
    });
  // The outer view takes a fifth of the row and its padding makes the gaps, so five squares stand
  // side by side. The row's margin of -4 offsets that padding at both ends.
  return (
    <View style={styles.tile}>
      <Pressable
        role="checkbox"
        aria-checked={isChosen}
        aria-label={type.text}
        onPress={onPress}
        onLongPress={explain}
        style={({ pressed }) => [styles.square, isChosen && styles.chosen, pressed && { opacity: 0.7 }]}
      >
        <LoanTypeIcon icon={type.icon} size={28} color={isChosen ? Colors.white : Colors.fuscousGray} />
      </Pressable>
    </View>
  );
}

interface LOManualInvestFilterProps {
  /**
   * The whole filter, not a part of it: its lists are read without a check, so a missing one would
   * throw.
   */
  filter: LoLoanFilter;
  /** Is given what has changed. */
  onChange: (change: Partial<LoLoanFilter>) => void;
}

/** What the market can be narrowed by. */
export function LOManualInvestFilter({ filter, onChange }: LOManualInvestFilterProps) {
  const originators = useOriginators();
  const options = useLoanOptions();
  // Until the options arrive both lists are empty, and the titles stand over empty rows.
  const { loanTypes = [], ratings = [] } = options.data ?? {};
  // A failure counts only where there is no data. When a reload fails, the earlier options stay in
  // use and no retry is shown.
  const hasFailed = (originators.failed && !originators.data) || (options.failed && !options.data);
  // Called as a function and not used as a component: a component declared in here would be a new
  // type at each render, and the field would be mounted again and lose its focus while somebody
  // types. A stored 0 shows as an empty field, but a typed "0" is a non-empty text and stays
  // visible; `queryOf` leaves out both.
  const amount = (name: 'min_available_amount' | 'max_available_amount', label: TextKey) => (
    <View style={styles.half}>
      <NumberField
        label={label}
        placeholder="0.0"
        decimal={2}
        isHideError
        inputContainerStyle={styles.amount}
        inputTextStyle={{ isLabelCentred: true, activeLineWidth: 0 }}
        value={filter[name] || ''}
        onChange={(text: string) => onChange({ [name]: text })}
      />
    </View>
  );

  // The reset hands over all of `originalValues` as one change, so no field keeps its old value. A
  // retry reloads both sources, even if only one failed. Loan types without a text or an icon, and
  // ratings without a text, are not offered. A rating gets its own id as `value` when it is chosen
  // and undefined when it is not. A slider reports both its ends together, so a pair is replaced
  // as a whole.
  return (
    <View style={styles.content}>
      <View style={styles.header}>
        <Text value="lo_manual_invest.filter_title" role="heading" style={styles.heading} />
        <Pressable role="button" onPress={() => onChange(originalValues)} style={styles.reset}>
          <Text value="lo_manual_invest.filter_reset" style={styles.resetText} />
        </Pressable>
      </View>
      {hasFailed && (
        <LoadFailed
          onRetry={() => Promise.all([originators.reload(), options.reload()])}
          containerStyle={{ flexGrow: 0 }}
        />
      )}
      <Title value="lo_manual_invest.filter_originator" />
      <SelectMulti options={originators.data} values={filter.lo_id} onChangeValues={(lo_id) => onChange({ lo_id })} />
      <Title value="lo_manual_invest.filter_available_invest" />
      <View style={styles.row}>
        {amount('min_available_amount', 'lo_manual_invest.filter_from_amount')}
        {amount('max_available_amount', 'lo_manual_invest.filter_to_amount')}
      </View>
      <Title value="lo_manual_invest.filter_issue_date" />
      <DateRange
        from={{
          value: filter.from_date || undefined,
          placeholder: days(3),
          ...day,
          // Changes the first day alone, which the query sends as `min_issued_date`.
          onChangeDate: (from_date) => onChange({ from_date }),
        }}
        to={{
          value: filter.to_date || undefined,
          placeholder: days(0),
          ...day,
          // Changes the last day alone, which the query sends as `max_issued_date`.
          onChangeDate: (to_date) => onChange({ to_date }),
        }}
      />
      <Title value="lo_manual_invest.filter_loan" />
      <View style={styles.tiles}>
        {loanTypes
          .filter(({ text, icon }) => text && icon)
          .map((type) => (
            <TypeTile
              key={type.id}
              type={type}
              isChosen={filter.loan_type.includes(type.id)}
              onPress={() => onChange({ loan_type: toggled(filter.loan_type, type.id) })}
            />
          ))}
      </View>
      <Title value="lo_manual_invest.filter_rating" />
      <View style={styles.tiles}>
        {ratings
          .filter(({ text }) => text)
          .map(({ id, text }) => (
            <RadioButton
              key={id}
              // Several can be chosen.
              role="checkbox"
              id={id}
              value={filter.lo_rating.find((one) => one === id)}
              label={text}
              onPress={() => onChange({ lo_rating: toggled(filter.lo_rating, id) })}
              containerStyle={styles.rating}
            />
          ))}
      </View>
      <Title value="lo_manual_invest.filter_term" />
      <RangeSlider
        min={LOAN_TERM.MIN}
        max={LOAN_TERM.MAX}
        step={0.5}
        label="lo_manual_invest.filter_term"
        values={[filter.min_term, filter.max_term]}
        onChange={([min_term, max_term]) => onChange({ min_term, max_term })}
      />
      <Title value="lo_manual_invest.filter_rate" />
      <RangeSlider
        min={LOAN_RATE.MIN}
        max={LOAN_RATE.MAX}
        step={0.1}
        label="lo_manual_invest.filter_rate"
        values={[filter.min_rate, filter.max_rate]}
        onChange={([min_rate, max_rate]) => onChange({ min_rate, max_rate })}
      />
    </View>
  );
}

/**
 * Two `half` fields of at least 125 and a gap of 10 need 260 in width; in a narrower row the
 * second wraps below and both grow to fill their lines. `chosen` is listed after `square` where it
 * is used, so that its border colour wins.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: MainHorizontal, paddingBottom: 20 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  heading: { fontFamily: fontFamily.primary.bold, fontSize: 22, color: Colors.codGray },
  reset: { minHeight: 44, justifyContent: 'center' },
  resetText: { fontFamily: fontFamily.primary.semiBold, fontSize: 14, color: Colors.mariner },
  title: {
    marginTop: 20,
    marginBottom: 10,
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 14,
    color: Colors.codGray,
  },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  half: { flexGrow: 1, flexBasis: 125 },
  amount: { paddingHorizontal: 12, paddingVertical: 8, borderRadius: 8, borderWidth: 1, borderColor: Colors.gray87 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -4 },
  tile: { width: '20%', padding: 4 },
  square: {
    aspectRatio: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    borderWidth: 1,
    borderColor: Colors.gray87,
  },
  chosen: { backgroundColor: Colors.mariner, borderColor: Colors.mariner },
  rating: { minWidth: '33%', paddingHorizontal: 4 },
});
