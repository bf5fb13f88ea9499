import { createHash, randomUUID } from 'node:crypto';
import BigNumber from 'bignumber.js';
import { type Area, type Refusal, refuse } from '../api.ts';
import type { Entry } from '../ledger.ts';
import type { Customer, World } from '../world.ts';
import { banksOf, statementsOf } from './bank.ts';
import { webPage } from './mail.ts';

const minute = 60_000;
const day = 1440 * minute;

/** To a bank or by Zelle, as a coin of the wallet, as dollars paid out in a stablecoin, or to another customer. */
type Kind = 'dollars' | 'coin' | 'stablecoin' | 'transfer';

type State =
  /** Waits for the link in an e-mail; unused, the money comes back. */
  | 'confirming'
  /** The same, for the custodian's own link. */
  | 'signing'
  /** Somebody looks at it. */
  | 'approving'
  | 'sending'
  | 'done'
  | 'cancelled'
  | 'timeout'
  | 'failed';

/** Where dollars go. */
interface Payment {
  payment_type: 'email' | 'fiat' | 'plaid' | 'primetrust';
  /** What arrives, in the currency of the bank. */
  fiat_amount: string;
  fiat_currency: string;
  bank_account_name?: string;
  bank_account_number?: string;
  routing_number?: string;
  bank_country?: string;
  /** Somebody else has the same bank account: it waits for a bank statement. */
  isShared?: boolean;
}

/** Where coins go. */
interface Address {
  address: string;
  network?: string;
  memo?: string;
  /** What is paid out, "USDT" for instance; the asset itself when nothing is said. */
  symbol?: string;
}

interface Order {
  kind: Kind;
  /** "USD" when nothing is said. */
  asset?: string;
  /** What was ordered. */
  amount: BigNumber.Value;
  /** Dollars come on top of the amount, coins out of it. */
  fee?: BigNumber.Value;
  note?: string;
  payment?: Payment;
  address?: Address;
  /** The customer who gets a transfer. */
  toID?: number;
  /** Whether somebody has to look at a transfer before it arrives; they do at everything else. */
  needsApproval?: boolean;
  /** When it was ordered, and what became of it: for people who have a past. */
  at?: number;
  state?: State;
}

export interface Withdrawal extends Omit<Order, 'at' | 'amount' | 'fee'> {
  id: number;
  customerID: number;
  asset: string;
  amount: string;
  fee: string;
  state: State;
  createdAt: number;
  /** When its state moves on by itself; never while it waits for a person. */
  movesAt?: number;
  /** What is still to come. */
  steps: State[];
  /** Of the link in the latest e-mail. */
  key?: string;
}

interface Book {
  all: Withdrawal[];
  /** How many of the ledger's entries have been looked at. */
  read: number;
}

/** How long a state lasts: minutes stand for the days of real banks. */
const lasts: Partial<Record<State, number>> = {
  confirming: 15 * minute,
  signing: 15 * minute,
  approving: minute,
  sending: minute,
};

const needsLink = (state: State) => state === 'confirming' || state === 'signing';
const isCustodians = (payment?: Payment) => ['plaid', 'primetrust'].includes(payment?.payment_type ?? '');

const referenceOf = ({ id }: Withdrawal) => `withdrawal-${id}`;

/** What made-up people sent before the book was opened: the ledger knows the money, not the order. */
function fromEntry(world: World, id: number, entry: Entry): Withdrawal {
  const { customerID, asset, kind, note, reference } = entry;
  const amount = new BigNumber(entry.amount).abs().toFixed();
  const order = {
    id,
    customerID,
    asset,
    amount,
    fee: '0',
    createdAt: entry.at,
    note,
    state: 'done' as const,
    steps: [],
  };
  if (kind === 'transfer') {
    const other = world.ledger.entries.find(
      (one) => one.reference === reference && one.kind === kind && one.customerID !== customerID,
    );
    return { ...order, kind, toID: other?.customerID };
  }
  const customer = world.customer(customerID);
  if (asset !== 'USD') {
    const hash = createHash('sha256').update(String(customerID)).digest('hex');
    return { ...order, kind: 'coin', address: { address: `0x${hash.slice(0, 40)}` } };
  }
  const bank = customer && banksOf(world, customer)[0];
  const payment: Payment = {
    payment_type: 'fiat',
    fiat_amount: amount,
    fiat_currency: asset,
    bank_account_name: String(customer?.profile.FullName ?? ''),
    bank_account_number: bank && `**** **** **** ${bank.AccountMask}`,
    bank_country: 'US',
  };
  return { ...order, note: '', kind: 'dollars', payment };
}

