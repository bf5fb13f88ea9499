const minute = 60_000;
/** Whole minutes for which somebody counts as the one who has proved to be the owner. */
const patience = 5;

/** Whether the phone may be in other hands by now. A clock that was turned back hides how long it has been. */
export function isLongAgo(since: number, now = Date.now()): boolean {
  const minutes = Math.trunc((now - since) / minute);
  return minutes >= patience || minutes < 0;
}
