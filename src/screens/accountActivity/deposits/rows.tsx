/*
 * Draws the rows of the deposit lists: exchange orders, collateral deposits, and open orders of
 * either kind. Each row passes its raw item through a reader and formats amounts with the helpers
 * that the detail view uses too, so both show the same figures. Only the open row keeps state:
 * while its status counts as moving, a timer reads the deposit again and the answer replaces the
 * listed status.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityServices, readCollateralRecord, readExchangeOrder } from '../../../api';
import { COLOR_TYPE, getCollateralDepositStatus, getExchangeStatus, type ShownStatus } from '../../../tables';
import { CoinCard } from '../parts/CoinCard';
import { Cell, RowCard } from '../parts/RowCard';
import type { ActivityRowProps } from '../parts/types';
import { getCollateralItem, paidIn, shortCoins } from './detail';

export function AccountActivityDepositOrder({ item, onPress }: ActivityRowProps) {
  const order = readExchangeOrder(item);
  return (
    <RowCard
      onPress={onPress}
      right={
        <Cell
          isAmount
          header="account_activity_detail.deposit.received_amount"
          value={paidIn(order, order.received_amount)}
          status={getExchangeStatus(order)}
        />
      }
    >
      <Cell isAmount header="common.amount" value={paidIn(order, order.fiat_amount)} date={order.locale_date} />
    </RowCard>
  );
}

export function AccountActivityDepositCollateral({ item, onPress }: ActivityRowProps) {
  const record = readCollateralRecord(item);
  return (
    <CoinCard
      coin={record}
      amount={shortCoins(record.CollateralAmount)}
      status={getCollateralDepositStatus(record.Type, record.Status)}
      onPress={onPress}
    />
  );
}

/**
 * In milliseconds: 120,000 is two minutes between two looks.
 */
const pause = 120_000;
/**
 * Progress is judged by colour, which order and collateral statuses have in common. Giving a
 * status another colour in the tables therefore also changes whether its row keeps looking.
 */
const isMoving = ({ color }: ShownStatus) => color === COLOR_TYPE.IN_PROGRESS || color === COLOR_TYPE.PROCESSING;

/** An order that is still open looks now and then whether it has moved on. */
export function DepositOpenOrder({ item, onPress }: ActivityRowProps) {
  const order = readExchangeOrder(item);
  const { id, type, status: listed } = order;
  // A status that was read later is stored with the list status it was read under. Read while the
  // list said `pending`, it holds as long as the list says `pending`; once the list says `picked`,
  // the pair no longer matches and the list wins.
  const [found, setFound] = useState<{ listed: unknown; status: ShownStatus }>();
  // What a newer list says holds again.
  const status = found?.listed === listed ? found.status : getExchangeStatus(order);

  // As an effect event it sees the latest `id`, `type` and `listed` without being a dependency, so
  // the timer need not restart when they change.
  const look = useEffectEvent(async () => {
    const read = async () => {
      if (type !== 'collateral') return getExchangeStatus(await ActivityServices.getOrder(id));
      const deposit = await getCollateralItem(id);
      return getCollateralDepositStatus(deposit.type, deposit.status);
    };
    // A failed read becomes undefined and leaves the shown status alone; the timer tries again
    // after the next pause.
    const now = await read().catch(() => undefined);
    if (now) setFound({ listed, status: now });
  });
  const isWaiting = isMoving(status);
  // The first look comes a full pause after mounting. When a status stops counting as moving, the
  // cleanup clears the timer and no new one starts; unmounting clears it as well.
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setInterval(() => void look(), pause);
    return () => clearInterval(timer);
  }, [isWaiting]);

  return (
    <RowCard
      onPress={onPress}
      right={<Cell header="account_activity_detail.deposit.ref_no" value={order.ref_number} status={status} />}
    >
      <Cell isAmount header="common.amount" value={paidIn(order, order.fiat_amount)} date={order.locale_date} />
    </RowCard>
  );
}
