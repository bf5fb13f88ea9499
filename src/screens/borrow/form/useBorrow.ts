import BigNumber from 'bignumber.js';
import { useEffect, useEffectEvent, useMemo } from 'react';
import {
  type Collateral,
  type CollateralBalanceItem,
  isSettled,
  type ReserveBorrowCoin,
  type TermDepositReserve,
  useAvailableCredit,
  useBorrowTerms,
  useCollateralBalance,
  useFirstBorrow,
  useLoanCollaterals,
  usePatience,
  usePromotionList,
  useReserveCoins,
} from '../../../api';
import { device } from '../../../platform/device';
import { changeFields, readForm, resetForm } from '../../../store';
import { DEFAULT_RESERVE_COINS } from '../../../tables';
import { Utils } from '../../../utils';
import { form } from './form';

export type CollateralCoin = Collateral & { Balance: number; UsdBalance: number };

/** What the customer holds comes first, by its worth; then all other coins by their names. */
export function orderCollaterals(coins: Collateral[], balances: CollateralBalanceItem[]): CollateralCoin[] {
  const joined = coins.map((coin) => {
    const held = balances.find(({ ID }) => ID === coin.ID);
    const Balance = held ? (held.Balance ?? Number.NaN) : 0;
    const worth = new BigNumber(Balance).div(1e8).times(held?.ExchangeRate || 1);
    return { ...coin, Balance, UsdBalance: worth.toNumber() };
  });
  return [
    ...joined.filter(({ Balance }) => Balance > 0).sort((one, other) => other.UsdBalance - one.UsdBalance),
    ...joined.filter(({ Balance }) => !(Balance > 0)).sort(Utils.bySymbol),
  ];
}

const stablecoins = ['USDT', 'USDC'];

/** Dollars first, then what is worth one, then everything else by its name. */
export const orderCurrencies = (coins: ReserveBorrowCoin[]): ReserveBorrowCoin[] => [
  ...DEFAULT_RESERVE_COINS,
  ...coins.filter((coin) => stablecoins.includes(coin.Symbol)),
  ...coins.filter((coin) => !stablecoins.includes(coin.Symbol)).sort(Utils.bySymbol),
];

/** Apple's shop allows no loans of a month. */
const hidesMonth = device.os === 'ios';

/** Chooses what comes first, and follows new prices and balances of what has been chosen. */
function choose(coins: CollateralCoin[], currencies: ReserveBorrowCoin[], terms: TermDepositReserve[]) {
  const { collateralType, receivedCurrency, termRate } = readForm(form).values;
  const next = {
    collateralType: coins.find(({ ID }) => ID === collateralType?.ID) ?? coins[0],
    receivedCurrency: currencies.find((one) => one.Symbol === receivedCurrency?.Symbol) ?? currencies[0],
    termRate: terms.find((one) => one.terms === termRate?.terms) ?? terms[0],
  };
  if (receivedCurrency) changeFields(form, next);
  else resetForm(form, { amount: '', collateralAmount: '', receivedAmount: '', ...next });
}

/** What a loan can be made of. `onChange` hears when any of it has become another, with the cents of the credit line. */
export function useBorrow(onChange: (credit: number | undefined) => void) {
  const credit = useAvailableCredit();
  const collaterals = useLoanCollaterals('?excludes=QOX');
  const balances = useCollateralBalance();
  const reserve = useReserveCoins();
  const reserves = useBorrowTerms();
  const promotions = usePromotionList();
  const reward = useFirstBorrow();
  const isPatient = usePatience();

  const coins = useMemo(
    () => orderCollaterals(collaterals.data ?? [], balances.data ?? []),
    [collaterals.data, balances.data],
  );
  const currencies = useMemo(() => orderCurrencies(reserve.data ?? []), [reserve.data]);
  const terms = useMemo(() => (reserves.data ?? []).filter((term) => !hidesMonth || term.terms !== 1), [reserves.data]);
  const isReady = [credit, collaterals, balances, reserve, reserves].every(isSettled);
  const tell = useEffectEvent(onChange);
  useEffect(() => {
    if (!isReady) return;
    choose(coins, currencies, terms);
    tell(credit.data);
  }, [isReady, coins, currencies, terms, credit.data]);

  /** The list is everybody's: only a loan's promotion names its terms. */
  const offers = (promotions.data ?? []).filter(({ Terms }) => typeof Terms === 'string');
  return {
    credit,
    collaterals,
    balances,
    reserve,
    reserves,
    coins,
    currencies,
    terms,
    promotions: offers.filter(({ term }) => !hidesMonth || term !== 1),
    reward: reward.data ?? undefined,
    isReady: isReady && (!isPatient || (isSettled(promotions) && isSettled(reward))),
    /** The lists of an earlier visit are no offer. */
    isFresh: ![credit, collaterals, reserve, reserves].some(({ loading }) => loading),
  };
}
