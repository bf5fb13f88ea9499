/*
 * Serves the market of loans: the filtered list, a single loan, investing in one, and the
 * originators with the pages of their own sites. A list call runs through listed, sorted and
 * loanRecord and is cut by page at the end; an investment passes a chain of checks before lend
 * books it. The links to logos and papers that records carry lead back to the outside route, which
 * site answers. The helpers no, dollars and page also shape the answers of the investments area.
 */
import BigNumber from 'bignumber.js';
import { type Area, type Call, Content, Raw, Refusal } from '../../api.ts';
import { pdf } from '../../pdf.ts';
import { day, iso, isoDay } from '../../time.ts';
import type { World } from '../../world.ts';
import {
  dueAt,
  type Loan,
  leastAmount,
  lend,
  loanByID,
  loanStatus,
  loansOf,
  type Payment,
  paymentState,
  scheduleOf,
} from './book.ts';
import { type Originator, originatorByID, originators } from './originators.ts';

/** As this group refuses. */
export const no = (code: string, detail: string, status = 400) => new Refusal(status, { code, detail });

/**
 * Cuts instead of rounding, so an amount is never shown higher than it is: 10.999 becomes "10.99".
 * There are two decimals even for whole dollars.
 */
export const dollars = (amount: BigNumber) => amount.toFixed(2, BigNumber.ROUND_DOWN);

/** What is left of a loan: whole months, and the days beyond them. */
function remaining(world: World, loan: Loan) {
  // A day that has begun counts in full, and a loan past its due date has 0 left. Months are 30
  // days here, so 95 days give 3 terms and 5 days.
  const days = Math.max(Math.ceil((dueAt(loan) - world.clock.now()) / day), 0);
  return { remaining_terms: Math.trunc(days / 30), remaining_term_days: days % 30 };
}
/** In months. */
const timeLeft = (world: World, loan: Loan) => (dueAt(loan) - world.clock.now()) / (30 * day);

/** A loan in a list. */
export const loanRecord = (world: World, loan: Loan) => ({
  id: loan.id,
  lo_id: loan.originator.id,
  lo_name: loan.originator.name,
  lo_rating: loan.originator.rating,
  original_id: loan.number,
  issued_country: loan.countries,
  issued_date: iso(loan.issuedAt),
  rate: loan.rate.toFixed(2),
  term: loan.months,
  ...remaining(world, loan),
  loan_type: loan.types,
  amount: dollars(loan.amount),
  available_amount: dollars(loan.available),
  loan_payment_status: loanStatus(world, loan),
  invest_count: loan.investors,
});

/**
 * The list, the detail's available_to_invest and the invest route all ask this, so they agree on
 * what is open. A loan with exactly 30 days left is already closed, as is one with less than
 * leastAmount available.
 */
const isOpen = (world: World, loan: Loan) => loan.available.gte(leastAmount) && timeLeft(world, loan) > 1;

/**
 * Links in the answers are absolute, built on the host that the client itself called.
 */
const host = ({ headers }: Call) => `http://${headers.host ?? 'localhost'}`;

const paymentRecord = (world: World, loan: Loan, payment: Payment) => {
  const state = paymentState(world, loan, payment);
  // A pending payment is shown to the market as paid, on its scheduled day and with principal and
  // interest together. Other states keep their name and carry null for amount and date.
  const isPaid = state === 'paid' || state === 'pending';
  return {
    scheduled_at: isoDay(payment.at),
    scheduled_amount: dollars(payment.principal),
    scheduled_interest_amount: dollars(payment.interest),
    amount: isPaid ? dollars(payment.principal.plus(payment.interest)) : null,
    paid_date: isPaid ? isoDay(payment.at) : null,
    payment_status: isPaid ? 'paid' : state,
  };
};

function loanDetail(world: World, call: Call, loan: Loan) {
  const { originator } = loan;
  // The status and the issue date in the nested loan are taken from this record, so both levels of
  // the answer say the same.
  const record = loanRecord(world, loan);
  return {
    ...record,
    available_to_invest: isOpen(world, loan),
    loan: {
      created_at: iso(loan.listedAt),
      issued_country: loan.countries,
      currency: originator.currency,
      guarantee: loan.isGuaranteed,
      term: loan.months,
      ...remaining(world, loan),
      payment_type: loan.paymentType,
      loan_payment_status: record.loan_payment_status,
      issued_date: record.issued_date,
      due_date: isoDay(dueAt(loan)),
    },
    loan_originator: {
      id: originator.id,
      name: originator.name,
      legal_entity: originator.legalEntity,
      description: originator.description,
      attachments_logo: logoOf(call, originator),
    },
    payment_schedule: scheduleOf(loan).map((payment) => paymentRecord(world, loan, payment)),
  };
}

/**
 * The logo field is a colour, not an address; having one is what makes the link exist.
 */
const logoOf = (call: Call, { id, logo }: Originator) =>
  logo ? `${host(call)}/outside/originators/${id}/logo.svg` : null;

