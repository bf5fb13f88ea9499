import { isOpen, onLocked } from '../../navigation/navigationRef';

/**
 * For the windows of the phone and of vendors, which lie above the lock as well: they open only to the owner, and once
 * the lock has closed nothing is taken from them any more. `left` stands for a window that was closed without a result.
 */
export async function ownerOnly<Result>(left: Result, open: () => Promise<Result>): Promise<Result> {
  if (!isOpen()) return left;
  return new Promise((resolve, reject) => {
    const forget = onLocked(() => resolve(left));
    open().then(resolve, reject).finally(forget);
  });
}
