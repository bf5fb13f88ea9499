import { useEffect, useMemo } from 'react';
import {
  type Collateral,
  isSettled,
  type ReserveBorrowCoin,
  type TermSetting,
  useAvailableCredit,
  useCollateralBalance,
  useCreditSummary,
  useExchangeTerms,
  useLoanCollaterals,
  useReserveCoins,
} from '../../../api';
import { changeFields, readForm, resetForm } from '../../../store';
import { fromCoins } from './amounts';
import { form } from './form';

const large = ['ETH', 'BTC'];
const byName = ({ Name: one = '' }: Collateral, { Name: other = '' }: Collateral) =>
  one < other ? -1 : Number(one > other);

/** The two largest coins first, then all others by name. */
export const orderByName = (coins: Collateral[]): Collateral[] => [
  ...coins.filter((coin) => large.includes(coin.Symbol)),
  ...coins.filter((coin) => !large.includes(coin.Symbol)).sort(byName),
];

/** The amounts that follow from the coins to buy, with whatever is chosen now. */
export function followCoins(credit: number | undefined) {
  const { exchangeMaxAmount, ...choice } = readForm(form).values;
  if (exchangeMaxAmount) changeFields(form, fromCoins(exchangeMaxAmount, choice, credit));
}

interface Lists {
  bought?: ReserveBorrowCoin[];
  coins: Collateral[];
  terms?: TermSetting[];
}

/** The first coin, collateral and term, without amounts. */
const begin = ({ bought, coins, terms }: Lists) =>
  resetForm(form, {
    exchangeMaxAmount: '',
    collateralAmount: '',
    brenmoorAmount: '',
    isIsolated: false,
    fiatCurrency: bought?.[0],
    collateralType: coins[0],
    termRate: terms?.[0],
  });

/** Chooses what comes first, and follows new prices of what has been chosen. */
function choose(lists: Lists) {
  const { bought = [], coins, terms = [] } = lists;
  const { fiatCurrency, collateralType, termRate } = readForm(form).values;
  if (!fiatCurrency && !collateralType && !termRate) return begin(lists);
  changeFields(form, {
    fiatCurrency: bought.find((one) => one.Symbol === fiatCurrency?.Symbol) ?? bought[0],
    collateralType: coins.find(({ ID }) => ID === collateralType?.ID) ?? coins[0],
    termRate: terms.find((one) => one.terms === termRate?.terms) ?? terms[0],
  });
}

/** What a coin can be bought with on credit. */
export function useCredit() {
  const collaterals = useLoanCollaterals('?excludeTypes=4');
  const reserve = useReserveCoins();
  const settings = useExchangeTerms();
  const credit = useAvailableCredit();
  const balances = useCollateralBalance();
  const summary = useCreditSummary();

  const coins = useMemo(() => orderByName(collaterals.data ?? []), [collaterals.data]);
  const { data: bought } = reserve;
  const { data: terms } = settings;
  const isReady = [collaterals, reserve, settings, credit, balances, summary].every(isSettled);

  useEffect(() => {
    if (!isReady) return;
    choose({ bought, coins, terms });
    followCoins(credit.data);
  }, [isReady, bought, coins, terms, credit.data]);

  return {
    collaterals,
    reserve,
    settings,
    credit,
    balances,
    summary,
    coins,
    isReady,
    begin: () => begin({ bought, coins, terms }),
    /** The lists of an earlier visit are no offer. */
    isFresh: ![collaterals, reserve, settings, credit].some(({ loading }) => loading),
  };
}
