/*
 * Takes deposits in dollars and tells how they can be paid. An order by Zelle, by wire or with its
 * method left open is simply added, while one from a linked bank is split into transfers that are
 * judged, stored and advanced one by one. Transfers judged high-risk wait as approving until a
 * statement is uploaded, which sends them on their way. The remaining routes report instructions,
 * limits and the allowance for bank transfers.
 */
import BigNumber from 'bignumber.js';
import { type Area, type Call, refuse, refuseFlat } from '../api.ts';
import { day, iso } from '../time.ts';
import type { Customer, World } from '../world.ts';
import { banksOf } from './bank.ts';
import {
  achAllowance,
  addOrder,
  advance,
  type BuyOrder,
  buyOrdersOf,
  creditLeft,
  judge,
  receiveMoney,
  type Transfer,
} from './buyOrders.ts';
import { needCaptcha } from './captcha.ts';

const largestTransfer = 5000;

/** One amount for each transfer from a bank. */
function splitAmount(amount: BigNumber.Value): string[] {
  // For 12000 the count is 2.4 rounded up to 3, so the parts are 5000, 5000 and 2000. An exact
  // 10000 gives two parts of 5000, never a trailing zero. Zero, negative and unreadable amounts
  // give no parts.
  const whole = new BigNumber(amount);
  if (!whole.gt(0)) return [];
  const count = whole.div(largestTransfer).integerValue(BigNumber.ROUND_CEIL).toNumber();
  const last = whole.minus(largestTransfer * (count - 1));
  return [...Array.from({ length: count - 1 }, () => String(largestTransfer)), last.toFixed()];
}

/**
 * The order route holds an amount against its method's limit, except for plaid, where the limit is
 * the size of one transfer and larger amounts are split.
 */
const methods = (customer: Call['customer']) => [
  {
    payment_type: 'email',
    limit: 2000,
    // Zelle is for people with a bank in the United States.
    available: customer.profile.TaxCountry === undefined || customer.profile.TaxCountry === 'US',
    code: 'user',
  },
  { payment_type: 'plaid', limit: largestTransfer, available: true },
  {
    payment_type: 'primetrust',
    limit: 500_000,
    available: true,
    desc2: 'invest.bank_info.no_fee_credit',
    desc3: 'invest.bank_info.no_fee_credit_desc',
  },
];
/** Of an order whose way to pay is chosen once it exists. */
const openMethod = { payment_type: 'fiat', limit: 500_000 };
const leastAmount = 10;

const entries = (record: Record<string, string>) => Object.entries(record).map(([key, value]) => ({ key, value }));
const instructions = {
  zelle: entries({
    email: 'deposits@tarvelle.example',
    account_name: 'Tarvelle Savings LLC',
    account_type: 'Business checking',
  }),
  fiat: {
    // The custodian calls the bank the account and the other way round.
    primetrust: entries({
      account_number: '9920118845',
      account_name: 'Cascade Federal Bank',
      account_address: '330 South Rampart, Las Vegas, NV 89145',
      account_type: 'Checking',
      bank_name: 'Prime Trust FBO Tarvelle',
      bank_address: '1200 Pine Street, Seattle, WA 98101',
      bank_phone: '+1 206 555 0119',
      routing_number_wire: '125008547',
      swift_code: 'CSFBUS6S',
    }),
  },
};

/**
 * Result is the index of the right answer, counted from 0.
 */
const quiz = [
  {
    Question: 'How long must the money for an ACH transfer stay in your bank account?',
    Answers: ['Until I click Submit', 'At least the next 48 hours', 'It doesn’t need to be there'],
    Result: 1,
  },
  {
    Question: 'What happens when an ACH transfer is reversed?',
    Answers: ['Nothing, I can simply try again', 'I get my fee back', 'I pay a fee and my account is suspended'],
    Result: 2,
  },
  {
    Question: 'Which account can you send an ACH transfer from?',
    Answers: ['A US checking account in my own name', 'Any account of a friend', 'A credit card'],
    Result: 0,
  },
];

/**
 * An order whose way to pay was open has been given to a bank. It isn't paid again, nor at all when the bank refused: the
 * bank's own transfers tell what became of it.
 */
function closeOpenOrder(world: World, customer: Customer, amount: BigNumber) {
  // Takes the newest open order that is still picked and has the same amount. The amounts are
  // compared as numbers, so 100 matches "100.00". Without a match nothing changes.
  const open = buyOrdersOf(world, customer).findLast(
    (order) => order.payment_type === openMethod.payment_type && order.status === 'picked' && amount.eq(order.amount),
  );
  if (open) open.status = 'cancelled';
}

/** Takes the amount from a linked bank, in as many transfers as it needs. */
function takeFromBank(world: World, { customer, body }: Call, amount: BigNumber): BuyOrder[] {
  const bank = banksOf(world, customer).find((one) => one.ID === Number(body.note));
  if (!bank) throw refuseFlat('bank_not_found', 'This bank account is not linked any more.');
  // The order of steps matters: each part is added and advanced before the next one is judged, and
  // the remaining credit is asked for afresh each time.
  const orders = splitAmount(amount).map((part) => {
    const found = judge(world, customer, bank, part);
    const isGood = found.status === 'success';
    // With 3000 of credit left, a good part of 5000 gets 3000 at once. A refused part gets none.
    const credit = isGood ? BigNumber.min(part, creditLeft(world, customer)) : new BigNumber(0);
    const plaid_detail: Transfer = { ...found, instant_credit: credit.toFixed() };
    // A high-risk part can still be rescued by the upload route, which looks for approving orders.
    // Any other refusal is final.
    const waits = found.code === 'plaid_high_risk' ? 'approving' : 'system_cancelled';
    const status = isGood ? 'transferring_fiat' : waits;
    const order = addOrder(world, customer, 'plaid', part, { status, note: String(bank.ID), plaid_detail });
    // The id exists only once the order has been added, so the detail gets it here, before the
    // order advances.
    plaid_detail.detail.LogID = order.id;
    advance(world, customer, order, credit);
    return order;
  });
  closeOpenOrder(world, customer, amount);
  return orders;
}

