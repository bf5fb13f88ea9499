import type { BuyOrder, OrderOutcome } from '../../../api';
import type { ScreenNavigation } from '../../../components/screen';
import { resetForm, setAlert, setToast, store } from '../../../store';
import { AccountActivityFilters, AccountActivityTypes, INVEST_FORM, NavigationEnumTypes } from '../../../tables';

const { ACCOUNT_ACTIVITY, INVEST_CONFIRM_USD } = NavigationEnumTypes;

/** What follows on an order for instant access: how to pay it, why it was refused, or where to see whether it exists. */
export function tellDeposit(outcome: OrderOutcome<BuyOrder>, navigation: ScreenNavigation) {
  if (outcome.result === 'refused') {
    store.dispatch(setToast({ message: outcome.message }));
    return;
  }
  resetForm(INVEST_FORM);
  if (outcome.result === 'done' && outcome.answer?.id) {
    if (navigation.isFocused()) navigation.navigate(INVEST_CONFIRM_USD, { id: outcome.answer.id });
    return;
  }
  const history = { activeTab: AccountActivityTypes.DEPOSIT, type: AccountActivityFilters.FIAT };
  const look = () => navigation.navigate(ACCOUNT_ACTIVITY, history);
  const buttons = [{ text: 'deposit_fiat.see_deposits', onPress: look }];
  store.dispatch(setAlert('deposit_fiat.no_answer_title', 'deposit_fiat.no_answer', buttons, false, 'info'));
}
