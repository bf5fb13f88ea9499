import type { OrderOutcome } from '../../api';
import { navigate } from '../../navigation/navigationRef';
import { setAlert, setToast, store } from '../../store';
import { AccountActivityFilters, AccountActivityTypes, NavigationEnumTypes } from '../../tables';
import { Utils } from '../../utils';

/** The deposits in dollars, in the transaction history. */
export const openHistory = () =>
  navigate(NavigationEnumTypes.ACCOUNT_ACTIVITY, {
    activeTab: AccountActivityTypes.DEPOSIT,
    type: AccountActivityFilters.FIAT,
  });

/**
 * Nobody knows whether the order was placed: the history tells. `leave` takes the button away that would place it again.
 */
export function tellUnknown(leave?: () => void) {
  const look = () => {
    leave?.();
    openHistory();
  };
  const buttons = [{ text: 'deposit_fiat.see_deposits', onPress: look }];
  store.dispatch(setAlert('deposit_fiat.no_answer_title', 'deposit_fiat.no_answer', buttons, false, 'info'));
}

const noReference = 'not_able_to_generate_ref_code';

/** Says why an order for dollars was refused. */
export function tellRefusal({ error, message }: Extract<OrderOutcome<unknown>, { result: 'refused' }>) {
  if (error.status === 403) {
    store.dispatch(setToast({ message: 'common.error', no_send_report: true }));
    return;
  }
  const isUnnumbered = Utils.getErrorResponseCode(error) === noReference;
  store.dispatch(setToast({ message: isUnnumbered ? `deposit_fiat.${noReference}` : message }));
}
