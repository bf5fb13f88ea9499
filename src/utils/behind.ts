let waiting: (() => void)[] = [];

function runAll() {
  const all = waiting;
  waiting = [];
  for (const run of all) run();
}

/**
 * Runs what nobody waits for once the open screen has been drawn: on a slow phone a handful of requests takes as long as
 * a screen. Gives what to call when it isn't wanted any more.
 */
export function behind(run: () => void): () => void {
  if (typeof requestIdleCallback !== 'function') {
    run();
    return () => undefined;
  }
  if (!waiting.length) requestIdleCallback(runAll, { timeout: 200 });
  waiting.push(run);
  return () => {
    waiting = waiting.filter((one) => one !== run);
  };
}
