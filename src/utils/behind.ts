/**
 * Runs what nobody waits for once the open screen has been drawn: on a slow phone a handful of requests takes as long as
 * a screen. Gives what to call when it isn't wanted any more.
 */
export function behind(run: () => void): () => void {
  if (typeof requestIdleCallback !== 'function') {
    run();
    return () => undefined;
  }
  const asked = requestIdleCallback(run, { timeout: 200 });
  return () => cancelIdleCallback(asked);
}
