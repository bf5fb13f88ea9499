import { useRef, useState } from 'react';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import type { TextKey } from '../../../i18n';
import { Validators } from '../../../utils';
import { ActivityFilterSheet } from '../parts/ActivityFilterSheet';
import { type Days, pairsOf } from '../parts/days';
import { FilterDate } from '../parts/FilterDate';
import type { ActivityFilterProps } from '../parts/types';
import { FilterEmail } from './FilterEmail';

/** Looks for transfers by their days and by the other person. */
export function AccountActivityTransferFilter({ activeRoute, onFilter }: ActivityFilterProps) {
  const sheet = useRef<BottomSheetModalHandle>(null);
  const [days, setDays] = useState<Days>({});
  const [email, setEmail] = useState('');
  const [error, setError] = useState<TextKey>();

  const apply = () => {
    const wanted = email.trim();
    const isWrong = wanted !== '' && Validators.checkEmail(wanted) !== undefined;
    setError(isWrong ? 'validator.email' : undefined);
    if (isWrong) return;
    const name = activeRoute.key === 'receive' ? 'from_email' : 'to_email';
    onFilter({ ...pairsOf(days), [name]: wanted || undefined });
    sheet.current?.close();
  };
  const clear = () => {
    setDays({});
    setEmail('');
    setError(undefined);
    onFilter({});
  };

  return (
    <ActivityFilterSheet ref={sheet} onFilter={apply} onClear={clear}>
      <FilterDate
        fromDate={days.from}
        toDate={days.to}
        onChangeFromDate={(from) => setDays({ ...days, from })}
        onChangeToDate={(to) => setDays({ ...days, to })}
      />
      <FilterEmail value={email} onChange={setEmail} error={error} />
    </ActivityFilterSheet>
  );
}
