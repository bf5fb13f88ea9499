import type { CollateralFlex } from '../../api';
import { BONUS_COIN } from '../../components/lists/cryptoItem';
import type { Amount } from '../../utils';

/** "BTC (3.05% APY)". Interest in the bonus coin is simple. */
export function flexName({ PayCollateral }: CollateralFlex, rate: Amount): string {
  const symbol = PayCollateral?.Symbol ?? '';
  return `${symbol} (${rate}% ${symbol === BONUS_COIN ? 'APR' : 'APY'})`;
}
