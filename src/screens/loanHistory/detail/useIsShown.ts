import { useCallback, useEffect, useRef } from 'react';

/** Tells late answers whether what asked for them is still there: by now the sheet can hold another loan. */
export function useIsShown(): () => boolean {
  const isShown = useRef(true);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);
  return useCallback(() => isShown.current, []);
}