/** Dollars on their way in: by Zelle, by wire, and from linked banks. */
export const depositFiat: Area = (api, world) => {
  // Before the interest of the days that have passed is paid.
  world.passing.unshift((customer) => receiveMoney(world, customer));

  // Without the country US in the query only primetrust is listed. Methods closed to this customer
  // stay in the list with their available flag off.
  api.get('exchange-api/exchange/public-buy-methods/', ({ customer, query }) =>
    methods(customer).filter(({ payment_type }) => query.country === 'US' || payment_type === 'primetrust'),
  );
  api.get('exchange-api/exchange/deposit-banks/', () => instructions);
  api.get('exchange-api/exchange/buy-amount/', ({ query }) => {
    const amount = new BigNumber(query.fiat_amount ?? '');
    // A missing or unreadable amount becomes NaN, which isn't greater than 0 and so is refused
    // too.
    if (!amount.gt(0)) throw refuseFlat('invalid_amount', 'Please enter an amount.');
    return { amount: amount.toFixed(), is_crypto: false };
  });

  api.post('exchange-api/exchange/buy-orders/', (call) => {
    const { customer, body, headers } = call;
    needCaptcha(world, headers, refuseFlat('invalid_captcha', 'invalid recaptcha', 403));
    if (![6, 7].includes(Number(customer.profile.VerifiedLevel))) {
      throw refuseFlat('need_kyc', 'Please verify your identity before you deposit.');
    }
    // The open method is accepted here although the public list doesn't show it. It has no
    // available field, hence the check with "in" below.
    const method = [...methods(customer), openMethod].find(({ payment_type }) => payment_type === body.payment_type);
    const amount = new BigNumber(body.fiat_amount ?? '');
    if (!method || ('available' in method && !method.available))
      throw refuseFlat('invalid_payment_type', 'Please choose another way to pay.');
    // Written as a negated comparison so that NaN is refused as well.
    if (!amount.gte(leastAmount)) throw refuseFlat('invalid_amount', `The least you can deposit is $${leastAmount}.`);
    // Trailing zeros don't count: 10.500 has one decimal place and passes, 10.505 has three and
    // doesn't.
    if ((amount.dp() ?? 0) > 2) throw refuseFlat('invalid_amount', 'Please enter dollars and cents.');
    // This has to come before the limit check, which would refuse the amounts above 5000 that
    // splitting is for. The answer is a list of orders here, a single order below.
    if (method.payment_type === 'plaid') return takeFromBank(world, call, amount);
    if (amount.gt(method.limit)) throw refuseFlat('invalid_amount', `The most you can deposit is $${method.limit}.`);
    return addOrder(world, customer, method.payment_type, amount);
  });
  // Searches only the customer's own orders, so the id of somebody else's order is answered like
  // an unknown one.
  api.get('exchange-api/exchange/buy-orders/:id/', ({ customer, params }) => {
    const order = buyOrdersOf(world, customer).find(({ id }) => String(id) === params.id);
    if (!order) throw refuseFlat('not_found', 'Not found.', 404);
    return order;
  });

  api.get('exchange-api/exchange/plaid-split/', ({ query }) => splitAmount(query.amount ?? 0));
  api.get('api/plaid/quiz', () => quiz);
  api.get('api/reserve/get-credit-score', ({ customer }) => ({ Score: achAllowance(world, customer).score }));
  api.get('api/reserve/get-remain-ach', ({ customer }) => {
    const { MaxPendingTx, RemainTx, TotalAchTx } = achAllowance(world, customer);
    // Both remaining amounts are in cents: two transfers left make 2 × 5000 × 100 = 1000000.
    return {
      MaxPendingTx,
      RemainTx,
      TotalAchTx,
      RemainInstantCredit: creditLeft(world, customer).times(100).toNumber(),
      RemainAmount: RemainTx * largestTransfer * 100,
      ResetTime: iso(world.clock.now() + day),
    };
  });

  // The statement that somebody asked for: the transfer goes on its way.
  api.put('api/reserve/ach-risk/upload/:id', ({ customer, params, body, headers }) => {
    needCaptcha(world, headers);
    // Only approving orders can be helped by a statement; the id of an order in any other state is
    // refused like an unknown one.
    const waiting = buyOrdersOf(world, customer).filter(({ status }) => status === 'approving');
    const order = waiting.find(({ id }) => String(id) === params.id);
    if (!order) throw refuse(-9000, 'invalid argument');
    if (!Buffer.isBuffer(body) || !body.includes('name="file"')) throw refuse(-9000, 'Please choose a file.');
    // It speaks for everything that this bank is to pay.
    for (const one of waiting.filter(({ note }) => note === order.note)) {
      // Orders from a linked bank carry the bank's ID as their note, which is how the sibling
      // parts of a split deposit are found. Their creation time starts again from now.
      Object.assign(one, { status: 'transferring_fiat', created_at: world.clock.iso() });
    }
    return true;
  });
};
