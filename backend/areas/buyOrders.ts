import BigNumber from 'bignumber.js';
import { day, iso, minute } from '../time.ts';
import type { Customer, World } from '../world.ts';
import type { Bank } from './bank.ts';
import { giveTickets } from './lottery/book.ts';
import { membershipLevel } from './membership/levels.ts';

/** Where the money of a wire lands, under the keys of the custodian's newer accounts. */
const ownAccount = (ref_number: string) => ({
  'account-number': `9920${ref_number.replace(/\D/g, '')}`,
  'depository-bank-name': 'Cascade Federal Bank',
  'beneficiary-address': '330 South Rampart, Las Vegas, NV 89145',
  'credit-to': 'Prime Trust FBO Tarvelle',
  'bank-address': '1200 Pine Street, Seattle, WA 98101',
  'bank-phone': '+1 206 555 0119',
  'routing-number': '125008547',
});

/** What became of one ACH transfer, as the application reads it. */
export interface Transfer {
  amount: string;
  status: 'success' | 'fail';
  code: string;
  detail: Record<string, unknown>;
  instant_credit: string;
}

/** An order to take money in. "picked" waits for the customer's wire or Zelle payment, "transferred" is paid. */
export interface BuyOrder {
  id: number;
  amount: string;
  received_amount: string;
  fiat_amount: string;
  fiat_currency: string;
  payment_type: string;
  status: 'picked' | 'transferring_fiat' | 'approving' | 'transferred' | 'cancelled' | 'system_cancelled';
  ref_number: string;
  created_at: string;
  term: number;
  term_rate: number;
  note: string;
  new_pt_flow: boolean;
  bank_detail?: Record<string, string>;
  plaid_detail?: Transfer;
}

const names: Record<string, string> = {
  email: 'Zelle',
  primetrust: 'Wire transfer',
  plaid: 'Bank transfer',
  fiat: 'Bank transfer',
};
/** How long money is under way: minutes stand for the days of real banks. */
const underway: Record<string, number> = {
  email: minute,
  primetrust: minute,
  plaid: 2 * minute,
  // Its customer still chooses how to pay.
  fiat: 5 * minute,
};

const nextID = (world: World) => {
  const last = world.keep('buyOrderID', () => ({ ID: 52_100 }));
  last.ID += 1;
  return last.ID;
};

function newOrder(world: World, payment_type: string, amount: BigNumber.Value, more: Partial<BuyOrder> = {}): BuyOrder {
  const id = nextID(world);
  return {
    id,
    amount: new BigNumber(amount).toFixed(),
    received_amount: '0',
    fiat_amount: new BigNumber(amount).toFixed(),
    fiat_currency: 'USD',
    payment_type,
    status: 'picked',
    ref_number: `TV${id}`,
    created_at: world.clock.iso(),
    term: 0,
    term_rate: 4,
    note: '',
    new_pt_flow: false,
    ...more,
  };
}

/** The oldest first. What a customer deposited before the backend started was ordered too. */
export const buyOrdersOf = (world: World, { ID }: Customer) =>
  world.keep<BuyOrder[]>(`buyOrders.${ID}`, () =>
    world.ledger.of(ID, { kind: 'deposit', asset: 'USD', account: 'available' }).map(({ amount, note, at }) => {
      const type = Object.keys(names).find((key) => names[key] === note) ?? 'primetrust';
      const created_at = iso(at);
      return newOrder(world, type, amount, { status: 'transferred', received_amount: amount, created_at });
    }),
  );

export function addOrder(world: World, customer: Customer, type: string, amount: BigNumber.Value, more = {}) {
  const orders = buyOrdersOf(world, customer);
  const order = newOrder(world, type, amount, more);
  if (type === 'primetrust' && customer.profile.TaxCountry !== 'US') {
    Object.assign(order, { new_pt_flow: true, bank_detail: ownAccount(order.ref_number) });
  }
  orders.push(order);
  return order;
}

/** Dollars that the platform advances on a transfer: the balance and 1,000 more, 5,000 at most. */
export function creditLeft(world: World, { ID }: Customer): BigNumber {
  const advanced = world.ledger.balance(ID, 'instantCredit');
  return BigNumber.max(BigNumber.min(world.ledger.balance(ID).plus(1000), 5000).minus(advanced), 0).dp(
    2,
    BigNumber.ROUND_DOWN,
  );
}

/** Advances money on an order; less than nothing takes it back. */
export function advance(world: World, { ID }: Customer, { id }: BuyOrder, amount: BigNumber, at = world.clock.now()) {
  if (amount.isZero()) return;
  const account = 'instantCredit';
  world.ledger.post({ customerID: ID, asset: 'USD', account, kind: account, reference: `deposit-${id}`, amount, at });
}

