import { CommonServices } from '../../../api';
import { readForm } from '../../../store';
import { INVEST_FORM, NavigationEnumTypes, VERSION_APP, VERSION_APP_BUILD, WEB_ROUTES } from '../../../tables';
import type { Term } from '../terms';

/** Tells the platform that somebody hesitates, and over what. */
export function tellIdle(isActive: boolean) {
  if (isActive) return;
  const { amount, termRate } = readForm(INVEST_FORM).values as { amount?: string; termRate?: Term };
  const data = { Amount: amount, Currency: 'USD', Rate: String(termRate?.rate), TermDays: String(termRate?.term_days) };
  void CommonServices.logUserActivities({
    Category: NavigationEnumTypes.INVEST,
    SubCategory: `${NavigationEnumTypes.INVEST}|v${VERSION_APP}(${VERSION_APP_BUILD})`,
    Action: amount ? 'NoActButFillInfoInvest' : 'NoAct1MinInvest',
    URL: WEB_ROUTES.INVEST,
    ...(amount && { Data: JSON.stringify(data) }),
  });
}
