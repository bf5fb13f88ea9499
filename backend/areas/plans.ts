import BigNumber from 'bignumber.js';
import { type Area, type Call, Raw, refuseFlat } from '../api.ts';
import { day, hour, iso } from '../time.ts';
import type { Customer, World } from '../world.ts';
import { banksOf } from './bank.ts';
import { judge } from './buyOrders.ts';
import { interestRate } from './history.ts';
import { leastAmount, place, terms } from './invest/book.ts';

interface Contribution {
  id: number;
  amount: BigNumber;
  isPaid: boolean;
  at: number;
}

/** Money that is put aside again and again. */
interface Plan {
  id: number;
  /** Percent a year. */
  rate: number;
  /** Contributions a year. */
  k: number;
  years: number;
  pmt: BigNumber;
  fv: BigNumber;
  startsAt: number;
  contributions: Contribution[];
  /** Contributions that are still too small to be lent. */
  waiting: BigNumber;
}

const plansOf = (world: World, { ID }: Customer) => world.keep<Plan[]>(`plans.${ID}`, () => []);

const nextID = (world: World) => {
  const last = world.keep('planID', () => ({ ID: 4100 }));
  last.ID += 1;
  return last.ID;
};

/** What the balance earns, as a rate of monthly payments. */
const flexibleRate = Math.round((Math.exp(interestRate / 1200) - 1) * 12_000_000) / 10_000;

const termOf = ({ k, rate }: Pick<Plan, 'k' | 'rate'>) =>
  terms.find((term) => term.terms * k === 12 && term.rate === rate);

/** The first day of the month after the start, and then one day in each period. */
function dayOf({ startsAt, k }: Plan, position: number): number {
  const start = new Date(startsAt);
  return Date.UTC(start.getUTCFullYear(), start.getUTCMonth() + 1 + (position * 12) / k, 1);
}

/** When banks are at work. It is the same day nearly everywhere. */
const timeOf = (plan: Plan, position: number) => dayOf(plan, position) + 15 * hour;

/** What one dollar in each period grows to, when it is paid at the period's start. */
function growthOf({ rate, k, years }: Pick<Plan, 'rate' | 'k' | 'years'>): BigNumber {
  const perPeriod = rate / 100 / k;
  return new BigNumber((((1 + perPeriod) ** (k * years) - 1) / perPeriod) * (1 + perPeriod));
}

/** Whether one of the customer's banks gives the amount. */
const canPay = (world: World, customer: Customer, amount: BigNumber) =>
  banksOf(world, customer)
    .filter(({ VerificationStatus, IsBlacklist }) => !VerificationStatus && !IsBlacklist)
    .some((bank) => amount.lte(Number(judge(world, customer, bank, amount.toFixed()).detail.AvailableBalance)));

/** Moves a contribution from the bank into the balance, and lends it from there. */
function contribute(world: World, customer: Customer, plan: Plan, at: number, isPaid: boolean) {
  const amount = plan.pmt.dp(2, BigNumber.ROUND_DOWN);
  plan.contributions.push({ id: plan.id * 1000 + plan.contributions.length + 1, amount, isPaid, at });
  if (!isPaid) return;
  const entry = { customerID: customer.ID, asset: 'USD', account: 'available', kind: 'contribution' };
  world.ledger.post({ ...entry, amount, note: 'Bank transfer', reference: `plan-${plan.id}`, at });
  const term = termOf(plan);
  if (!term) return;
  plan.waiting = plan.waiting.plus(amount);
  // Small ones wait in the balance, where they can be spent.
  const lent = BigNumber.min(plan.waiting, world.ledger.balance(customer.ID)).dp(2, BigNumber.ROUND_DOWN);
  if (lent.lt(leastAmount)) return;
  place(world, customer, { amount: lent, terms: term.terms, rate: term.rate, renewal: 'principal_interest', at });
  plan.waiting = new BigNumber(0);
}

/** Every contribution whose day has come. */
function passPlans(world: World, customer: Customer) {
  for (const plan of plansOf(world, customer)) {
    while (plan.contributions.length < plan.k * plan.years) {
      const at = timeOf(plan, plan.contributions.length);
      if (at > world.clock.now()) break;
      contribute(world, customer, plan, at, canPay(world, customer, plan.pmt));
    }
  }
}

