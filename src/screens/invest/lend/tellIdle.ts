import { CommonServices } from '../../../api';
import { readForm } from '../../../store';
import { form } from '../form';

/** Tells the platform that somebody hesitates, and over what. */
export function tellIdle(isActive: boolean) {
  if (isActive) return;
  const { amount, termRate } = readForm(form).values;
  const data = { Amount: amount, Currency: 'USD', Rate: String(termRate?.rate), TermDays: String(termRate?.term_days) };
  if (amount) void CommonServices.logScreenAction('INVEST', 'NoActButFillInfoInvest', data);
  else void CommonServices.logScreenAction('INVEST', 'NoAct1MinInvest');
}
