import { useState } from 'react';
import type { CryptoFutureSetting } from '../../../api';
import { CommonReducerEnums, store, updateReduxAction, useCached } from '../../../store';
import { ORDER_TYPES, type OrderType } from '../../../tables';
import { coinOf, stakeOf } from './stake';

/** Coin, direction and stake of the next position. Another coin, or the other kind of money, starts with the usual stake. */
export function useChoice(coins: CryptoFutureSetting[] | undefined, asked: string | undefined, trial: boolean) {
  const stored = useCached(CommonReducerEnums.cryptoFutureCoinSelected);
  const [picked, setPicked] = useState<CryptoFutureSetting['id']>();
  const [type, setType] = useState<OrderType>(ORDER_TYPES[0]);
  const [staked, setStaked] = useState<{ of: string; stake: number }>();
  const coin = coins && coinOf(coins, { picked, asked, stored });
  const subject = `${coin?.id} ${trial}`;
  return {
    coin,
    type,
    setType,
    stake: coin && stakeOf(coin, staked?.of === subject ? staked.stake : undefined),
    setStake: (stake: number) => setStaked({ of: subject, stake }),
    pick: (next: CryptoFutureSetting) => {
      setPicked(next.id);
      store.dispatch(updateReduxAction(CommonReducerEnums.cryptoFutureCoinSelected, next));
    },
  };
}
