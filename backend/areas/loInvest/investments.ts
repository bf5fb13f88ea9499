/*
 * Answers for what a customer holds: lists with counts, totals by month, payment schedules, and
 * the steps of selling to and buying from other investors. It keeps no state of its own:
 * investments come from the book, offers from the sales and interest from the ledger, and each
 * answer is computed when it is asked for. Routes about one investment go through found, which
 * searches the customer's own, and the three changes act on that object before record writes it
 * out. The resales it begins with build on an investment that addLenders makes, so addLenders has
 * to run before this area.
 */
import BigNumber from 'bignumber.js';
import type { Area, Call } from '../../api.ts';
import { day, iso, isoDay } from '../../time.ts';
import type { World } from '../../world.ts';
import { monthsOf } from '../invest/overview.ts';
import { offerForSale } from '../secondaryMarket/market.ts';
import {
  activeAt,
  addInvestment,
  dueAt,
  type Investment,
  investmentsOf,
  loanByID,
  moveDollars,
  type Payment,
  paymentState,
  paymentsOf,
  settledAt,
} from './book.ts';
import { dollars, no, page } from './loans.ts';
import { plansOf } from './plans.ts';
import { buy, keep, leave, offerOf, passSales, paySeller, sell } from './sales.ts';

const whole = ({ principal, interest }: Payment) => principal.plus(interest);
/**
 * The leading 0 makes an empty list come out as "0.00", since a sum of nothing at all would not be
 * a number. The cut to cents comes after the addition, so fractions of a cent still count towards
 * the sum.
 */
const sum = (payments: Payment[]) => dollars(BigNumber.sum(0, ...payments.map(whole)));

/** What the next payment has earned by now. */
function accrued(world: World, investment: Investment, payments: Payment[], next: Payment | undefined): BigNumber {
  // Without a payment ahead there is no period to measure, and a voided investment earns nothing
  // more.
  if (!next || investment.status === 'voided') return new BigNumber(0);
  // A period begins at the payment before it, or at activeAt for the first one, where the index -1
  // finds nothing. The lookup is by identity, so next must be an element of this same payments
  // array; record keeps to that by slicing it.
  const since = payments[payments.indexOf(next) - 1]?.at ?? activeAt(investment);
  // With 12 days gone of a period of 30 the share is 0.4, so interest of 3.00 shows 1.20. Before
  // the investment is active the share is negative, and the next line lifts it to 0.
  const share = (world.clock.now() - since) / (next.at - since);
  return next.interest.times(Math.max(share, 0));
}

function record(world: World, investment: Investment) {
  const { id, loan, type, status, amount, at, paid, receivedPrincipal, receivedInterest } = investment;
  const now = world.clock.now();
  const payments = paymentsOf(investment);
  const isOver = ['closed', 'voided', 'cancelled'].includes(status);
  // The first paid entries of the schedule are settled, so the open ones start at that index. An
  // investment that is over has no open payments, which also empties its pending, late and next
  // fields.
  const open = isOver ? [] : payments.slice(paid);
  const inState = (state: string) => open.filter((payment) => paymentState(world, loan, payment) === state);
  // The first open payment still ahead. One whose date has passed without being settled is skipped
  // here and can show up in the pending or late sums instead. This relies on the schedule being in
  // order of date.
  const next = open.find((payment) => payment.at > now);
  return {
    id,
    type,
    status,
    amount: dollars(amount),
    matched_amount: dollars(amount),
    rate: loan.rate.toFixed(2),
    created_at: iso(at),
    settlement_date: status === 'ready' ? iso(settledAt(investment)) : null,
    received_total_amount: dollars(receivedPrincipal.plus(receivedInterest)),
    received_interest_amount: dollars(accrued(world, investment, payments, next)),
    pending_total_amount: sum(inState('pending')),
    late_total_amount: sum(inState('late')),
    next_payment_date: next ? isoDay(next.at) : null,
    next_payment_amount: next ? dollars(next.principal) : null,
    next_payment_interest_amount: next ? dollars(next.interest) : null,
    purchased_investment: type === 'void' ? (offerOf(world, investment)?.poolID ?? null) : null,
    loan: {
      id: loan.id,
      original_id: loan.number,
      issued_country: loan.countries,
      created_at: iso(loan.listedAt),
      loan_type: loan.types,
      term_in_days: Math.round((dueAt(loan) - loan.issuedAt) / day),
      remaining_in_days: Math.max(Math.ceil((dueAt(loan) - now) / day), 0),
    },
    loan_originator: { id: loan.originator.id, name: loan.originator.name, rating: loan.originator.rating },
  };
}