function bookOf(world: World): Withdrawal[] {
  const book = world.keep<Book>('withdrawals', () => ({ all: [], read: 0 }));
  const { entries } = world.ledger;
  for (; book.read < entries.length; book.read += 1) {
    const entry = entries[book.read] as Entry;
    const leaves = ['withdrawal', 'transfer'].includes(entry.kind) && entry.account === 'available';
    if (!leaves || entry.amount[0] !== '-' || entry.reference?.startsWith('withdrawal-')) continue;
    book.all.push(fromEntry(world, 810_000 + book.all.length, entry));
  }
  return book.all;
}

const oldestFirst = (one: Withdrawal, other: Withdrawal) => one.createdAt - other.createdAt;

/** Everything that this customer ordered to leave, transfers among it: the oldest first. */
export const withdrawalsOf = (world: World, { ID }: Customer): Withdrawal[] =>
  bookOf(world)
    .filter(({ customerID }) => customerID === ID)
    .sort(oldestFirst);

/** The transfers that have arrived at this customer. */
export const transfersTo = (world: World, { ID }: Customer): Withdrawal[] =>
  bookOf(world)
    .filter(({ toID, state }) => toID === ID && state === 'done')
    .sort(oldestFirst);

/** A part of the balance that can't leave yet. */
export interface Hold {
  /** Dollars. */
  Amount: number;
  Reason: string;
  ValidDate: string;
  /** "deposit" stops every withdrawal. */
  Direction: string;
}

/** What somebody at the platform put on hold. One made-up customer has a deposit that is being looked at. */
const ownHoldsOf = (world: World, { ID }: Customer) =>
  world.keep<Hold[]>(`holds.${ID}`, () => {
    const ValidDate = new Date(world.clock.now() + 3 * day).toISOString();
    const Reason = 'We are looking at your latest deposit. You can withdraw again once that is done.';
    return ID === 1061 ? [{ Amount: 250, Reason, ValidDate, Direction: 'deposit' }] : [];
  });

/** Money from a bank can be called back for a week. */
function holdsOf(world: World, customer: Customer): Hold[] {
  const now = world.clock.now();
  const deposits = world.ledger
    .of(customer.ID, { asset: 'USD', account: 'available', kind: 'deposit', note: 'Bank transfer' })
    .filter(({ at }) => at > now - 7 * day)
    .map(({ amount, at }) => ({
      Amount: Number(amount),
      Reason: '',
      ValidDate: new Date(at + 7 * day).toISOString(),
      Direction: '',
    }));
  return [...ownHoldsOf(world, customer).filter(({ ValidDate }) => Date.parse(ValidDate) > now), ...deposits];
}

/** What can leave now. */
export function withdrawable(world: World, customer: Customer, asset = 'USD'): BigNumber {
  const held = asset === 'USD' ? holdsOf(world, customer).map(({ Amount }) => Amount) : [];
  return BigNumber.max(world.ledger.balance(customer.ID, 'available', asset).minus(BigNumber.sum(0, ...held)), 0);
}

/** Moves its money from one of the customer's accounts to another, or away. */
function move(world: World, order: Withdrawal, kind: string, from: string, to: string | undefined, at: number) {
  const { customerID, asset, amount, fee, note } = order;
  const entry = { customerID, asset, reference: referenceOf(order), note, at };
  const parts: [kind: string, amount: string][] = [[kind, amount]];
  if (order.kind === 'dollars' && Number(fee)) parts.push([`${kind}Fee`, fee]);
  for (const [name, sum] of parts) {
    world.ledger.post({ ...entry, kind: name, account: from, amount: new BigNumber(sum).negated() });
    if (to) world.ledger.post({ ...entry, kind: name, account: to, amount: sum });
  }
}

function become(world: World, order: Withdrawal, state: State, at: number) {
  const kind = order.kind === 'transfer' ? 'transfer' : 'withdrawal';
  Object.assign(order, { state, movesAt: lasts[state] && at + lasts[state] });
  if (order.payment?.isShared && state === 'approving') order.movesAt = undefined;
  if (needsLink(state)) {
    order.key = randomUUID();
    const sender = state === 'signing' ? 'custodian' : 'platform';
    const address = `/outside/confirm-withdrawal?key=${order.key}`;
    world.log(`E-mail of the ${sender} to ${world.customer(order.customerID)?.Email}: ${address}`);
  }
  if (state in lasts) return;
  if (state !== 'done') {
    move(world, order, `${kind}Return`, 'holding', 'available', at);
    return;
  }
  move(world, order, kind, 'holding', undefined, at);
  if (order.toID === undefined) return;
  const { asset, amount, note, toID: customerID } = order;
  const entry = { customerID, asset, amount, note, at, kind, account: 'available' };
  world.ledger.post({ ...entry, reference: referenceOf(order) });
}

