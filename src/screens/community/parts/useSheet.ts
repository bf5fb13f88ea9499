import { useEffect, useRef, useState } from 'react';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';

/** A sheet that isn't there before it is first opened: each row of a long list has its own, and hardly any is wanted. */
export function useSheet() {
  const [turn, setTurn] = useState(0);
  const sheet = useRef<BottomSheetModalHandle>(null);
  useEffect(() => {
    if (turn > 0) sheet.current?.open();
  }, [turn]);
  return { isThere: turn > 0, sheet, open: () => setTurn((before) => before + 1) };
}