/** What counts as running in lists. */
const running = ['ready', 'activating', 'active', 'bad_debt', 'void_cancelled'];
/**
 * Asking for "active" covers every status in running, while another status has to match exactly,
 * so a query without a status matches nothing. A missing type leaves both types in.
 */
const isListed = ({ status, type }: Investment, query: Call['query']) =>
  (query.status === 'active' ? running.includes(status) : status === query.status) &&
  (!query.type || type === query.type);

/** The tabs of both histories, by the names under which they are counted. */
const groups: Record<string, Call['query']> = {
  matched: { status: 'active', type: 'original' },
  done: { status: 'closed' },
  purchased_void: { status: 'active', type: 'void' },
  purchasing_void: { status: 'pending', type: 'void' },
  voiding: { status: 'voiding' },
  voided: { status: 'voided' },
  closed_void: { status: 'closed', type: 'void' },
};

/** Groups that hold something come first: the first one tells whether there is a history. */
function summary(world: World, { customer }: Call) {
  const own = investmentsOf(world, customer);
  const plans = plansOf(world, customer);
  // An offer made after the purchase counts as the later change; without an offer the 0 lets the
  // investment's own time win.
  const changedAt = (investment: Investment) => Math.max(investment.at, offerOf(world, investment)?.at ?? 0);
  // The sort compares just whether a group is empty. It is stable, so groups keep the order above
  // among themselves: counts of 0, 2, 0, 1 come out as 2, 1, 0, 0. The plans join before the sort
  // and are ranked like the rest.
  return Object.entries(groups)
    .map(([status, query]) => {
      const rows = own.filter((investment) => isListed(investment, query));
      // For an empty group this is -Infinity, which is no date, so the row below writes null
      // instead of passing it to iso.
      const last = Math.max(...rows.map(changedAt));
      return { status, count: rows.length, last_updated_at: rows.length > 0 ? iso(last) : null };
    })
    .concat({ status: 'settings', count: plans.length, last_updated_at: plans[0] ? iso(plans[0].at) : null })
    .sort((one, other) => Number(other.count > 0) - Number(one.count > 0));
}

/** What was bought from other investors, and what it has earned, by months. */
function totals(world: World, { customer, query }: Call) {
  const bought = investmentsOf(world, customer).filter(
    ({ type, status }) => type === 'void' && !['pending', 'cancelled'].includes(status),
  );
  // Interest in the ledger is tied to its investment by this reference. If the form of the
  // reference changes where interest is posted, it must change here too, or the interest drops out
  // of the totals.
  const references = bought.map(({ id }) => `lo-${id}`);
  const interest = world.ledger
    .of(customer.ID, { kind: 'loInterest' })
    .filter(({ reference = '' }) => references.includes(reference));
  const rows = monthsOf(query.from_date, query.to_date).map(([from, to]) => {
    // The start belongs to the month and the end does not, so an entry on the border of two
    // adjoining months is counted once.
    const isWithin = ({ at }: { at: number }) => at >= from && at < to;
    return {
      amount: BigNumber.sum(0, ...bought.filter(isWithin).map(({ amount }) => amount)),
      interest_amount: BigNumber.sum(0, ...interest.filter(isWithin).map(({ amount }) => amount)),
    };
  });
  // Adds up the rows, not everything bought, so the summary covers the same months as the list
  // below it.
  const total = (field: 'amount' | 'interest_amount') => BigNumber.sum(0, ...rows.map((row) => row[field]));
  const all = { amount: total('amount'), interest_amount: total('interest_amount') };
  // Each figure is cut to cents by itself, so the months can add up to less than the summary:
  // 1.005 twice shows as "1.00" and "1.00", but "2.01" in all.
  const write = (row: typeof all) => ({ amount: dollars(row.amount), interest_amount: dollars(row.interest_amount) });
  // Nothing at all is the number.
  const isNothing = all.amount.isZero() && all.interest_amount.isZero();
  // The numeric zeros replace the summary alone; the months keep their "0.00" texts.
  return { summary: isNothing ? { amount: 0, interest_amount: 0 } : write(all), by_month: rows.map(write) };
}

