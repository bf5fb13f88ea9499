import {
  BLOCK_RECALL_ERROR,
  BorrowServices,
  type CoinID,
  errorRecordOf,
  ownUrls,
  type TopupInfo,
  useShared,
} from '../../../api';
import { Utils } from '../../../utils';

interface Limit {
  /** In units of 10^-8. */
  most: number;
  info?: TopupInfo;
  /** Nobody can take this coin back for now. */
  isBlocked?: boolean;
}

const nothingToRecall = -9032;

async function loadLimit(coin: CoinID, isTopUp: boolean): Promise<Limit> {
  if (isTopUp) {
    const info = await BorrowServices.getLineTopup(coin);
    return { most: info.MaxCollateral, info };
  }
  try {
    return { most: await BorrowServices.getLineRecall(coin) };
  } catch (failure) {
    const code = Utils.getErrorResponseCode(errorRecordOf(failure));
    if (code === nothingToRecall) return { most: 0 };
    if (code === BLOCK_RECALL_ERROR) return { most: 0, isBlocked: true };
    throw failure;
  }
}

/** How much of a coin can be moved to the collateral, or back. More of it may come while somebody is away. */
export const useLimit = (coin: CoinID | undefined, isTopUp: boolean) =>
  useShared(
    coin === undefined ? undefined : `${ownUrls.collateralBalance} ${isTopUp ? 'topup' : 'recall'}/${coin}`,
    async () => (coin === undefined ? undefined : loadLimit(coin, isTopUp)),
  );
