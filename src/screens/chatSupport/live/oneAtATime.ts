/**
 * The same errand, one at a time: whoever asks for it while it runs is served by one more, however many they are. Anybody can
 * tell of news as often as they like, and everybody who listens would ask the platform each time.
 */
export function oneAtATime(run: () => Promise<unknown>): () => Promise<void> {
  let isWanted = false;
  let running: Promise<void> | undefined;
  const begin = async () => {
    while (isWanted) {
      isWanted = false;
      await run().catch(() => undefined);
    }
    running = undefined;
  };
  return () => {
    isWanted = true;
    running ??= begin();
    return running;
  };
}
