import { type Order, type OrderRefusal, useOrder } from '../../../api';
import { tellOutcome } from '../parts/tellOutcome';
import { useIsShown } from './useIsShown';

/** Orders from a sheet: once one may have gone through, the sheet closes, and the list below tells what became of it. */
export function useSheetOrder(onDismiss: () => void) {
  const { busy, send } = useOrder();
  const isShown = useIsShown();
  return {
    busy,
    send: (order: Order, tellRefusal?: (refusal: OrderRefusal) => unknown) =>
      send(order, (outcome) => {
        if (outcome.result === 'refused' && tellRefusal) return tellRefusal(outcome);
        if (tellOutcome(outcome) && isShown()) onDismiss();
        return undefined;
      }),
  };
}
