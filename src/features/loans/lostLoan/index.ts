import { resetTo } from '../../../navigation/navigationRef';
import { setAlert } from '../../../store';
import { LoanHistoryFilter, NavigationEnumTypes as Route } from '../../../tables';

/** The loans in place of everything that could ask for the same one again. */
export const openLoans = (isolated = false, activeKey?: string) =>
  resetTo([{ name: Route.MAIN }, { name: Route.LOAN_HISTORY, params: { isolated, activeKey } }]);

/** Those that run, or wait for their coins: one that may have been made would be there. */
export const openLostLoan = (isolated?: boolean) => openLoans(isolated, LoanHistoryFilter.ACTIVE);

/** Nobody knows whether a loan was made: its list tells. */
export function tellLostLoan(isolated?: boolean) {
  openLostLoan(isolated);
  setAlert('common.no_answer_title', 'borrow.no_answer', [{ text: 'common.button.ok' }], false, 'info');
}
