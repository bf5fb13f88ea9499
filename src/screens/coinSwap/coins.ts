import type { CoinID, SwapCollateral } from '../../api';

/** A coin to choose, with the customer's balance in units of 10^-8. */
export interface SwapCoin extends SwapCollateral {
  Balance: number;
}

export interface SwapPair {
  pay?: SwapCoin;
  receive?: SwapCoin;
}
export type Side = keyof SwapPair;

const byName = (one: SwapCoin, other: SwapCoin) =>
  one.Symbol === other.Symbol ? 0 : one.Symbol < other.Symbol ? -1 : 1;

/** What the customer holds goes first, the largest amount on top; then all others by name. */
export function sortedData(
  coins: readonly SwapCollateral[],
  balances: readonly { ID: CoinID; Balance?: number | string | null }[],
): SwapCoin[] {
  const held = new Map(balances.map(({ ID, Balance }) => [ID, Number(Balance ?? Number.NaN)]));
  const all = coins.map((coin) => ({ ...coin, Balance: Math.max(held.get(coin.ID) ?? 0, 0) }));
  return [
    ...all.filter(({ Balance }) => Balance > 0).sort((a, b) => b.Balance - a.Balance || byName(b, a)),
    ...all.filter(({ Balance }) => !(Balance > 0)).sort(byName),
  ];
}

const named = (coins: readonly SwapCoin[], symbol: string) => coins.find((coin) => coin.Symbol === symbol);

/** The coin that goes with nearly every other. */
const partnerOf = (coins: readonly SwapCoin[], coin: SwapCoin) => named(coins, coin.Symbol === 'BTC' ? 'ETH' : 'BTC');

/** What the form begins with. */
export function firstPair(coins: readonly SwapCoin[]): SwapPair {
  const [pay] = coins;
  if (!pay) return {};
  const stable = named(coins, 'USDT') ?? coins.find(({ IsStablecoin }) => IsStablecoin);
  return { pay, receive: (!pay.IsStablecoin && stable) || partnerOf(coins, pay) };
}

/** A coin was picked on one side: the other side gives way where the two can't be swapped. */
export function handleChangeCollateralType(
  coins: readonly SwapCoin[],
  pair: SwapPair,
  side: Side,
  coin: SwapCoin,
): SwapPair {
  const otherSide = side === 'pay' ? 'receive' : 'pay';
  const other = pair[otherSide];
  const collides = other && (other.ID === coin.ID || (other.IsStablecoin && coin.IsStablecoin));
  return { ...pair, [side]: coin, ...(collides && { [otherSide]: partnerOf(coins, coin) }) };
}

/** The same two coins, with the balances of a newer list. */
export const renew = (coins: readonly SwapCoin[], { pay, receive }: SwapPair): SwapPair => ({
  pay: coins.find(({ ID }) => ID === pay?.ID),
  receive: coins.find(({ ID }) => ID === receive?.ID),
});
