import { fetchTool } from './fetchTool';
import { useShared } from './useShared';

const url = 'lo-api/lo-investment/investment-account-summary/';

/** The first state of the investments tells. */
async function hasOriginatorLoans(): Promise<boolean> {
  const summary = await fetchTool.get<unknown>(url);
  return Array.isArray(summary) && Number(summary[0]?.count) > 0;
}

/** Whether the customer lends through loan originators. */
export const useOriginatorLoans = () => useShared(url, hasOriginatorLoans);
