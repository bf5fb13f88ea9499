import { t } from '../../../i18n';
import { Utils } from '../../../utils';
import type { NewPlan } from './calculator';
import { firstPayment, writeYears } from './days';

/** What the platform is asked to do. `day` is the calendar day of the start, "YYYY-MM-DD". */
export const creationBody = ({ rate, k, n, type, pmt, fv }: NewPlan, day: string) => ({
  rate,
  k,
  n,
  type,
  ...(type === 'fv' ? { pmt } : { fv }),
  execution_date: `${day}T00:00:00.000Z`,
});

const group = 'extension.periodic_investment';

/** The question before a plan starts. */
export const confirmation = ({ fv, pmt, n, term }: NewPlan, day: string) =>
  t(`${group}.create_plan_confirm`, {
    your_target: Utils.formatDollars(fv),
    additional_contribution: Utils.formatDollars(pmt),
    execution_date: firstPayment(day),
    number_of_year: writeYears(n),
    period: Number(term) === 1 ? t(`${group}.month`) : t(`${group}.months`, { count: term }),
  });
