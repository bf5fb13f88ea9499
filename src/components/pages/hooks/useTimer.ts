import { useEffect, useState } from 'react';

function timerOf() {
  let running: ReturnType<typeof setTimeout> | undefined;
  const stop = () => clearTimeout(running);
  return {
    stop,
    start(run: () => unknown, pause: number) {
      stop();
      running = setTimeout(run, pause);
    },
  };
}

/** For what is done a little later: the next thing takes its place, and it goes with its screen. */
export function useTimer() {
  const [timer] = useState(timerOf);
  useEffect(() => timer.stop, [timer]);
  return timer;
}
