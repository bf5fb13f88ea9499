import { useRef } from 'react';
import { askYes } from '../../../components/sheets/alert';

/** Asks for a yes, one question at a time: a second tap comes before the first one's is there. */
export function useQuestion() {
  const isAsking = useRef(false);
  return async (des: string, isGrave = false): Promise<boolean> => {
    if (isAsking.current) return false;
    isAsking.current = true;
    const isSure = await askYes({ des, isGrave, status: isGrave ? 'fail' : undefined });
    isAsking.current = false;
    return isSure;
  };
}
