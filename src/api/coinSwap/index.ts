import { knownRecords } from '../answers';
import { fetchTool } from '../fetchTool';
import type { Order } from '../sendOrder';
import { useShared } from '../useShared';
import type { CaptchaHandle } from '../withCaptcha';
import type { CollateralSwapOrder, SwapCollateral } from './types';

export type * from './types';

const coinsUrl = 'api/collateral-loan/swap-collaterals';
/** Where the swaps of the past are listed. */
export const swapHistoryUrl = 'api/collateral-loan/collateral-swap/orders';

/** The coins that can be swapped; rejects when they can't be had. */
async function getSwapCoins(): Promise<SwapCollateral[]> {
  const coins = knownRecords<SwapCollateral>(await fetchTool.get(coinsUrl), coinsUrl);
  return coins.filter((coin) => 'ID' in coin && coin.Symbol);
}

export const useSwapCoins = () => useShared(coinsUrl, getSwapCoins);

const orderOf = (data: CollateralSwapOrder, captcha: CaptchaHandle | null): Order => ({
  url: 'api/collateral-loan/collateral-swap/create',
  data,
  captcha,
});

/** One coin for another. */
export const CoinSwapServices = { orderOf };
