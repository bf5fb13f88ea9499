import { type CryptoFutureOrder, CryptoFuturesServices, reloadFuturesAndMoney, thisSession } from '../../../api';
import { tellDone } from '../../../store';
import { ORDER_STATUS_BORROWED, ORDER_STATUS_CLOSING, ORDER_STATUS_CREATED } from '../../../tables';

export const isRunning = ({ status }: CryptoFutureOrder) =>
  [ORDER_STATUS_CREATED, ORDER_STATUS_BORROWED].includes(status);

export const tellClosing = () => tellDone('crypto_futures.history.status.liquidating_des');

/** Looks at a position after each of these pauses, in seconds, until enough has been seen of it. */
async function follow(id: CryptoFutureOrder['id'], pauses: number[], see: (order: CryptoFutureOrder) => boolean) {
  const isSame = thisSession();
  for (const pause of pauses) {
    await new Promise((resolve) => setTimeout(resolve, pause * 1000));
    if (!isSame()) return;
    const order = await CryptoFuturesServices.getOrder(id).catch(() => undefined);
    if (order && isSame() && see(order)) return;
  }
}

/**
 * A position that has met a limit is closed by the platform, which takes some seconds. Its customer hears of it when
 * that begins. The money is on the balance when it is over, whatever has become of the screen by then.
 */
export function followClosing({ id, status }: CryptoFutureOrder): Promise<void> {
  let known = status;
  return follow(id, [0, 2, 2, 2, 4, 8, 16, 30], (order) => {
    if (order.status === known) return false;
    known = order.status;
    const isClosing = known === ORDER_STATUS_CLOSING;
    if (isClosing) tellClosing();
    void reloadFuturesAndMoney();
    return !isClosing && !isRunning(order);
  });
}

/** The exchange opens a position a moment after its order: only from then on the lists have it. */
export async function followOpening({ id, status }: CryptoFutureOrder): Promise<void> {
  if (status !== ORDER_STATUS_CREATED) return;
  await follow(id, [1, 1, 2, 4, 8, 16], (order) => {
    const isOpen = order.status !== ORDER_STATUS_CREATED;
    if (isOpen) void reloadFuturesAndMoney();
    return isOpen;
  });
}
