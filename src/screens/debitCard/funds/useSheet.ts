import { useRef } from 'react';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';

/** Closes the sheet that a form stands in; what is handed over runs once, after the sheet has gone. */
export type CloseSheet = (then?: () => void) => void;

/** A sheet whose form leads on to another screen: two layers must not cross. */
export function useSheet() {
  const sheet = useRef<BottomSheetModalHandle>(null);
  const next = useRef<() => void>(undefined);
  const close: CloseSheet = (then) => {
    next.current = then;
    sheet.current?.close();
  };
  const onClosed = () => {
    const then = next.current;
    next.current = undefined;
    then?.();
  };
  return { sheet, open: () => sheet.current?.open(), close, onClosed };
}
