import { useRef } from 'react';
import { useReserveTypeGroups } from '../../../api';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { ActivityFilterSheet } from '../parts/ActivityFilterSheet';
import { type Days, pairsOf } from '../parts/days';
import { FilterDate } from '../parts/FilterDate';
import { type FilterOption, FilterOptions } from '../parts/FilterOptions';

type Value = FilterOption['value'];

/** What has been chosen so far. */
export interface OverviewChoices {
  days: Days;
  /** Kinds of movements. */
  kinds: Value[];
}
export const noChoices: OverviewChoices = { days: {}, kinds: [] };

interface AccountActivityOverviewFilterProps {
  choices: OverviewChoices;
  onChange: (choices: OverviewChoices) => void;
  /** Is given what to ask the list for; nothing once the filter is cleared. */
  onFilter: (pairs: Record<string, unknown>) => void;
  disabled: boolean;
}

/** The chosen ones keep the order in which they were chosen. */
const toggle = (chosen: Value[], value: Value): Value[] =>
  chosen.includes(value) ? chosen.filter((one) => one !== value) : [...chosen, value];

/** Looks for movements by their days and by their kinds. */
export function AccountActivityOverviewFilter(props: AccountActivityOverviewFilterProps) {
  const { choices, onChange, onFilter, disabled } = props;
  const { days, kinds } = choices;
  const sheet = useRef<BottomSheetModalHandle>(null);
  const groups = useReserveTypeGroups();
  return (
    <ActivityFilterSheet
      ref={sheet}
      disabled={disabled}
      onFilter={() => {
        onFilter({ ...pairsOf(days), reserve_groups: kinds.join() });
        sheet.current?.close();
      }}
      onClear={() => {
        onChange(noChoices);
        onFilter({});
      }}
    >
      <FilterDate
        fromDate={days.from}
        toDate={days.to}
        onChangeFromDate={(from) => onChange({ ...choices, days: { ...days, from } })}
        onChangeToDate={(to) => onChange({ ...choices, days: { ...days, to } })}
      />
      <FilterOptions
        options={(groups.data ?? []).map(({ Name, Value }) => ({ label: Name, value: Value }))}
        activeItems={kinds}
        onChange={(value) => onChange({ ...choices, kinds: toggle(kinds, value) })}
      />
    </ActivityFilterSheet>
  );
}
