/*
 * Shows a button that opens a sheet with one field for each filter given. The fields write into
 * one record of values, which belongs to this component and not to the sheet, so it outlasts
 * closing. The caller hears of it just when "Apply" is pressed; clearing empties the record but
 * tells nobody until then.
 */
import ListFilter from 'lucide-react-native/icons/list-filter';
import { type ComponentType, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { t } from '../../../i18n';
import { Colors, MainHorizontal, MainVertical } from '../../../theme';
import { FilledButton } from '../../buttons/filledButton';
import { Text } from '../../display/text';
import { DateRange } from '../../fields/dateRange';
import { HeaderModalTitle } from '../../pages/headerModalTitle';
import { Picker } from '../../pickers/picker';
import { BottomSheetModal, type BottomSheetModalHandle } from '../../sheets/bottomSheetModal';
import { dayAfter, type FilterValues, keysOfRange } from './values';

// biome-ignore lint/suspicious/noExplicitAny: each filter knows its own options
type AnyOption = any;

/** One field of the sheet. */
export interface HistoryFilterSpec {
  /**
   * The two literals are the types that get a field; with another string the caption stands alone.
   * The odd `string & {}` keeps the literals from being swallowed by `string`, so editors still
   * suggest them.
   */
  type: 'date' | 'dropdown' | (string & {});
  /** Where the value is kept; a range of dates has two names: "from_date|to_date". */
  key: string;
  /** A text key, or the text itself; no two fields share it. */
  label: string;
  /**
   * These and the fields below matter to a "dropdown" alone and go to the picker as they are.
   */
  options?: readonly AnyOption[];
  getValueOptions?: (option: AnyOption) => string;
  getLabelOptions?: (option: AnyOption) => string;
  ItemSelect?: ComponentType<{ item: AnyOption }>;
  ItemLabel?: ComponentType<{ item: AnyOption; label?: string }>;
}

interface HistoryFiltersProps {
  /** A text key, or the text itself. */
  title?: string;
  /**
   * With none, the sheet has just its two buttons, and "Apply" hands over an empty record.
   */
  filters?: readonly HistoryFilterSpec[];
  /** Is given what has been chosen, once for each "Apply". */
  onFilter?: (values: FilterValues) => void;
}

/** A button that opens the filters of a history. The choices stay until they are cleared. */
export function HistoryFilters({ title, filters = [], onFilter }: HistoryFiltersProps) {
  const sheet = useRef<BottomSheetModalHandle>(null);
  // A field that was never touched has no key here, so the caller must expect missing entries.
  const [values, setValues] = useState<FilterValues>({});
  // Makes the setter for one key: `set('from_date')('2027-01-05')` adds that entry and keeps the
  // rest. It builds on the latest record, not on the one of this render, so two changes in quick
  // succession don't undo each other. The record is replaced and never altered, so one already
  // handed to the caller stays as it was.
  const set = (key: string) => (value: unknown) => setValues((before) => ({ ...before, [key]: value }));
  const apply = () => {
    // Closing is asked for first, so the sheet goes even if the caller's work takes long or fails.
    sheet.current?.close();
    onFilter?.(values);
  };
  // The label serves as React's key and as the picker's name, hence the rule that it is unique.
  // The filter's own key decides where the value goes: two fields with the same key would show and
  // change the same value.
  return (
    <>
      <Pressable
        role="button"
        aria-label={t('common.filter')}
        onPress={() => sheet.current?.open()}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      >
        <ListFilter size={22} strokeWidth={1.75} color={Colors.gray} />
      </Pressable>
      <BottomSheetModal
        ref={sheet}
        isHeader
        label={title}
        titleHeader={
          <HeaderModalTitle badgeTitle="common.filter" theme="light" title={title} containerStyle={styles.header} />
        }
      >
        <View style={styles.fields}>
          {filters.map((filter) => (
            <View key={filter.label} style={styles.field}>
              <Text value={filter.label} style={styles.caption} />
              {filter.type === 'date' && <Days names={keysOfRange(filter.key)} values={values} set={set} />}
              {filter.type === 'dropdown' && (
                <Picker
                  isSearch
                  name={filter.label}
                  placeholder="common.select"
                  options={filter.options}
                  value={values[filter.key] as AnyOption}
                  getValueOption={filter.getValueOptions}
                  getLabelOption={filter.getLabelOptions}
                  selectItemComponent={filter.ItemSelect}
                  labelComponent={filter.ItemLabel}
                  onChange={set(filter.key)}
                />
              )}
            </View>
          ))}
        </View>
        <View style={styles.buttons}>
          <FilledButton title="kit.clear_all" btnType="secondary" onPress={() => setValues({})} style={styles.half} />
          <FilledButton title="kit.apply" onPress={apply} style={styles.half} />
        </View>
      </BottomSheetModal>
    </>
  );
}

interface DaysProps {
  /**
   * A key such as "from_date|to_date" gives these two names. One without a bar gives the same name
   * twice, and both ends then share a value.
   */
  names: readonly [from: string, to: string];
  values: FilterValues;
  set: (key: string) => (value: unknown) => void;
}

/**
 * In milliseconds: 604,800,000. It sets just the placeholder of the first day; no range applies
 * until one is chosen.
 */
const week = 7 * 86_400_000;

function Days({ names: [fromKey, toKey], values, set }: DaysProps) {
  // The record holds unknown values, so the cast is a promise: under these keys stands a
  // "YYYY-MM-DD" or nothing. `dayAfter` throws on a text that isn't a date.
  const [from, to] = [values[fromKey], values[toKey]] as (string | undefined)[];
  // Read once, so that placeholders and limits don't shift from render to render.
  const [now] = useState(() => Date.now());
  return (
    <DateRange
      from={{
        value: from,
        placeholder: now - week,
        maximumDate: to ? dayAfter(to) : now,
        onChangeDate: set(fromKey),
      }}
      to={{
        value: to,
        placeholder: now,
        minimumDate: from ? dayAfter(from) : undefined,
        maximumDate: now,
        onChangeDate: set(toKey),
      }}
    />
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  header: { marginHorizontal: 0, marginBottom: 10 },
  fields: { paddingHorizontal: MainHorizontal, paddingTop: MainVertical },
  field: { paddingVertical: 10 },
  caption: { fontSize: 10, letterSpacing: 2, textTransform: 'uppercase', color: Colors.fuscousGray, marginBottom: 10 },
  buttons: { flexDirection: 'row', columnGap: 10, marginTop: MainVertical, paddingHorizontal: MainHorizontal },
  half: { flex: 1 },
});
