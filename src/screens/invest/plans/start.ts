import { t } from '../../../i18n';
import { Utils } from '../../../utils';
import type { NewPlan } from './calculator';
import { firstPayment } from './days';

/** What the platform is asked to do. `day` is the calendar day of the start, "YYYY-MM-DD". */
export const creationBody = ({ rate, k, n, type, pmt, fv }: NewPlan, day: string) => ({
  rate,
  k,
  n,
  type,
  ...(type === 'fv' ? { pmt } : { fv }),
  execution_date: `${day}T00:00:00.000Z`,
});

const isOne = (count: number | string) => Number(count) === 1;

/** The question before a plan starts. */
export const confirmation = ({ fv, pmt, n, term }: NewPlan, day: string) =>
  t('extension.periodic_investment.create_plan_confirm', {
    your_target: Utils.formatDollars(fv),
    additional_contribution: Utils.formatDollars(pmt),
    execution_date: firstPayment(day),
    number_of_year: isOne(n) ? '1 year' : `${n} years`,
    period: isOne(term) ? 'month' : `${term} months`,
  });
