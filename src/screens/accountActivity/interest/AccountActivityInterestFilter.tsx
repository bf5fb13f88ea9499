/*
 * Holds the chosen days and coin in its own state and hands them to the list only when they are
 * applied or cleared. Until then a choice changes nothing but what the sheet shows.
 */
import { useRef, useState } from 'react';
import { type CoinInfo, useFlexCoins } from '../../../api';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { ActivityFilterSheet } from '../parts/ActivityFilterSheet';
import { type Days, pairsOf } from '../parts/days';
import { FilterCoins } from '../parts/FilterCoins';
import { FilterDate } from '../parts/FilterDate';
import type { ActivityFilterProps } from '../parts/types';

/** Looks for interest by its days and by its coin. */
export function AccountActivityInterestFilter({ activeRoute, onFilter }: ActivityFilterProps) {
  const sheet = useRef<BottomSheetModalHandle>(null);
  const coins = useFlexCoins();
  const [days, setDays] = useState<Days>({});
  const [coin, setCoin] = useState<CoinInfo>();
  return (
    <ActivityFilterSheet
      ref={sheet}
      onFilter={() => {
        // Without a chosen coin the symbol is undefined, not an empty text.
        onFilter({ ...pairsOf(days), symbol: coin?.Symbol });
        // The sheet does not close by itself after applying, as it does after clearing.
        sheet.current?.close();
      }}
      onClear={() => {
        // Both choices are emptied along with the request; otherwise the sheet would still show a
        // filter that the list no longer has.
        setDays({});
        setCoin(undefined);
        onFilter({});
      }}
    >
      <FilterDate
        fromDate={days.from}
        toDate={days.to}
        onChangeFromDate={(from) => setDays({ ...days, from })}
        onChangeToDate={(to) => setDays({ ...days, to })}
      />
      {activeRoute.key === 'crypto' && <FilterCoins coins={coins.data ?? []} activeCoin={coin} onSelect={setCoin} />}
    </ActivityFilterSheet>
  );
}
