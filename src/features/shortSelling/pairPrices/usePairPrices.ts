import { CollateralService, coinPricesUrl, useChanges, useLoad } from '../../../api';

/** Dollars per coin. Without a price nothing can be worked out, nor ordered. */
export interface KnownPrices {
  collateralPrice?: number;
  borrowPrice?: number;
}

interface PricedCoin {
  Symbol: string;
  /** Dollars. */
  Value?: unknown;
}

const positive = (price: unknown): number | undefined =>
  Number.isFinite(Number(price)) && Number(price) > 0 ? Number(price) : undefined;

/**
 * The prices of a pair's two coins: those that came with the pair at once, then the latest ones. They always belong to
 * the pair that is asked for, and a price that can't be had anew stays.
 */
export function usePairPrices(pair: { Collateral: PricedCoin; BorrowCollateral: PricedCoin } | undefined) {
  const coins = pair && [pair.Collateral, pair.BorrowCollateral];
  const symbols = coins?.map((coin) => coin.Symbol) ?? [];
  const latest = useLoad(symbols.join(), async () => {
    if (!coins) return {};
    const prices = await CollateralService.getCollateralPrice(symbols);
    if (!prices) throw { url: coinPricesUrl };
    return prices;
  });
  // After an order, the market has moved on.
  useChanges(coins && coinPricesUrl, latest.reload);

  const [collateralPrice, borrowPrice] = (coins ?? []).map(
    (coin) => positive(latest.data?.[coin.Symbol]) ?? positive(coin.Value),
  );
  const prices: KnownPrices = { collateralPrice, borrowPrice };
  return { ...prices, loading: Boolean(coins) && latest.loading, reload: latest.reload };
}
