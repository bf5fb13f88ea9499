/** Calls `stop` when this command is told to end, or when the npm that started it is gone: npm does not pass that on. */
export function onEnd(stop) {
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, stop);
  const parent = process.ppid;
  setInterval(() => process.ppid === parent || stop(), 1000).unref();
}
