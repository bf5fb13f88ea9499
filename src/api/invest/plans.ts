import type { ErrorRecord } from '../../utils';
import { knownRecords, recordOf } from '../answers';
import { fetchTool } from '../fetchTool';
import type { Order } from '../sendOrder';
import { useLoad } from '../useLoad';
import { useShared } from '../useShared';

/** A way of saving in figures. What was typed stays a text. */
export interface PlanFigures {
  /** Contributions a year. */
  k: number;
  /** Years. */
  n: number | string;
  /** The regular contribution. */
  pmt: number | string;
  /** The goal. */
  fv: number | string;
  /** Percent a year. */
  rate: number | string;
  /** Months between two contributions. */
  term: number;
}

/** A plan that runs, as the server keeps it. Its dates are calendar days, at midnight UTC. */
export interface InvestmentPlan extends PlanFigures {
  id: number | string;
  execution_date?: string | null;
  due_date?: string | null;
  /** None after the last one. */
  next_payment_date?: string | null;
}

const group = 'saving-api/contribution';
const plansUrl = `${group}/contributions/`;
const planUrl = (id: InvestmentPlan['id']) => `${plansUrl}${id}/`;
/** The contributions to one plan. */
export const contributionsUrl = (id: InvestmentPlan['id']) =>
  `${group}/contribution-histories/?contribution_id=${id}&page={page}&page_size=20`;

/** With a figure missing nothing could be shown of it. */
function isPlan(value: unknown): value is InvestmentPlan {
  const { id, k, n, pmt, fv } = (value ?? {}) as Partial<InvestmentPlan>;
  return Boolean(id) && [k, n, pmt, fv].every((figure) => Number(figure) > 0);
}

async function getPlans(): Promise<InvestmentPlan[]> {
  const { results } = recordOf(await fetchTool.get(plansUrl));
  return knownRecords<InvestmentPlan>(results, plansUrl).filter(isPlan);
}
export const useInvestmentPlans = () => useShared(plansUrl, getPlans);

async function getPlan(id: InvestmentPlan['id']): Promise<InvestmentPlan> {
  const answer = await fetchTool.get(planUrl(id));
  if (!isPlan(answer)) throw { url: plansUrl } satisfies ErrorRecord;
  return answer;
}
export const useInvestmentPlan = (id: InvestmentPlan['id']) => useLoad(`plan ${id}`, () => getPlan(id));

/** Regular contributions from a linked bank. What starts and ends them is an order for `useOrder`. */
export const InvestmentPlanServices = {
  getPlans,
  getPlan,
  start: (data: object): Order => ({ url: plansUrl, data }),
  cancel: (id: InvestmentPlan['id']): Order => ({ url: planUrl(id), method: 'DELETE' }),
};
