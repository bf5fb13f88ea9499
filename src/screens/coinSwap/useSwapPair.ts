import { useState } from 'react';
import { useCollateralBalance, useSwapCoins } from '../../api';
import {
  firstPair,
  handleChangeCollateralType,
  renew,
  type Side,
  type SwapCoin,
  type SwapPair,
  sortedData,
} from './coins';

/** The coins with what the customer holds of them, and the two that are chosen. */
export function useSwapPair() {
  const coins = useSwapCoins();
  const balances = useCollateralBalance();
  const [chosen, choose] = useState<SwapPair>();
  /** The form was turned round: from then on a coin can't be chosen against itself. */
  const [isTurned, setTurned] = useState(false);
  const all = coins.data && balances.data ? sortedData(coins.data, balances.data) : undefined;
  // Another coin may be the first one after a swap: the form stays with its own.
  if (all?.length && !chosen) choose(firstPair(all));
  const pair = all && chosen ? renew(all, chosen) : {};
  return {
    coins: all,
    receivable: isTurned ? all?.filter(({ ID }) => ID !== pair.pay?.ID) : all,
    pair,
    failed: !all && (coins.failed || balances.failed),
    reload: () => Promise.all([coins.reload(), balances.reload()]),
    pick: (side: Side, coin: SwapCoin) => choose(handleChangeCollateralType(all ?? [], pair, side, coin)),
    turn: () => {
      setTurned(true);
      choose({ pay: pair.receive, receive: pair.pay });
    },
  };
}
