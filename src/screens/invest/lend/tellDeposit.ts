import type { BuyOrder, OrderOutcome } from '../../../api';
import type { ScreenNavigation } from '../../../components/pages/screen';
import { tellLostDeposit } from '../../../features';
import { resetForm, setToast, store } from '../../../store';
import { INVEST_FORM, NavigationEnumTypes as Route } from '../../../tables';

/** What follows on an order for instant access: how to pay it, why it was refused, or where to see whether it exists. */
export function tellDeposit(outcome: OrderOutcome<BuyOrder>, navigation: ScreenNavigation) {
  if (outcome.result === 'refused') {
    store.dispatch(setToast({ message: outcome.message }));
    return;
  }
  resetForm(INVEST_FORM);
  if (outcome.result === 'done' && outcome.answer?.id) {
    if (navigation.isFocused()) navigation.navigate(Route.INVEST_CONFIRM_USD, { id: outcome.answer.id });
    return;
  }
  tellLostDeposit();
}