/** Wires of 5,000 dollars and more: their fee is given back, once in a week. */
function returnWireFee(world: World, { ID }: Customer, order: BuyOrder, at: number) {
  const returned = world.ledger.of(ID, { kind: 'wireFee' }).some((entry) => entry.at > at - 7 * day);
  if (order.payment_type !== 'primetrust' || returned || new BigNumber(order.amount).lt(5000)) return;
  const entry = { customerID: ID, asset: 'USD', account: 'available', kind: 'wireFee', note: 'Wire fee credit' };
  world.ledger.post({ ...entry, amount: 25, reference: `deposit-${order.id}`, at });
}

/** Dollars of a first deposit that bring a ticket of the lottery. */
export const ticketPrice = 100;

/** The money that has arrived by now. The backend plays the customer's bank as well: every order is paid. */
export function receiveMoney(world: World, customer: Customer) {
  for (const order of buyOrdersOf(world, customer)) {
    const at = Date.parse(order.created_at) + (underway[order.payment_type] ?? minute);
    if (!['picked', 'transferring_fiat'].includes(order.status) || at > world.clock.now()) continue;
    const { id, amount, payment_type, plaid_detail } = order;
    order.status = 'transferred';
    order.received_amount = amount;
    advance(world, customer, order, new BigNumber(plaid_detail?.instant_credit ?? 0).negated(), at);
    const isFirst = world.ledger.of(customer.ID, { kind: 'deposit' }).length === 0;
    const entry = { customerID: customer.ID, asset: 'USD', account: 'available', kind: 'deposit', amount, at };
    world.ledger.post({ ...entry, note: names[payment_type], reference: `deposit-${id}` });
    returnWireFee(world, customer, order, at);
    const tickets = new BigNumber(amount).idiv(ticketPrice).toNumber();
    if (isFirst && tickets > 0) giveTickets(world, customer, tickets, 'deposit');
  }
}

/** What the platform allows a customer to take from linked banks. */
export function achAllowance(world: World, customer: Customer) {
  const orders = buyOrdersOf(world, customer).filter((order) => order.payment_type === 'plaid');
  const sent = orders.filter((order) => !order.status.endsWith('cancelled'));
  const score = 5 * orders.filter((order) => order.status === 'transferred').length;
  const active = sent.filter((order) => order.status !== 'transferred').length;
  const recent = sent.filter((order) => Date.parse(order.created_at) > world.clock.now() - 30 * day).length;
  const isGold = membershipLevel(world, customer) > 0;
  const MaxPendingTx = Math.min(1 + Number(isGold) + Math.floor(score / 30), 5);
  const RemainTx = Math.max(Math.min(MaxPendingTx - active, 10 - recent), 0);
  return { score, MaxPendingTx, RemainTx, TotalAchTx: sent.length };
}

/** Percent of a bank account that can be taken, by the customer's score. */
const shareOf = (score: number) => [70, 50, 40, 30][[15, 10, 5, 0].findIndex((from) => score >= from)] ?? 0;

/** Dollars in a bank account: ten for each unit of its last digits, so that a developer can choose a poor one. */
const balanceOf = ({ AccountMask }: Bank) => (Number(AccountMask) || 4000) * 10;

/** Whether this much can be taken from a bank account now: the first rule that forbids it. */
export function judge(world: World, customer: Customer, bank: Bank, amount: string): Omit<Transfer, 'instant_credit'> {
  const { score, MaxPendingTx, RemainTx } = achAllowance(world, customer);
  const underwayNow = buyOrdersOf(world, customer).filter(
    (order) => order.note === String(bank.ID) && ['transferring_fiat', 'approving'].includes(order.status),
  );
  const taken = BigNumber.sum(0, amount, ...underwayNow.map((order) => order.amount));
  const LimitBalance = (balanceOf(bank) * shareOf(score)) / 100;
  const rules: [code: string, isBroken: boolean][] = [
    ['plaid_bank_black_list', bank.IsBlacklist],
    ['plaid_unable_to_access_linked_bank', bank.VerificationStatus !== ''],
    ['plaid_reach_limit', RemainTx === 0],
    ['insufficient_bank_account', taken.gt(LimitBalance)],
    // Close to the limit: somebody looks at a statement first.
    ['plaid_high_risk', taken.gt(LimitBalance * 0.8)],
  ];
  const code = rules.find(([, isBroken]) => isBroken)?.[0] ?? '';
  const detail = {
    AvailableBalance: balanceOf(bank),
    LimitBalance,
    LimitBalancePer: shareOf(score),
    AccountMask: bank.AccountMask,
    InstitutionName: bank.InstitutionName,
    MaxPendingTx,
    RemainTx,
  };
  return { amount, status: code ? 'fail' : 'success', code, detail };
}
