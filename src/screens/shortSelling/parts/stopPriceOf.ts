import { type ShortSellingPair, Utils } from '../../../utils';

/**
 * The stop loss to begin with. Interest has lowered what the collateral can bear since it was set: above that the
 * position is closed all the same.
 */
export function stopPriceOf(
  { StopPrice }: { StopPrice?: number },
  position?: ShortSellingPair,
  collateralPrice?: number,
  borrowPrice?: number,
): number | undefined {
  if (!StopPrice || !position || !collateralPrice || !borrowPrice) return undefined;
  const highest = Utils.calculateMaxStopPrice(position, collateralPrice, borrowPrice);
  return highest > 0 ? Math.min(StopPrice, highest) : StopPrice;
}
