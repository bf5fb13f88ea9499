/*
 * Lets customers set up standing plans that lend their balance to fitting loans, and serves the
 * contracts behind those loans. Plans live in one list kept in the world, and an investment
 * belongs to the plan whose id it carries as settingID. A hook in world.passing goes through a
 * customer's plans: returned principal makes room first, then an active plan buys. Handlers that
 * create or change a plan run the same pass before they answer, so the record they send includes
 * what was just lent.
 */
import BigNumber from 'bignumber.js';
import { type Area, type Call, Content } from '../../api.ts';
import { pdf } from '../../pdf.ts';
import { day, iso, isoDay } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import {
  dueAt,
  type Investment,
  investmentsOf,
  type Loan,
  leastAmount,
  lend,
  loanByID,
  loansOf,
  packages,
} from './book.ts';
import { dollars, loanRecord, no, page } from './loans.ts';
import { type Originator, originatorByID, originators } from './originators.ts';

/**
 * Package terms are counted in months of exactly 30 days, so a loan due in 75 days has 2.5 months
 * left.
 */
const month = 30 * day;
/** A plan's maximum stays below it. */
const most = 1_000_000;

/** A customer's standing order to lend. */
export interface Plan {
  id: number;
  customerID: number;
  package: (typeof packages)[number];
  status: 'active' | 'stopped' | 'closed';
  maximum: BigNumber;
  /** What it has lent; principal that comes back makes room again while it reinvests. */
  lent: BigNumber;
  /** How much of the principal that came back has been looked at. */
  returned: BigNumber;
  reinvest: boolean;
  at: number;
}

const allPlans = (world: World) => world.keep<Plan[]>('loPlans', () => []);
/** The newest first. */
export const plansOf = (world: World, { ID }: Pick<Customer, 'ID'>) =>
  allPlans(world)
    .filter(({ customerID }) => customerID === ID)
    .reverse();

function addPlan(world: World, plan: Pick<Plan, 'customerID' | 'package' | 'maximum' | 'reinvest' | 'at'>): Plan {
  const all = allPlans(world);
  const none = new BigNumber(0);
  // The id follows from the length of the list, so removing a plan from it would give an id twice.
  // BigNumber values don't change, so both sums can start from the same zero.
  const added: Plan = { ...plan, id: 301 + all.length, status: 'active', lent: none, returned: none };
  all.push(added);
  return added;
}

const madeBy = (world: World, { id, customerID }: Plan) =>
  investmentsOf(world, { ID: customerID }).filter(({ settingID }) => settingID === id);

/**
 * Measures the time left from the given moment, not the loan's full term; both ends of each range
 * still fit. The listing date matters when a purchase is dated back, as in addPlans: a loan listed
 * later must not be bought. Without a to_rate there is no upper limit.
 */
function suits({ from_term, to_term, from_rate, to_rate }: Plan['package'], loan: Loan, at: number): boolean {
  const months = (dueAt(loan) - at) / month;
  return (
    loan.listedAt <= at &&
    loan.available.gte(leastAmount) &&
    months >= Number(from_term) &&
    months <= Number(to_term) &&
    loan.rate >= Number(from_rate) &&
    loan.rate <= Number(to_rate ?? Number.POSITIVE_INFINITY)
  );
}

/** What is free of the maximum and there in the balance goes into the loans that suit, in equal parts. */
function buyLoans(world: World, customer: Customer, plan: Plan, at = world.clock.now()) {
  const balance = world.ledger.balance(customer.ID).dp(2, BigNumber.ROUND_DOWN);
  // Falls below zero when the maximum was lowered under what is already lent; the next check then
  // ends the purchase.
  let rest = BigNumber.min(plan.maximum.minus(plan.lent), balance);
  if (rest.lt(leastAmount)) return;
  const loans = loansOf(world).filter((loan) => suits(plan.package, loan, at));
  // If the least amount is 50, then 140 for three loans gives parts of 50, not 46.67. The first
  // loan gets 50, the second takes the remaining 90 because 40 would be too little for another,
  // and the third gets nothing. Without any fitting loan the division gives infinity, but the loop
  // doesn't run.
  const part = BigNumber.max(rest.div(loans.length).dp(2, BigNumber.ROUND_UP), leastAmount);
  for (const loan of loans) {
    if (rest.lt(leastAmount)) break;
    // What would be too little for another loan goes along.
    const amount = BigNumber.min(rest.minus(part).lt(leastAmount) ? rest : part, loan.available);
    // The amount can't be below leastAmount, since suits asks for that much available. What a loan
    // can't take stays in rest for the loans after it, or for a later pass.
    lend(world, customer, loan, { amount, settingID: plan.id, at });
    plan.lent = plan.lent.plus(amount);
    rest = rest.minus(amount);
  }
}

