import { fetchTool } from './fetchTool';

/** Whether the customer lends through loan originators: the first state of their investments tells. */
export async function hasOriginatorLoans(): Promise<boolean> {
  const summary = await fetchTool.get<unknown>('lo-api/lo-investment/investment-account-summary/');
  return Array.isArray(summary) && Number(summary[0]?.count) > 0;
}
