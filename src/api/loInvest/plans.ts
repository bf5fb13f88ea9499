import { settings } from '../../settings';
import type { Amount } from '../../utils';
import { amountOf, amountOrNone, knownRecords } from '../answers';
import { fetchTool } from '../fetchTool';
import type { Order } from '../sendOrder';
import { useShared } from '../useShared';

const group = 'lo-api/lo-investment';
const packagesUrl = `${group}/investment-packages/`;
const settingsUrl = `${group}/investment-settings/`;

type ID = number | string;

/** A standing plan: it lends what comes to the balance, up to a maximum. Amounts are dollars. */
export interface AutoInvestSetting {
  id: ID;
  /** The number of its package. */
  package: number;
  status: 'active' | 'stopped' | 'closed' | (string & {});
  /** The most that it may lend. */
  amount: Amount;
  invest_amount: Amount;
  created_at?: string;
  reinvest: boolean;
}

/** What a plan buys. Terms are months, rates percent a year; there may be no upper one. */
export interface InvestmentPackage {
  name: string;
  from_term?: Amount | null;
  to_term?: Amount | null;
  from_rate?: Amount | null;
  to_rate?: Amount | null;
}

/** A plan as the server sent it, made safe to show and to send back. */
export function readAutoInvestSetting(answer: object): AutoInvestSetting {
  const plan = answer as Partial<AutoInvestSetting>;
  return {
    id: plan.id ?? '',
    package: Number(plan.package),
    status: plan.status ?? '',
    amount: amountOf(plan.amount),
    invest_amount: amountOrNone(plan.invest_amount),
    created_at: plan.created_at,
    reinvest: plan.reinvest === true,
  };
}

/** A contract with one of the partners. */
export interface AssignmentAgreement {
  id: ID;
  name: string;
  currency: string;
  version: number | string;
}

async function getPackages(): Promise<InvestmentPackage[]> {
  const packages = knownRecords<InvestmentPackage>(await fetchTool.get(packagesUrl), packagesUrl);
  return packages.filter(({ name }) => name);
}
export const useInvestmentPackages = () => useShared(packagesUrl, getPackages);

/** The customer's standing plans. */
export const autoInvestSettingsUrl = `${settingsUrl}?page={page}&page_size=20`;

/** The contracts behind the loans that a package buys, and where each of them can be read. */
export const agreementsUrl = (packageID: ID) => `${group}/auto-invest-lo/${encodeURIComponent(packageID)}/`;
export const getAgreements = (packageID: ID) => fetchTool.get<unknown>(agreementsUrl(packageID));
export const agreementPaperUrl = (id: ID) =>
  `${settings.DOMAIN_URL}${group}/assignment-agreement-lo/${encodeURIComponent(id)}/`;

type Plan = Pick<AutoInvestSetting, 'amount' | 'reinvest'>;

/** What starts, changes and stops standing plans. */
export const AutoInvestOrders = {
  create: (plan: Plan & { package_id: number }): Order => ({ url: `${settingsUrl}create-package/`, data: plan }),
  update: (id: ID, { amount, reinvest }: Plan): Order => ({
    url: `${settingsUrl}${id}/update-package/`,
    method: 'PUT',
    data: { amount: String(amount), reinvest },
  }),
  stop: (id: ID): Order => ({ url: `${settingsUrl}${id}/stop/` }),
  activate: (id: ID): Order => ({ url: `${settingsUrl}${id}/activate/` }),
};
