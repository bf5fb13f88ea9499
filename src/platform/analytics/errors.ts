/**
 * The vendor's package takes its place before the phone's own handler of errors when it starts. Until then an error that
 * nobody has caught starts it, and is handed to it. Gives what starts it without one.
 */
export function reportErrors(start: () => unknown): () => void {
  const own = ErrorUtils.getGlobalHandler();
  let hasStarted = false;
  const begin = () => {
    if (hasStarted) return;
    hasStarted = true;
    ErrorUtils.setGlobalHandler(own);
    try {
      start();
    } catch {
      // Without it, an error still does what it always did.
    }
  };
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    begin();
    ErrorUtils.getGlobalHandler()(error, isFatal);
  });
  return begin;
}
