import type { ErrorRecord } from '../../utils';
import { isRecord } from '../answers';
import { fetchTool } from '../fetchTool';
import type { Order } from '../sendOrder';
import { useShared } from '../useShared';
import type { CaptchaHandle } from '../withCaptcha';
import type { CollateralSwapOrder, SwapCollateral } from './types';

export type * from './types';

const coinsUrl = 'api/collateral-loan/swap-collaterals';
/** Where the swaps of the past are listed. */
export const swapHistoryUrl = 'api/collateral-loan/collateral-swap/orders';

const isCoin = (value: unknown): value is SwapCollateral => isRecord(value) && 'ID' in value && Boolean(value.Symbol);

/** The coins that can be swapped; rejects when they can't be had. */
async function getSwapCoins(): Promise<SwapCollateral[]> {
  const coins = await fetchTool.get(coinsUrl);
  if (!Array.isArray(coins)) throw { url: coinsUrl } satisfies ErrorRecord;
  return coins.filter(isCoin);
}

export const useSwapCoins = () => useShared(coinsUrl, getSwapCoins);

const orderOf = (data: CollateralSwapOrder, captcha: CaptchaHandle | null): Order => ({
  url: 'api/collateral-loan/collateral-swap/create',
  data,
  captcha,
});

/** One coin for another. */
export const CoinSwapServices = { orderOf };
