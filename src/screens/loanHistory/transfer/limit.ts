import { BLOCK_RECALL_ERROR, BorrowServices, type CoinID, errorRecordOf, type TopupInfo } from '../../../api';
import { Utils } from '../../../utils';

interface Limit {
  /** In units of 10^-8. */
  most: number;
  info?: TopupInfo;
  /** Nobody can take this coin back for now. */
  isBlocked?: boolean;
}

const nothingToRecall = -9032;

/** How much of a coin can be moved to the collateral, or back. */
export async function loadLimit(coin: CoinID, isTopUp: boolean): Promise<Limit> {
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
