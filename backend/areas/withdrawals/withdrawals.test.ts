/*
 * Tests withdrawals from the order to the moment when the money has left, arrived or come back.
 * Each test has a backend of its own with a stopped clock; it places orders through the book,
 * moves time with pass, and compares the order's state with the available and held balances. A few
 * go through the HTTP interface or open a link from the log instead. The setup has to stop the
 * clock before it posts money, as entries take their time from it.
 */
import { startBackend } from '../../server';
import { minute } from '../../time.ts';
import type { Customer, World } from '../../world';
import { interestRhythm } from '../history';
import { cancelWithdrawal, transfersTo, withdraw, withdrawalsOf } from './book';
import { collateralRecord, exchangeOrder, reserveRecord } from './records';

/**
 * Set anew before each test, so neither orders nor balances carry over.
 */
let world: World;
let customer: Customer;
let friend: Customer;
let close: () => Promise<void>;
let url: string;
let log: string[];

/** Somebody with 1,000 dollars and a bitcoin. */
beforeEach(async () => {
  ({ world, close, url } = await startBackend());
  log = [];
  // Links from e-mails are read from these lines, so the log has to be caught before an order is
  // placed.
  world.log = (text) => log.push(text);
  // No day ends meanwhile, which would bring interest.
  interestRhythm(world).every = 1440 * minute;
  // One minute past the next midnight in UTC, which leaves 1,439 minutes of that day. The longest
  // test moves 15.
  world.clock.stop(Math.ceil(Date.now() / 86_400_000) * 86_400_000 + minute);
  // A copy with a profile of its own: a test can switch a setting on without changing the object
  // that the world gave.
  customer = { ...world.customerByEmail('new@example.com')!, profile: {} };
  friend = world.customerByEmail('grace@example.com')!;
  for (const [asset, amount] of [['USD', 1000] as const, ['BTC', 1] as const]) {
    world.ledger.post({ customerID: customer.ID, asset, account: 'available', amount, kind: 'deposit' });
  }
  // The interest of the past.
  pass(0);
});
afterEach(() => close());

/**
 * The clock moves first, then the world's passing functions run for the friend. The customer's
 * orders have to go on although somebody else asks. All the minutes pass in one move, so pass(2)
 * must carry an order through two steps.
 */
const pass = (minutes: number) => {
  world.clock.move(minutes * minute);
  // Whoever asks.
  for (const one of world.passing) one(friend);
};
/**
 * Gives [available, holding]. The default customer is looked up at each call, after the setup has
 * filled it.
 */
const money = (asset = 'USD', { ID } = customer) =>
  ['available', 'holding'].map((account) => world.ledger.balance(ID, account, asset).toNumber());
const payment = { payment_type: 'email', fiat_amount: '100', fiat_currency: 'USD' } as const;

test('dollars wait, are sent, and have left with their fee', () => {
  // The fee comes on top: 1000 - 102.5 leaves 897.5, and 102.5 is held until the order is done.
  const order = withdraw(world, customer, { kind: 'dollars', amount: 100, fee: 2.5, payment });
  expect([order.state, ...money()]).toEqual(['approving', 897.5, 102.5]);
  pass(1);
  expect([order.state, ...money()]).toEqual(['sending', 897.5, 102.5]);
  // Once it is being sent, it is too late to cancel.
  expect(() => cancelWithdrawal(world, customer, String(order.id))).toThrow();
  pass(1);
  expect([order.state, ...money()]).toEqual(['done', 897.5, 0]);
  expect(exchangeOrder(world, order)).toMatchObject({ amount: '100', status: 'transferred', type: 'order' });
});

test('the fee of coins is part of what leaves', () => {
  // Only 0.5 is held, not 0.5005: the receiver gets 0.4995, which is 49,950,000 in units of 1e-8.
  const order = withdraw(world, customer, { kind: 'coin', asset: 'BTC', amount: 0.5, fee: 0.0005 });
  expect(money('BTC')).toEqual([0.5, 0.5]);
  pass(2);
  expect(money('BTC')).toEqual([0.5, 0]);
  const record = { CollateralAmount: 50_000_000, Fee: 50_000, VerifiedAmount: 49_950_000, Status: 1 };
  expect(collateralRecord(order, null)).toMatchObject(record);
  expect(exchangeOrder(world, order)).toMatchObject({ fiat_amount: '0.5', received_amount: '0.4995' });
});

test('a transfer arrives at once, a large one once somebody has looked at it', () => {
  const before = money('USD', friend)[0]!;
  // The small one leaves nothing held, while the large one holds its 900: 1000 - 40 - 900 = 60.
  const transfer = { kind: 'transfer', amount: 40, note: 'Lunch', toID: friend.ID } as const;
  withdraw(world, customer, transfer);
  const large = withdraw(world, customer, { ...transfer, amount: 900, needsApproval: true });
  // The friend's balance has a past of its own, so it is compared with what it was before, and to
  // six places because the sum is made in binary numbers.
  expect([...money(), money('USD', friend)[0]]).toEqual([60, 900, expect.closeTo(before + 40, 6)]);
  pass(1);
  expect([...money(), money('USD', friend)[0]]).toEqual([60, 0, expect.closeTo(before + 940, 6)]);
  // The very same object and not a copy, which is why the tests can read order.state after time
  // has passed.
  expect(transfersTo(world, friend).at(-1)).toBe(large);
  expect(reserveRecord(world, large)).toMatchObject({ Amount: 90_000, Status: 7, ToUser: { Email: friend.Email } });
});

