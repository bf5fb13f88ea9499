import { fetchTool } from '../../../api';
import { knownRecords, recordOf } from '../../../api/answers';
import type { ErrorRecord } from '../../../utils';
import type { PlanFigures } from './calculator';

/** A plan that runs, as the server keeps it. Its dates are calendar days, at midnight UTC. */
export interface Contribution extends PlanFigures {
  id: number | string;
  execution_date?: string | null;
  due_date?: string | null;
  /** None after the last one. */
  next_payment_date?: string | null;
}

const group = 'saving-api/contribution';
export const plansUrl = `${group}/contributions/`;
export const planUrl = (id: Contribution['id']) => `${plansUrl}${id}/`;
export const historyUrl = (id: Contribution['id']) =>
  `${group}/contribution-histories/?contribution_id=${id}&page={page}&page_size=20`;

/** With a figure missing nothing could be shown of it. */
function isPlan(value: unknown): value is Contribution {
  const { id, k, n, pmt, fv } = (value ?? {}) as Partial<Contribution>;
  return Boolean(id) && [k, n, pmt, fv].every((figure) => Number(figure) > 0);
}

export async function getPlans(): Promise<Contribution[]> {
  const { results } = recordOf(await fetchTool.get(plansUrl));
  return knownRecords<Contribution>(results, plansUrl).filter(isPlan);
}

export async function getPlan(id: Contribution['id']): Promise<Contribution> {
  const answer = await fetchTool.get(planUrl(id));
  if (!isPlan(answer)) throw { url: plansUrl } satisfies ErrorRecord;
  return answer;
}
