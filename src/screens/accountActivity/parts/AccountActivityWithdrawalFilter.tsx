/*
 * Keeps the chosen status, days and coin for the active filter and translates them into the
 * parameters its list understands. Choices gather in local state and reach the list only on
 * applying or clearing. When another filter becomes active they start over, since each filter
 * names its parameters differently and only one of them knows coins.
 */
import { useRef, useState } from 'react';
import { type CoinInfo, useCoinInfos } from '../../../api';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { ActivityFilterSheet } from './ActivityFilterSheet';
import { type Days, pairsOf } from './days';
import { FilterCoins } from './FilterCoins';
import { FilterDate } from './FilterDate';
import { FilterStatus, type StatusOption } from './FilterStatus';
import type { ActivityFilterProps } from './types';

/**
 * Its value joins those of the two other options, so it asks for both states outright instead of
 * leaving the status out.
 */
const all: StatusOption = { key: 'All', title: 'account_activity.all', value: '0,1' };
const options: StatusOption[] = [
  all,
  { key: 'Processing', title: 'account_activity.processing', value: '0' },
  { key: 'Completed', title: 'account_activity.completed', value: '1' },
];

interface Choices {
  status: StatusOption;
  days: Days;
  coin?: CoinInfo;
}
/**
 * Serves as the first state and as the one to go back to. It is shared, so changes have to build
 * new objects and never write into it.
 */
const nothing: Choices = { status: all, days: {} };

/** What a list is asked for. An empty coin stands for all of them. */
export function pairsFor(filter: string, { status, days, coin }: Choices): Record<string, unknown> {
  // The same status goes by another name here: "Processing" sends is_done "0" for fiat, but status
  // "0" for collateral. A coin is not sent for fiat.
  if (filter === 'fiat') return { ...pairsOf(days), is_done: status.value };
  if (filter === 'collateral') return { ...pairsOf(days), symbol: coin?.Symbol ?? '', status: status.value };
  // Any other filter is asked for without parameters, whatever has been chosen.
  return {};
}

/** Looks for deposits and withdrawals by how far they have come, by their days and by their coin. */
export function AccountActivityWithdrawalFilter({ activeRoute, onFilter }: ActivityFilterProps) {
  const { key } = activeRoute;
  const sheet = useRef<BottomSheetModalHandle>(null);
  const coins = useCoinInfos();
  const [choices, setChoices] = useState(nothing);
  // Remembers which filter the choices belong to, so that a change of key can be noticed while
  // rendering.
  const [chosenFor, setChosenFor] = useState(key);
  // Setting state during rendering makes React start over at once, before the old choices appear
  // under the new filter. The condition ends the loop, since the key matches on the next pass. The
  // list is not asked again here.
  if (chosenFor !== key) {
    setChosenFor(key);
    setChoices(nothing);
  }
  const { status, days, coin } = choices;
  // Merges one change into the rest, so each section needs to know only its own part.
  const choose = (some: Partial<Choices>) => setChoices({ ...choices, ...some });

  return (
    <ActivityFilterSheet
      ref={sheet}
      onFilter={() => {
        onFilter(pairsFor(key, choices));
        sheet.current?.close();
      }}
      onClear={() => {
        setChoices(nothing);
        // The pairs are built from the empty choices, not from the state, which still holds the
        // old ones until the next render. For fiat that sends is_done "0,1".
        onFilter(pairsFor(key, nothing));
      }}
    >
      <FilterStatus options={options} activeItem={status} onChange={(next) => choose({ status: next })} />
      <FilterDate
        fromDate={days.from}
        toDate={days.to}
        onChangeFromDate={(from) => choose({ days: { ...days, from } })}
        onChangeToDate={(to) => choose({ days: { ...days, to } })}
      />
      {key === 'collateral' && (
        <FilterCoins coins={coins.data ?? []} activeCoin={coin} onSelect={(next) => choose({ coin: next })} />
      )}
    </ActivityFilterSheet>
  );
}