function planRecord(plan: Plan) {
  const { id, rate, k, years, pmt, fv, startsAt, contributions } = plan;
  const isOver = contributions.length === k * years;
  return {
    id,
    rate: String(rate),
    k,
    n: years,
    term: 12 / k,
    pmt: pmt.toFixed(8),
    fv: fv.toFixed(8),
    execution_date: iso(startsAt),
    due_date: iso(dayOf(plan, k * years)),
    next_payment_date: isOver ? null : iso(dayOf(plan, contributions.length)),
  };
}

function create(world: World, { customer, body }: Call): Plan {
  const { VerifiedLevel, TaxCountry } = customer.profile;
  if (VerifiedLevel !== 6 || TaxCountry !== 'US') throw refuseFlat('not_allowed', 'Plans are for customers in the US.');
  if (!banksOf(world, customer).some(({ VerificationStatus }) => !VerificationStatus)) {
    throw refuseFlat('no_bank', 'Please link a bank account first.');
  }
  const [rate, k, years] = [Number(body.rate), Number(body.k), Number(body.n)];
  if (!termOf({ k, rate }) && !(k === 12 && rate === flexibleRate)) {
    throw refuseFlat('rate_changed', 'The rates have just changed. Please calculate your plan again.');
  }
  const amount = new BigNumber((body.type === 'fv' ? body.pmt : body.fv) ?? '');
  const startsAt = Date.parse(body.execution_date);
  if (!Number.isInteger(years) || years < 1 || years > 50 || !amount.gte(50) || amount.gt(1e9) || !startsAt) {
    throw refuseFlat('invalid_plan', 'Please check the figures of your plan.');
  }
  const growth = growthOf({ rate, k, years });
  const [pmt, fv] = body.type === 'fv' ? [amount, amount.times(growth)] : [amount.div(growth), amount];
  return { id: nextID(world), rate, k, years, pmt, fv, startsAt, contributions: [], waiting: new BigNumber(0) };
}

function found(world: World, customer: Customer, id: string | undefined): Plan {
  const plan = plansOf(world, customer).find((one) => String(one.id) === id);
  if (!plan) throw refuseFlat('not_found', 'Not found.', 404);
  return plan;
}

/** What the first customer has put aside so far. Her bank had not enough once. */
function addPlans(world: World) {
  const customer = world.customer(1001);
  if (!customer) return;
  const fv = new BigNumber(10_000);
  const given = { rate: flexibleRate, k: 12, years: 3 };
  const plan: Plan = {
    ...given,
    id: nextID(world),
    pmt: fv.div(growthOf(given)),
    fv,
    startsAt: world.clock.now() - 200 * day,
    contributions: [],
    waiting: new BigNumber(0),
  };
  plansOf(world, customer).push(plan);
  for (let position = 0; timeOf(plan, position) <= world.clock.now(); position += 1) {
    contribute(world, customer, plan, timeOf(plan, position), position !== 3);
  }
}

/** Savings that grow by contributions from a linked bank. */
export const plans: Area = (api, world) => {
  addPlans(world);
  // Before their terms end and the balance's interest is paid.
  world.passing.unshift((customer) => passPlans(world, customer));

  const group = 'saving-api/contribution';
  api.get(`${group}/contributions/`, ({ customer }) => {
    const results = plansOf(world, customer).map(planRecord).reverse();
    return new Raw({ count: results.length, results });
  });
  api.post(`${group}/contributions/`, (call) => {
    const plan = create(world, call);
    plansOf(world, call.customer).push(plan);
    return planRecord(plan);
  });
  api.get(`${group}/contributions/:id/`, ({ customer, params }) => planRecord(found(world, customer, params.id)));
  api.delete(`${group}/contributions/:id/`, ({ customer, params }) => {
    const all = plansOf(world, customer);
    all.splice(all.indexOf(found(world, customer, params.id)), 1);
    return true;
  });
  api.get(`${group}/contribution-histories/`, ({ customer, query }) => {
    const plan = found(world, customer, query.contribution_id);
    const size = Number(query.page_size) || 20;
    const start = (Math.max(Number(query.page) || 1, 1) - 1) * size;
    const rows = plan.contributions.toReversed().map(({ id, amount, isPaid, at }) => ({
      id,
      contribution: plan.id,
      amount: amount.toFixed(2),
      status: isPaid ? 'success' : 'failed',
      created_at: iso(at),
    }));
    return new Raw({ count: rows.length, results: rows.slice(start, start + size) });
  });
};