function originatorRecord(world: World, call: Call, originator: Originator) {
  // Compares by identity, so a loan has to hold the very object from the originators list and not
  // a copy of it.
  const own = loansOf(world).filter((loan) => loan.originator === originator);
  const owed = own.filter((loan) => dueAt(loan) > world.clock.now());
  const sum = (loans: Loan[]) => BigNumber.sum(0, ...loans.map(({ amount }) => amount));
  // A plain mean over the loans, whatever their size: 9 and 12 give "10.50". The divisor of at
  // least 1 turns an originator without loans into "0.00" instead of NaN.
  const rate = own.reduce((all, loan) => all + loan.rate, 0) / Math.max(own.length, 1);
  const paper = (name: string) =>
    originator.hasPapers ? `${host(call)}/outside/originators/${originator.id}/${name}` : null;
  return {
    id: originator.id,
    name: originator.name,
    attachments_logo: logoOf(call, originator),
    updated_at: iso(world.clock.now() - 20 * day),
    loans_originated: dollars(sum(own)),
    loan_portfolio: originator.portfolio,
    rating: originator.rating,
    skin_in_the_game: originator.skin ?? null,
    average_rate: rate.toFixed(2),
    loan_types: originator.types.join(','),
    country: originator.countries,
    market_countries: originator.markets,
    founded: originator.founded,
    employee: originator.employees ?? null,
    created_at: originator.joined,
    currencies: originator.currency,
    total_available_amount: dollars(sum(owed)),
    description: originator.description,
    website: originator.hasPapers ? `${host(call)}/outside/originators/${originator.id}/about.html` : null,
    attachments_financial_report_1: paper('financials.pdf'),
    attachments_financial_report_2: paper('agreement.pdf'),
    attachments_business_overview: paper('presentation.pdf'),
  };
}

/** An interval of the query; 0 and nothing bound nothing. */
function within(query: Call['query'], name: string, read: (text: string) => number = Number) {
  // Reads min_ or max_ plus the name. A missing, empty or unreadable bound becomes 0, as NaN would
  // fail every comparison.
  const bound = (end: string) => (query[`${end}_${name}`] ? read(query[`${end}_${name}`] as string) || 0 : 0);
  const [min, max] = [bound('min'), bound('max')];
  // A max of 0 is no limit. With min_rate=10 alone, 10 and 14.5 pass and 9.99 does not.
  return (value: number) => value >= min && (!max || value <= max);
}

/** A parameter can stand there several times. */
const choices = (value: unknown) => [value].flat().filter(Boolean).map(String);

function listed(world: World, { query }: Call): Loan[] {
  const isTerm = within(query, 'term');
  const isRate = within(query, 'rate');
  const isAmount = within(query, 'available_amount');
  // Date.parse takes a bare day as its midnight in UTC. The loan's issue time is cut to its day
  // below for the same reason: otherwise a loan issued in the afternoon would fall outside a
  // maximum of that very day.
  const isDate = within(query, 'issued_date', Date.parse);
  const [originatorIDs, types, ratings] = [query.lo_id, query.loan_type, query.lo_rating].map(choices) as string[][];
  // No choice lets everything through, and one value in common is enough: a loan of types
  // "personal,car" is found under car. The values are compared as text, so ids are turned into
  // strings first.
  const isChosen = (chosen: string[] | undefined, values: string[]) =>
    !chosen?.length || values.some((value) => chosen.includes(value));
  return loansOf(world).filter(
    (loan) =>
      isOpen(world, loan) &&
      isTerm(timeLeft(world, loan)) &&
      isRate(loan.rate) &&
      isAmount(loan.available.toNumber()) &&
      isDate(Date.parse(isoDay(loan.issuedAt))) &&
      isChosen(originatorIDs, [String(loan.originator.id)]) &&
      isChosen(types, loan.types.split(',')) &&
      isChosen(ratings, [loan.originator.rating]),
  );
}

/**
 * The names that ordering may carry, each with the value to compare. Ratings and types compare as
 * text, so a1 comes before b3, and term goes by the time left, not by the months the loan was made
 * for.
 */
const order: Record<string, (world: World, loan: Loan) => number | string> = {
  invest_count: (_, { investors }) => investors,
  issued_date: (_, { issuedAt }) => issuedAt,
  loan_type: (_, { types }) => types,
  lo_rating: (_, { originator }) => originator.rating,
  term: timeLeft,
  rate: (_, { rate }) => rate,
  available_amount: (_, { available }) => available.toNumber(),
};

function sorted(world: World, loans: Loan[], ordering = ''): Loan[] {
  const fieldOf = order[ordering.replace('-', '')];
  // A missing or unknown name leaves the loans in the order in which they came.
  if (!fieldOf) return loans;
  const turn = ordering.startsWith('-') ? -1 : 1;
  const compare = (one: number | string, other: number | string) => (one < other ? -1 : one > other ? 1 : 0);
  // Sorts a copy, so the caller's array stays as it is. The minus sign turns the comparison alone;
  // equal loans stand by rising id in both directions, which keeps pages steady.
  return [...loans].sort(
    (one, other) => turn * compare(fieldOf(world, one), fieldOf(world, other)) || one.id - other.id,
  );
}

