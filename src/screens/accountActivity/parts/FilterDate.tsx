import dayjs from 'dayjs';
import { useState } from 'react';
import { DateRange } from '../../../components/fields/dateRange';
import type { Days } from './days';
import { FilterSection } from './FilterSection';

interface FilterDateProps {
  fromDate: Days['from'];
  toDate: Days['to'];
  onChangeFromDate: (day: string) => void;
  onChangeToDate: (day: string) => void;
}

/** From which day to which one, within a year. What stands there in grey is a hint, and no choice. */
export function FilterDate({ fromDate, toDate, onChangeFromDate, onChangeToDate }: FilterDateProps) {
  const [today] = useState(() => dayjs());
  const yearAgo = today.subtract(12, 'month').valueOf();
  return (
    <FilterSection label="account_activity_overview.date">
      <DateRange
        from={{
          value: fromDate,
          placeholder: today.subtract(1, 'month').valueOf(),
          minimumDate: yearAgo,
          maximumDate: toDate ?? today.valueOf(),
          onChangeDate: onChangeFromDate,
        }}
        to={{
          value: toDate,
          placeholder: today.valueOf(),
          minimumDate: fromDate ?? yearAgo,
          maximumDate: today.valueOf(),
          onChangeDate: onChangeToDate,
        }}
      />
    </FilterSection>
  );
}