/** What the customer's plans have done by now: before anything is asked, and as soon as one was changed. */
function passPlans(world: World, customer: Customer) {
  // Reversed again, the oldest plan comes first, which matters because a customer's plans all draw
  // on one balance.
  for (const plan of plansOf(world, customer).reverse()) {
    const returned = BigNumber.sum(0, ...madeBy(world, plan).map(({ receivedPrincipal }) => receivedPrincipal));
    // Only the difference since the last pass counts: with 900 lent, 100 seen before and 250
    // returned in total, lent falls by 150 to 750.
    if (plan.reinvest) plan.lent = plan.lent.minus(returned.minus(plan.returned));
    // Noted even without reinvesting, so that switching it on later makes room only for principal
    // that comes back from then on.
    plan.returned = returned;
    if (plan.status === 'active') buyLoans(world, customer, plan);
  }
}

const planRecord = (plan: Plan) => ({
  id: plan.id,
  package: plan.package.id,
  status: plan.status,
  amount: dollars(plan.maximum),
  invest_amount: dollars(plan.lent),
  created_at: iso(plan.at),
  reinvest: plan.reinvest,
});

function maximumIn({ amount }: Call['body']): BigNumber {
  const maximum = new BigNumber(amount ?? '');
  // Text that is no number becomes NaN, which fails every comparison; the negated check therefore
  // refuses it, where asking for "less than" would let it through. Infinity has no count of
  // decimals and passes here, but the upper limit stops it.
  if (!maximum.gte(leastAmount) || (maximum.dp() ?? 0) > 2) {
    throw no('invalid_amount', `The least a plan can invest is $${leastAmount}.`);
  }
  if (maximum.gte(most)) throw no('invalid_amount', `A plan can invest less than $${new BigNumber(most).toFormat()}.`);
  return maximum;
}

const nameOf = ({ profile, Email }: Customer) => String(profile.FullName || Email);

/** Who lends through whom, and what is assigned. */
function agreement(customer: Customer, { legalEntity, currency }: Originator, facts: [string, string][]): Content {
  const terms = [
    'The Assignor has lent money to a borrower and assigns a part of its claim to repayment',
    'to the Investor, who pays the price named here. Interest and principal that the borrower pays',
    'go to the Investor in proportion to that part.',
    '',
    'Where a buy-back guarantee is given, the Assignor buys the claim back once the borrower is',
    '60 days late. The Investor may sell the claim to another investor on the secondary market.',
  ];
  const rows = [['Investor', nameOf(customer)], ['Assignor', legalEntity], ['Currency', currency], ...facts];
  const lines = [...rows, [''], ...terms.map((line) => [line])];
  return new Content(pdf('Assignment agreement', lines, [0, 80]), 'application/pdf');
}

const statements: Record<string, [title: string, text: string]> = {
  riskStatement: [
    'Investment risks',
    'Borrowers can pay late, or not at all. A buy-back guarantee is worth as much as the originator who gives it. You can lose all that you invest.',
  ],
  serviceAgreement: [
    'Terms of service',
    'A plan lends your available balance, and what you deposit later, up to the maximum that you set. You can change or stop it at any time; loans that it has made run on.',
  ],
};

/** The past of lender@example.com: a plan that runs, and one that she has stopped. */
function addPlans(world: World) {
  const customer = world.customerByEmail('lender@example.com');
  const [best, diversified] = packages;
  if (!customer || !best || !diversified) return;
  const at = world.clock.now() - 3 * day;
  const own = { customerID: customer.ID, at };
  const stopped = addPlan(world, { ...own, package: best, maximum: new BigNumber(600), reinvest: false });
  // buyLoans doesn't look at the status. Setting it to stopped afterwards keeps later passes from
  // buying more for this plan.
  buyLoans(world, customer, stopped, at);
  stopped.status = 'stopped';
  const running = addPlan(world, { ...own, package: diversified, maximum: new BigNumber(900), reinvest: true });
  buyLoans(world, customer, running, at);
}