/** A page as this group writes it; there is none beyond the last. */
export function page(rows: unknown[], query: Call['query']): Raw {
  // A missing, unreadable or zero size means 20.
  const size = Number(query.page_size) || 20;
  // Pages count from 1, and anything lower or unreadable is the first. Page 3 of 20 starts at
  // index 40.
  const start = (Math.max(Number(query.page) || 1, 1) - 1) * size;
  // The first page of an empty list is valid and has no results, which is why start has to be
  // above 0. Of 45 rows page 3 holds the last five, and page 4 is refused.
  if (start > 0 && start >= rows.length) throw no('not_found', 'Invalid page.', 404);
  return new Raw({ count: rows.length, results: rows.slice(start, start + size) });
}

const drawLogo = ({ name, logo }: Originator) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 260 100"><rect width="260" height="100" rx="14" fill="${logo}"/>
<text x="130" y="60" font-family="sans-serif" font-size="30" font-weight="700" fill="#fff" text-anchor="middle">${name}</text></svg>`;

/** What stands on an originator's own web site. */
function site(originator: Originator, file: string): Content {
  const { name, legalEntity, description } = originator;
  if (file === 'logo.svg') return new Content(drawLogo(originator), 'image/svg+xml');
  if (file.endsWith('.pdf')) {
    // Breaks the description into lines of at most 90 characters, each ending at white space or at
    // the end of the text, so words stay whole. An empty description matches nothing and adds no
    // lines.
    const lines = [[legalEntity], [''], ...(description.match(/.{1,90}(\s|$)/g) ?? []).map((line) => [line])];
    return new Content(pdf(`${name}: ${file.replace('.pdf', '')}`, lines), 'application/pdf');
  }
  // Any other file name gets this page, about.html among them.
  return new Content(`<!doctype html><meta name="viewport" content="width=device-width"><title>${name}</title>
<body style="font:16px sans-serif;margin:32px"><h1>${name}</h1><p>${description}</p>`);
}

/** The market of loans. */
export const loans: Area = (api, world) => {
  const path = 'lo-api/lo-loan';
  const found = ({ params }: Call): Loan => {
    const loan = loanByID(world, params.id);
    if (!loan) throw no('not_found', 'Not found.', 404);
    return loan;
  };

  api.get(`${path}/loans/`, (call) => {
    const rows = sorted(world, listed(world, call), call.query.ordering);
    return page(
      rows.map((loan) => loanRecord(world, loan)),
      call.query,
    );
  });
  api.get(`${path}/loans/:id/single/`, (call) => loanDetail(world, call, found(call)));
  api.post(`${path}/loans/:id/invest/`, (call) => {
    const { customer, body } = call;
    const loan = found(call);
    // A missing amount becomes NaN, which the check of the least amount then refuses.
    const amount = new BigNumber(body.amount ?? '');
    // From here on each check must throw before lend is reached, since nothing has been booked
    // until then.
    if (!isOpen(world, loan)) throw no('not_found', 'Not found.', 404);
    if (customer.profile.ProSavingUser !== true)
      throw no('not_accredited', 'Only accredited investors can invest.', 403);
    // Written as "not at least" so that NaN is caught as well, which a "less than" would let
    // through. Three decimals such as 10.005 are refused; dp gives null for what is not finite,
    // hence the 0.
    if (!amount.gte(leastAmount) || (amount.dp() ?? 0) > 2) {
      throw no('invalid_amount', `The least you can invest is $${leastAmount}.`);
    }
    if (amount.gt(loan.available)) {
      throw no('not_enough_available', `Only $${loan.available.toFormat()} of this loan can still be invested in.`);
    }
    // Cut to cents, so that the share paid from the customer's own money is an amount that can be
    // written in dollars and cents.
    const own = world.ledger.balance(customer.ID).dp(2, BigNumber.ROUND_DOWN);
    // What the own balance can't cover has to come from the trial balance. For 100 with 80.509 of
    // one's own that is 19.50, and with 100 or more it is 0. A negative balance counts as 0, so
    // the bonus never exceeds the amount.
    const bonus = BigNumber.max(amount.minus(BigNumber.max(own, 0)), 0);
    if (bonus.gt(world.ledger.balance(customer.ID, 'trial'))) throw no('not_enough_balance', 'Not enough balance.');
    const { id, status } = lend(world, customer, loan, { amount, bonus });
    return { id, status, amount: dollars(amount) };
  });

  // The empty query asks for the first page, whatever the client sends; the originators fit on it.
  api.get(`${path}/loan-originators/`, () =>
    page(
      originators.map(({ id, name }) => ({ id, name })),
      {},
    ),
  );
  api.get(`${path}/loan-originators/:id/`, (call) => {
    const originator = originatorByID(call.params.id);
    if (!originator) throw no('not_found', 'Not found.', 404);
    return originatorRecord(world, call, originator);
  });
  api.open.get('outside/originators/:id/:file', ({ params }) => {
    const originator = originatorByID(params.id);
    if (!originator) throw no('not_found', 'Not found.', 404);
    return site(originator, params.file ?? '');
  });
};
