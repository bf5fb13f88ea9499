import { type CryptoFutureOrder, FuturesServices, reloadFutures, thisSession } from '../../../api';
import { setToast } from '../../../store';
import { ORDER_STATUS_BORROWED, ORDER_STATUS_CLOSING, ORDER_STATUS_CREATED } from '../../../tables';

export const isRunning = ({ status }: CryptoFutureOrder) =>
  [ORDER_STATUS_CREATED, ORDER_STATUS_BORROWED].includes(status);

export const tellClosing = () =>
  setToast({ message: 'crypto_futures.history.status.liquidating_des', status: 'SUCCESS' });

/** Seconds before each look at the position. */
const pauses = [0, 2, 2, 2, 4, 8, 16, 30];

/**
 * A position that has met a limit is closed by the platform, which takes some seconds. Its customer hears of it when
 * that begins. The money is on the balance when it is over, whatever has become of the screen by then.
 */
export async function followClosing({ id, status }: CryptoFutureOrder): Promise<void> {
  const isSame = thisSession();
  let known = status;
  for (const pause of pauses) {
    await new Promise((resolve) => setTimeout(resolve, pause * 1000));
    if (!isSame()) return;
    const order = await FuturesServices.getOrder(id).catch(() => undefined);
    if (!order || order.status === known) continue;
    known = order.status;
    const isClosing = known === ORDER_STATUS_CLOSING;
    if (isClosing) tellClosing();
    void reloadFutures();
    if (!isClosing && !isRunning(order)) return;
  }
}
