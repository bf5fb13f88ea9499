const waiting = new Set<() => void>();

function runAll() {
  for (const run of waiting) {
    // What it changes can take back others.
    waiting.delete(run);
    run();
  }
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
  if (!waiting.size) requestIdleCallback(runAll, { timeout: 200 });
  waiting.add(run);
  return () => void waiting.delete(run);
}