/** Everything that an order goes through. */
function stepsOf({ kind, payment, needsApproval }: Order, { profile }: Customer): State[] {
  const isTransfer = kind === 'transfer';
  const steps: [State, boolean][] = [
    ['confirming', profile.WithdrawConfirmedEmailOn === true],
    ['signing', isCustodians(payment)],
    ['approving', !isTransfer || Boolean(needsApproval)],
    ['sending', !isTransfer],
    ['done', true],
  ];
  return steps.filter(([, isTaken]) => isTaken).map(([state]) => state);
}

const goOn = (world: World, order: Withdrawal, at: number) => become(world, order, order.steps.shift() ?? 'done', at);

/** Everything that has happened to the orders by now, whoever's they are. */
function moveOn(world: World) {
  const now = world.clock.now();
  for (const order of bookOf(world)) {
    const { payment, state } = order;
    if (payment?.isShared && state === 'approving' && statementsOf(world).has(String(order.id))) {
      payment.isShared = false;
      order.movesAt = now + minute;
    }
    while (order.movesAt !== undefined && order.movesAt <= now) {
      if (needsLink(order.state)) become(world, order, 'timeout', order.movesAt);
      else goOn(world, order, order.movesAt);
    }
  }
}

const notEnough = refuse(-2003, 'Please make sure your balance is sufficient.');

/**
 * Takes the money off the balance and sends it on its way; refuses what the balance doesn't hold. Customers who want it
 * so get an e-mail first. Groups whose refusals look different give their own.
 */
export function withdraw(world: World, customer: Customer, given: Order, refusal: Refusal = notEnough): Withdrawal {
  const { at = world.clock.now(), state, ...order } = given;
  const asset = order.asset ?? 'USD';
  const [amount, fee] = [new BigNumber(order.amount), new BigNumber(order.fee ?? 0)];
  const total = order.kind === 'dollars' ? amount.plus(fee) : amount;
  const most = state ? world.ledger.balance(customer.ID, 'available', asset) : withdrawable(world, customer, asset);
  if (!amount.gt(0) || !fee.gte(0) || !total.lte(most)) throw refusal;

  const all = bookOf(world);
  const steps = stepsOf(order, customer);
  const withdrawal: Withdrawal = {
    ...order,
    id: 810_000 + all.length,
    customerID: customer.ID,
    asset,
    amount: amount.toFixed(),
    fee: fee.toFixed(),
    state: 'approving',
    createdAt: at,
    steps: state ? steps.slice(steps.indexOf(state) + 1) : steps,
  };
  all.push(withdrawal);
  move(world, withdrawal, order.kind === 'transfer' ? 'transfer' : 'withdrawal', 'available', 'holding', at);
  if (state) become(world, withdrawal, state, at);
  else goOn(world, withdrawal, at);
  return withdrawal;
}

/** Until somebody has sent it. */
const canCancel = ({ state }: Withdrawal) => needsLink(state) || state === 'approving';

/** Stops an order and gives its money back. */
export function cancelWithdrawal(
  world: World,
  customer: Customer,
  id: string | undefined,
  refusal: Refusal = refuse(-9000, 'This order can’t be cancelled any more.'),
): Withdrawal {
  const order = withdrawalsOf(world, customer).find((one) => String(one.id) === id);
  if (!order || !canCancel(order)) throw refusal;
  become(world, order, 'cancelled', world.clock.now());
  return order;
}

const units = (amount: BigNumber.Value, unit: number) => new BigNumber(amount).times(unit).toNumber();
const emailOf = (world: World, ID: number | undefined) => {
  const customer = ID === undefined ? undefined : world.customer(ID);
  return customer && { ID: customer.ID, Email: customer.Email };
};

const reserveStatus: Record<State, number> = {
  confirming: 15,
  signing: 12,
  approving: 13,
  sending: 14,
  done: 7,
  cancelled: 6,
  timeout: 16,
  failed: 11,
};

/** The custodian's payments are kept with everything else that moves the balance, as stablecoins and transfers are. */
export const isReserve = ({ kind, payment }: Withdrawal) =>
  kind === 'transfer' || kind === 'stablecoin' || isCustodians(payment);

