import { useRef } from 'react';

/** One question at a time: a second tap comes before the first one's is there, and counts as a no. */
export function useQuestion() {
  const isAsking = useRef(false);
  return async (ask: () => Promise<boolean>): Promise<boolean> => {
    if (isAsking.current) return false;
    isAsking.current = true;
    const isSure = await ask();
    isAsking.current = false;
    return isSure;
  };
}