/** What lender@example.com has bought from others, sold to them, and offers now. */
function addResales(world: World) {
  const customer = world.customerByEmail('lender@example.com');
  const [bought, sold, wanted] = [506, 503, 509].map((id) => loanByID(world, id));
  // With the customer or a loan absent nothing is added at all, so no half of the set is left
  // behind.
  if (!customer || !bought || !sold || !wanted) return;
  const now = world.clock.now();
  const none = new BigNumber(0);
  const own = { customerID: customer.ID, paid: 0, receivedPrincipal: none, receivedInterest: none };
  // Books an investment together with its money: the same amount leaves available for originator
  // at the same moment, so balance and investments agree.
  const add = (investment: Pick<Investment, 'loan' | 'type' | 'amount' | 'at'>) => {
    const added = addInvestment(world, { ...own, ...investment, status: 'active' });
    const { amount, at } = investment;
    moveDollars(world, added, ['available', 'originator'], { amount, kind: 'loInvest', at });
    return added;
  };
  add({ loan: bought, type: 'void', amount: new BigNumber(425.5), at: now - 12 * day });
  paySeller(
    world,
    add({ loan: sold, type: 'original', amount: new BigNumber(180), at: now - 16 * day }),
    now - 5 * day,
  );
  // This is the 500 dollars that addLenders lent to loan 508, of which 200 are put up for sale.
  const offered = investmentsOf(world, customer).find(({ loan }) => loan.id === 508);
  if (offered) sell(world, offered, '200');
  const offer = { kind: 'loan', amount: new BigNumber(325), rate: wanted.rate, dueAt: dueAt(wanted) } as const;
  buy(world, customer, wanted, offerForSale(world, offer));
}

/** What customers have lent to borrowers of originators: followed, paid and sold. */
export const investments: Area = (api, world) => {
  addResales(world);
  // Goes to the end of the list, while passInvestments was put at its front, so investments stand
  // before sales in it.
  world.passing.push(() => passSales(world));

  const path = 'lo-api/lo-investment';
  // The id comes from the path or, for the payment schedule, from the query; both are text, hence
  // the comparison as strings. Somebody else's investment gives the same 404 as one that doesn't
  // exist.
  const found = ({ customer, params, query }: Call): Investment => {
    const id = params.id ?? query.investment_id;
    const investment = investmentsOf(world, customer).find((one) => String(one.id) === id);
    if (!investment) throw no('not_found', 'Not found.', 404);
    return investment;
  };

  api.get(`${path}/investment-overview/`, ({ customer }) => ({
    invest_amount: world.ledger.balance(customer.ID, 'originator').toNumber(),
  }));
  api.get(`${path}/investment-account-summary/`, (call) => summary(world, call));
  api.get(`${path}/total-investments/`, (call) => totals(world, call));
  api.get(`${path}/investments/`, ({ customer, query }) => {
    const rows = investmentsOf(world, customer).filter((investment) => isListed(investment, query));
    // Newest first, with the higher id first among those made at the same moment, so that pages
    // don't shuffle.
    rows.sort((one, other) => other.at - one.at || other.id - one.id);
    const records = rows.map((investment) => record(world, investment));
    // Who asks for no page wants all.
    return page(records, query.page ? query : { page_size: String(rows.length) });
  });
  api.get(`${path}/investments/:id/`, (call) => record(world, found(call)));
  api.get(`${path}/payment-schedule/`, (call) => {
    const rows = paymentsOf(found(call)).map(({ at, principal, interest }) => ({
      schedule_at: isoDay(at),
      amount: dollars(principal),
      interest: `${dollars(interest)} USD`,
    }));
    return page(rows, call.query);
  });

  // The record is written after the action has run, so the answer shows the investment as the
  // action left it. An action that throws ends the call without a record.
  const change = (action: string, carryOut: (call: Call, investment: Investment) => void) =>
    api.post(`${path}/investments/:id/${action}/`, (call) => {
      const investment = found(call);
      carryOut(call, investment);
      return record(world, investment);
    });
  change('void', ({ body }, investment) => sell(world, investment, body.amount));
  change('cancel-void', (_, investment) => keep(world, investment));
  change('cancel-purchase-void', ({ customer }, investment) => leave(world, customer, investment));
};
