/** Safari never tells that it has nothing to do. A little after it was asked, most has been drawn. */
if (typeof requestIdleCallback !== 'function') {
  const deadline: IdleDeadline = { didTimeout: false, timeRemaining: () => 50 };
  Object.assign(globalThis, {
    requestIdleCallback: (run: IdleRequestCallback) => setTimeout(run, 100, deadline),
    cancelIdleCallback: (asked: number) => clearTimeout(asked),
  });
}
