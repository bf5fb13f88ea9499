import { resetTo } from '../../../navigation/navigationRef';
import { setAlert } from '../../../store';
import { NavigationEnumTypes as Route } from '../../../tables';

/** The loans in place of everything that could ask for the same one again. */
export const openLoans = (isolated: boolean) =>
  resetTo([{ name: Route.MAIN }, { name: Route.LOAN_HISTORY, params: { isolated } }]);

/** Nobody knows whether a loan was made: its list, which is open by now, tells. */
export const tellLostLoan = () =>
  setAlert('common.no_answer_title', 'borrow.no_answer', [{ text: 'common.button.ok' }], false, 'info');
