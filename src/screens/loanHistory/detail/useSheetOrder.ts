import { type Order, type OrderOutcome, useOrder } from '../../../api';
import { tellOutcome } from '../parts/tellOutcome';
import { useIsShown } from './useIsShown';

type Refusal = Extract<OrderOutcome<unknown>, { result: 'refused' }>;

/** Orders from a sheet: once one may have gone through, the sheet closes, and the list below tells what became of it. */
export function useSheetOrder(onDismiss: () => void) {
  const { busy, send } = useOrder();
  const isShown = useIsShown();
  return {
    busy,
    send: (order: Order, tellRefusal?: (refusal: Refusal) => unknown) =>
      send(order, (outcome) => {
        if (outcome.result === 'refused' && tellRefusal) return tellRefusal(outcome);
        if (tellOutcome(outcome) && isShown()) onDismiss();
        return undefined;
      }),
  };
}