/** As "api/reserve/" gives transfers, stablecoins and the custodian's payments. */
export function reserveRecord(world: World, order: Withdrawal) {
  const { payment, address, state } = order;
  const PaymentForm = payment && {
    BankAccountName: payment.bank_account_name,
    BankAccountNumber: payment.bank_account_number,
    RoutingNumber: payment.routing_number,
    FundsTransferType: payment.payment_type === 'plaid' ? 'ach' : 'wire',
    FundsTransferMethodID: payment.payment_type === 'plaid' ? `method-${order.customerID}` : undefined,
  };
  return {
    ID: order.id,
    Amount: units(order.amount, 100),
    Fee: units(order.fee, 100),
    // What a bank pays out has a status of its own.
    Status: payment && state === 'sending' ? 5 : reserveStatus[state],
    ReserveType: payment ? 1 : 2,
    CanCancel: canCancel(order),
    CreatedAt: new Date(order.createdAt).toISOString(),
    User: emailOf(world, order.customerID),
    ToUser: emailOf(world, order.toID) ?? null,
    Note: order.note ?? '',
    FiatCurrency: address?.symbol ?? order.asset,
    ExchangeAmount: address ? units(order.amount, 1e8) : 0,
    WalletAddress: address?.address ?? '',
    ExtRequest: PaymentForm ? JSON.stringify({ PaymentForm }) : '',
    IsDuplicatedBank: payment?.isShared === true,
  };
}

const exchangeStatus: Record<State, string> = {
  confirming: 'pending',
  signing: 'approving',
  approving: 'picked',
  sending: 'picked',
  done: 'transferred',
  cancelled: 'cancelled',
  timeout: 'system_cancelled',
  failed: 'system_rejected',
};

/** Whoever has to hand something in reads that it waits. */
const exchangeStatusOf = ({ state, payment }: Withdrawal) =>
  state === 'approving' && payment?.isShared ? 'approving' : exchangeStatus[state];

/** As "exchange-api/exchange/" lists every withdrawal, and gives those to banks and by Zelle. */
export function exchangeOrder(world: World, order: Withdrawal) {
  const { payment, address, kind, state } = order;
  const reserve = isReserve(order) ? reserveRecord(world, order) : undefined;
  const type = kind === 'coin' ? 'withdraw_collateral' : 'order';
  return {
    id: order.id,
    amount: order.amount,
    fee: order.fee,
    fiat_amount: payment?.fiat_amount ?? order.amount,
    received_amount: state === 'done' ? (payment?.fiat_amount ?? order.amount) : '0',
    fiat_currency: payment?.fiat_currency ?? address?.symbol ?? order.asset,
    payment_type: payment?.payment_type ?? 'crypto',
    status: reserve?.Status ?? (kind === 'coin' ? collateralStatus[state] : exchangeStatusOf(order)),
    type: reserve ? 'reserve' : type,
    reserve_type: reserve?.ReserveType ?? 0,
    ref_number: `TV${order.id}`,
    note: order.note ?? '',
    crypto_address: address?.address ?? '',
    bank: payment && {
      bank_account_name: payment.bank_account_name ?? '',
      bank_account_number: payment.bank_account_number ?? '',
      routing_number: payment.routing_number ?? '',
    },
    can_cancel: canCancel(order),
    created_at: new Date(order.createdAt).toISOString(),
  };
}

const collateralStatus: Record<State, number> = {
  confirming: 5,
  signing: 3,
  approving: 3,
  sending: 0,
  done: 1,
  cancelled: 4,
  timeout: 6,
  failed: 2,
};

/** As the coin wallet's history gives it. The coin is the caller's to describe. */
export function collateralRecord<Coin>(order: Withdrawal, Collateral: Coin) {
  const { id, amount, fee, state, address } = order;
  const isSent = state === 'sending' || state === 'done';
  return {
    ID: id,
    Type: 1,
    Status: collateralStatus[state],
    CollateralAmount: units(amount, 1e8),
    Fee: units(fee, 1e8),
    VerifiedAmount: state === 'done' ? units(new BigNumber(amount).minus(fee), 1e8) : 0,
    Receiver: address?.address ?? '',
    Memo: address?.memo ?? '',
    TxHash: isSent ? `0x${createHash('sha256').update(referenceOf(order)).digest('hex')}` : '',
    CanCancel: canCancel(order),
    CreatedAt: new Date(order.createdAt).toISOString(),
    Collateral,
    CollateralUser: { Address: address?.address ?? '' },
  };
}

/** The one book of what leaves: dollars, coins and transfers, each on its way for a while. */
export const withdrawals: Area = (api, world) => {
  // Before the interest of the days that have passed is paid.
  world.passing.unshift(() => moveOn(world));

  api.post('api/reserve/get-available-withdraw', ({ customer }) =>
    withdrawable(world, customer).times(100).integerValue(BigNumber.ROUND_DOWN).toNumber(),
  );
  api.post('api/reserve/get-hold-withdraw-detail', ({ customer }) => holdsOf(world, customer));

  api.open.get('outside/confirm-withdrawal', ({ query: { key } }) => {
    moveOn(world);
    const order = bookOf(world).find((one) => key && one.key === key && needsLink(one.state));
    if (!order) return webPage('This link has been used', '<p>Please look at the order in the application.</p>');
    goOn(world, order, world.clock.now());
    return webPage('Your order is confirmed', '<p>Your money is on its way.</p>');
  });
};
