import { useShortOrder } from '../../../api';
import { isTrialOf, usePairPrices } from '../../../features';
import type { CollateralPairOrder } from '../../../tables';
import { ShortSellingCalc, type ShortSellingPair } from '../../../utils';

/** What the forms about a simple order are opened with. */
export interface OrderParams {
  item: CollateralPairOrder;
  isTrial?: unknown;
}

/** An order has the rules of its pair, and the profit that it would bring now. */
function positionOf(order: CollateralPairOrder, price: number): ShortSellingPair & CollateralPairOrder {
  const { LtvRate, SafePriceRate, BorrowFeeRate, LiqRate } = order.CollateralPair;
  const PNLAmount = ShortSellingCalc.getCurrentPNL(order, price) * 1e8;
  return { ...order, LtvRate, SafePriceRate, BorrowFeeRate, LiqRate, PNLAmount };
}

/** The simple order that a form is about, read anew with its prices. If that fails, it is what the form was opened with. */
export function useOpenOrder({ item, isTrial: mode }: OrderParams) {
  const isTrial = isTrialOf(mode);
  const loaded = useShortOrder(item.ID, isTrial);
  const order = loaded.data ?? item;
  const prices = usePairPrices(order);
  const { collateralPrice, borrowPrice } = prices;
  const isAsked = loaded.data !== undefined || loaded.failed;
  const known =
    isAsked && collateralPrice && borrowPrice
      ? { collateralPrice, borrowPrice, position: positionOf(order, borrowPrice / collateralPrice) }
      : undefined;
  return {
    isTrial,
    order,
    known,
    loading: loaded.loading || prices.loading,
    reload: () => Promise.all([loaded.reload(), prices.reload()]),
  };
}