test('a cancelled order gives everything back, once', () => {
  const { id } = withdraw(world, customer, { kind: 'dollars', amount: 100, fee: 2.5, payment });
  // Knowing the number of an order isn't enough: it must be one's own.
  expect(() => cancelWithdrawal(world, friend, String(id))).toThrow();
  cancelWithdrawal(world, customer, String(id));
  expect(() => cancelWithdrawal(world, customer, String(id))).toThrow();
  // Long enough for the order to have been sent, had its steps gone on after the cancelling.
  pass(5);
  expect(money()).toEqual([1000, 0]);
});

test('nothing leaves that is not there', () => {
  const order = { kind: 'dollars', payment } as const;
  // The amount alone would fit; with its fee it is a cent too much.
  expect(() => withdraw(world, customer, { ...order, amount: 1000, fee: 0.01 })).toThrow();
  expect(() => withdraw(world, customer, { ...order, amount: -5 })).toThrow();
  expect(() => withdraw(world, customer, { ...order, amount: 'NaN' })).toThrow();
  // Takes the balance to exactly zero, which is allowed. The refused orders around it must leave
  // no trace in the book.
  withdraw(world, customer, { ...order, amount: 1000 });
  expect(() => withdraw(world, customer, { ...order, amount: 0.01 })).toThrow();
  expect(withdrawalsOf(world, customer)).toHaveLength(1);
});

/** `Amount` in cents, as the application sends it. */
async function transfer(Amount: number) {
  world.sessions.set('key', { customerID: friend.ID, expires: Number.POSITIVE_INFINITY });
  const answer = await fetch(`${url}api/reserve/transfer`, {
    method: 'POST',
    headers: { authorization: 'Bearer key', 'content-type': 'application/json' },
    body: JSON.stringify({ Type: 0, To: 'ada@example.com', Amount }),
  });
  return answer.json();
}

test.each([
  ['more than there is', 10, -2003],
  ['a part of a gift', -20, -2015],
])('%s can’t be sent, and the refusal says why', async (_case, more, code) => {
  // The bonus of 50 counts in the balance but can't be sent. With a balance of 150.50, the first
  // case asks for 160, more than there is; the second asks for 130, which would leave 20 of the
  // 50.
  const entry = { customerID: friend.ID, asset: 'USD', account: 'available' };
  world.ledger.post({ ...entry, amount: 50, kind: 'bonus' });
  const [balance = 0] = money('USD', friend);
  expect((await transfer(Math.floor(balance) * 100 + more * 100)).Error.Code).toBe(code);
  expect(money('USD', friend)).toEqual([balance, 0]);
});

test('of a typed part of a cent nothing leaves, as it was confirmed', async () => {
  const [balance = 0] = money('USD', friend);
  // 1234.5 cents send 12.34 dollars: the half cent is cut off, not rounded up to 12.35.
  await transfer(1234.5);
  expect(money('USD', friend)[0]).toBeCloseTo(balance - 12.34, 6);
});

test('an order that waits for the link in an e-mail goes on with it, and comes back without', async () => {
  customer.profile.WithdrawConfirmedEmailOn = true;
  const transfer = { kind: 'transfer', amount: 40, toID: friend.ID } as const;
  // Both hold their 40 while they wait. The first line of the log belongs to the order placed
  // first, so its link moves that one alone.
  const [used, unused] = [withdraw(world, customer, transfer), withdraw(world, customer, transfer)];
  expect(money()).toEqual([920, 80]);
  const [, link] = /: (\/outside\S+)/.exec(log[0]!) ?? [];
  await fetch(new URL(link!, url));
  expect([used.state, unused.state, ...money()]).toEqual(['done', 'confirming', 920, 40]);
  // The unused link runs out within 15 minutes, and its 40 come back: 920 + 40 = 960.
  pass(15);
  expect([unused.state, ...money()]).toEqual(['timeout', 960, 0]);
});

test('the custodian has a link of its own', async () => {
  const order = withdraw(world, customer, {
    kind: 'dollars',
    amount: 100,
    payment: { ...payment, payment_type: 'plaid' },
  });
  // Status 12 is signing, where an order by e-mail link would show 15.
  expect(reserveRecord(world, order)).toMatchObject({ Status: 12, ReserveType: 1, CanCancel: true });
  await fetch(new URL(/outside\S+/.exec(log[0]!)![0], url));
  pass(2);
  expect([order.state, ...money()]).toEqual(['done', 900, 0]);
});

test('the past is in the book, from both sides', () => {
  const ada = world.customerByEmail('ada@example.com')!;
  const { ID } = ada;
  const sent = withdrawalsOf(world, ada).filter(({ kind }) => kind === 'transfer');
  expect(sent.map(({ note, toID }) => [note, toID])).toContainEqual(['Birthday present', friend.ID]);
  expect(transfersTo(world, ada).map(({ note, customerID }) => [note, customerID])).toContainEqual([
    'Rent share',
    friend.ID,
  ]);
  // Each withdrawal in Ada's ledger must show up as one order, with none lost or made twice.
  const left = world.ledger.of(ID, { kind: 'withdrawal' }).length;
  expect(withdrawalsOf(world, ada).filter(({ kind }) => kind !== 'transfer')).toHaveLength(left);
});