/** Standing plans that lend to the borrowers of originators, and the contracts behind each investment. */
export const loPlans: Area = (api, world) => {
  addPlans(world);
  world.passing.push((customer) => passPlans(world, customer));

  const path = 'lo-api/lo-investment';
  // Searches only the caller's own plans, so somebody else's id gets the same 404 as one that
  // doesn't exist.
  const planned = ({ customer }: Call, id: unknown): Plan => {
    const plan = plansOf(world, customer).find((one) => String(one.id) === String(id));
    if (!plan) throw no('not_found', 'Not found.', 404);
    return plan;
  };

  /** The answer to an order tells what the plan has lent by it. */
  const changed = (customer: Customer, plan: Plan) => {
    passPlans(world, customer);
    return planRecord(plan);
  };

  api.get(`${path}/investment-packages/`, () => packages);
  api.get(`${path}/investment-settings/`, ({ customer, query }) =>
    page(plansOf(world, customer).map(planRecord), query),
  );
  api.post(`${path}/investment-settings/create-package/`, ({ customer, body }) => {
    const bought = packages.find(({ id }) => id === body.package_id);
    if (!bought || typeof body.reinvest !== 'boolean') throw no('invalid_argument', 'There is no such plan.');
    if (customer.profile.ProSavingUser !== true) {
      throw no('not_accredited', 'Only accredited investors can invest.', 403);
    }
    // maximumIn throws before addPlan runs, so a refused amount leaves no plan behind. The balance
    // isn't checked: a plan without money waits for a pass that finds some.
    const plan = { customerID: customer.ID, package: bought, maximum: maximumIn(body), reinvest: body.reinvest };
    return changed(customer, addPlan(world, { ...plan, at: world.clock.now() }));
  });
  api.put(`${path}/investment-settings/:id/update-package/`, (call) => {
    const plan = planned(call, call.params.id);
    if (typeof call.body.reinvest !== 'boolean') throw no('invalid_argument', 'invalid argument');
    // The amount is checked before anything is assigned. Package and status stay as they are, so a
    // stopped plan takes the new values without lending.
    return changed(call.customer, Object.assign(plan, { maximum: maximumIn(call.body), reinvest: call.body.reinvest }));
  });
  const turn = (action: string, status: Plan['status']) =>
    api.post(`${path}/investment-settings/:id/${action}/`, (call) => {
      const plan = planned(call, call.params.id);
      if (plan.status === 'closed') throw no('closed', 'This plan is closed. Please start a new one.');
      // The status is set before the pass, so activating can lend at once and stopping buys
      // nothing more in the same request.
      return changed(call.customer, Object.assign(plan, { status }));
    });
  turn('stop', 'stopped');
  turn('activate', 'active');

  api.get('lo-api/lo-loan/auto-invested-loans/', (call) => {
    const loans = new Set(madeBy(world, planned(call, call.query.package_investment_id)).map(({ loan }) => loan));
    return page(
      [...loans].reverse().map((loan) => loanRecord(world, loan)),
      call.query,
    );
  });

  // What everybody agrees to who starts a plan.
  api.open.get('agreements', ({ query }) => {
    const found = statements[query.view ?? ''];
    if (!found) throw no('not_found', 'Not found.', 404);
    const [title, text] = found;
    return new Content(`<!doctype html><meta name="viewport" content="width=device-width"><title>${title}</title>
<body style="font:16px/1.5 sans-serif;max-width:640px;margin:32px auto;padding:0 20px"><h1>${title}</h1><p>${text}</p>`);
  });

  // Each originator has one contract a package.
  api.get(`${path}/auto-invest-lo/:id/`, ({ params }) =>
    packages.some(({ id }) => String(id) === params.id)
      ? originators.map(({ id, name, currency }, at) => ({
          id: Number(params.id) * 100 + id,
          name,
          currency,
          version: 1 + (at % 3),
        }))
      : [],
  );
  api.get(`${path}/assignment-agreement-lo/:id/`, ({ customer, params }) => {
    // Takes apart the id from the list of contracts, package times 100 plus originator: 207 means
    // originator 7 and package 2. This works only while originator ids stay below 100. An id that
    // is no number matches no package and ends in a 404.
    const originator = originatorByID(Number(params.id) % 100);
    const bought = packages.find(({ id }) => id === Math.trunc(Number(params.id) / 100));
    if (!originator || !bought) throw no('not_found', 'Not found.', 404);
    return agreement(customer, originator, [['Plan', bought.id === 1 ? 'Best Interest' : 'Diversified']]);
  });
  const loanFacts = (loan: Loan): [string, string][] => [
    ['Loan', loan.number],
    ['Interest', `${loan.rate}% a year`],
    ['Due', isoDay(dueAt(loan))],
  ];
  api.get(`${path}/assignment-agreement-loan/:id/`, ({ customer, params }) => {
    const loan = loanByID(world, params.id);
    if (!loan) throw no('not_found', 'Not found.', 404);
    return agreement(customer, loan.originator, loanFacts(loan));
  });
  api.get(`${path}/assignment-agreement/:id/`, ({ customer, params }) => {
    // Nobody is told whether somebody else's exists.
    const investment: Investment | undefined = investmentsOf(world, customer).find(
      ({ id }) => String(id) === params.id,
    );
    if (!investment) throw no('not_found', 'Not found.', 404);
    const { loan, amount, at } = investment;
    return agreement(customer, loan.originator, [
      ['Price', `${amount.toFormat(2)} USD`],
      ['Date', isoDay(at)],
      ...loanFacts(loan),
    ]);
  });
};
