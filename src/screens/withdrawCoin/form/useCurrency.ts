import { useState } from 'react';
import {
  centsToUnits,
  type Loaded,
  useAvailableWithdraw,
  useChanges,
  useCollateralBalance,
  useLoad,
  WithdrawCoinServices,
  type WithdrawCryptoParams,
  type WithdrawCurrency,
  type WithdrawNetwork,
} from '../../../api';
import { isStablecoin } from '../currency';

async function loadNetworks(currency: WithdrawCurrency): Promise<WithdrawNetwork[]> {
  if (!isStablecoin(currency)) {
    return currency.BinanceEnabled
      ? WithdrawCoinServices.getNetworks(currency.Symbol)
      : [await WithdrawCoinServices.getOnlyNetwork(currency.ID)];
  }
  const coins = await WithdrawCoinServices.getStablecoins();
  return coins.find(({ Symbol: symbol }) => symbol === currency.Symbol)?.Networks ?? [];
}

/** What leaves, with the latest balance and the ways out. */
export function useCurrency({ crypto }: WithdrawCryptoParams) {
  const [chosen, choose] = useState(crypto);
  const { data: balances } = useCollateralBalance();
  const dollars = useAvailableWithdraw({ PlaidID: 0, IsWithdrawFiat: false }, isStablecoin(chosen));
  const held = isStablecoin(chosen) ? undefined : balances?.find(({ ID }) => ID === chosen.ID);
  // Money can have come since the list was left.
  const latest = held ? (held.Balance ?? Number.NaN) : dollars.data && centsToUnits(dollars.data);
  const currency: WithdrawCurrency = latest === undefined ? chosen : { ...chosen, Balance: latest };

  const loaded: Loaded<WithdrawNetwork[]> = useLoad(`networks ${chosen.Symbol}`, () => loadNetworks(chosen));
  // A network may have closed, or want more, which a refused order is the first to tell.
  useChanges('api/collateral-loan/', loaded.reload);
  // They came with the coin, unless something was wrong.
  const own = isStablecoin(chosen) && chosen.Networks.length > 0 ? chosen.Networks : undefined;
  const networks = loaded.data ?? own;
  return {
    currency,
    choose,
    networks: networks ?? [],
    isSettled: networks !== undefined || loaded.failed,
    reload: loaded.reload,
  };
}
