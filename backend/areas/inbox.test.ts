/*
 * Drives the inbox through real requests to a backend made for each test, and shapes the past by
 * posting to its ledger and moving its clock. Messages about money and terms are not written when
 * the money moves but when the customer next asks something, so many tests send a request merely
 * to let the world catch up. The order of posting, moving and asking is therefore part of what is
 * tested. The lists are read as a customer with a fresh account, whose inbox starts out empty.
 */
import BigNumber from 'bignumber.js';
import { askBackend, backendForEachTest, giveKey } from '../forTests';
import { day, hour, minute, second } from '../time';
import type { Customer } from '../world';
import { payInterest } from './history';
import { dollars, tell, wordsFor } from './inbox';
import { place } from './invest/book';
import { buyAlerts } from './notificationSettings';
import { placeOf } from './outside';
import { offerForSale } from './secondaryMarket/market';
import { withdraw } from './withdrawals/book';

const backend = backendForEachTest();
let customer: Customer;

beforeEach(() => {
  const { world } = backend;
  customer = world.customerByEmail('new@example.com')!;
  giveKey(world, customer);
});

const inbox = 'api/auth/notification';

const ask = async (path: string, method = 'GET', body?: object) =>
  (await askBackend(backend.url + path, { method, body })).told;
/**
 * The titles of one tab, newest first; of messages from the same moment, the later one leads.
 */
const titles = async (category: number) =>
  (await ask(`${inbox}?page=1&limit=20&category=${category}`)).Result.map(
    ({ ViewingTitle }: { ViewingTitle: string }) => ViewingTitle,
  );
const unread = async () => (await ask('api/auth/unread-notification')).Result;

test('what an area tells stands in its tab until it is read or cleared, for its customer alone', async () => {
  const { world } = backend;
  // Both lottery messages belong to tab 0 and the system one to tab 1. The chat message is of tab
  // 0 too, but for customer 1001, so it would show up in the first list if owners were mixed up.
  tell(world, customer.ID, { about: 'lottery', title: 'You won', text: 'A prize.', link: 'tarvelle://lottery' });
  tell(world, customer.ID, { about: 'lottery', title: 'The next draw', text: 'Tonight.' });
  tell(world, customer.ID, { about: 'system', title: 'New terms', text: 'From May.' });
  tell(world, 1001, { about: 'chat', title: 'An answer', text: 'Hello.' });
  expect([await titles(0), await titles(1), await titles(2)]).toEqual([
    ['The next draw', 'You won'],
    ['New terms'],
    [],
  ]);
  expect(await unread()).toEqual({ 0: 2, 1: 1, 2: 0 });

  // The first row is the newest, "The next draw". Reading it alone takes tab 0 from 2 unread to 1
  // and leaves tab 1 as it was.
  const [{ ID }] = (await ask(`${inbox}?category=0`)).Result;
  await ask(`${inbox}?id=${ID}`, 'PUT');
  expect(await unread()).toEqual({ 0: 1, 1: 1, 2: 0 });
  // Without an id the request marks the messages of every tab as read.
  await ask(inbox, 'PUT');
  expect(await unread()).toEqual({ 0: 0, 1: 0, 2: 0 });
  await ask(inbox, 'DELETE');
  expect([await titles(0), await titles(1)]).toEqual([[], []]);
});

const texts = async (category: number) =>
  (await ask(`${inbox}?page=1&limit=20&category=${category}`)).Result.map(
    ({ ViewingContent }: { ViewingContent: string }) => ViewingContent,
  );

test('money that comes and goes is told once, when it has, with the balance of that moment', async () => {
  const { world } = backend;
  const [customerID, asset, account] = [customer.ID, 'USD', 'available'];
  world.ledger.post({ customerID, asset, account, kind: 'deposit', amount: 1200 });
  // Has the deposit told before anything leaves. Its message must go on saying $1,200.00, although
  // $320 are taken out right after.
  await unread();
  withdraw(world, customer, { kind: 'transfer', amount: 20, note: '', toID: 1002 });
  withdraw(world, customer, { kind: 'dollars', amount: 300 });
  // The 300 dollars are missing here: they have only moved to the holding account and have not
  // left for good.
  expect(await texts(0)).toEqual([
    'You sent $20.00 to grace@example.com.',
    'Your deposit of $1,200.00 is in your account and ready to use. Your new balance is $1,200.00.',
  ]);
  world.clock.move(2 * minute);
  // Somebody asks how it stands: that is when it moves on.
  await ask('api/reserve/open');
  expect((await texts(0))[0]).toBe('You have successfully withdrawn 300.00 USD.');
  // Deposit, transfer and withdrawal make three, so no request has told any of them twice.
  expect(await unread()).toMatchObject({ 0: 3 });
});

test('the balance that is told has earned its interest until then, whenever somebody looks', async () => {
  const { world } = backend;
  const entry = { customerID: customer.ID, asset: 'USD', account: 'available' };
  world.clock.stop();
  // Goes on to the next full second: 300 ms into one, it moves 700 ms. The moves by whole hours
  // after it then land on full seconds too.
  world.clock.move(second - (world.clock.now() % second));
  world.ledger.post({ ...entry, kind: 'gift', amount: 50_000 });
  world.clock.move(7 * hour);
  world.ledger.post({ ...entry, kind: 'deposit', amount: 100 });
  payInterest(world, customer);
  const balance = world.ledger.balance(customer.ID);
  // 50,000 and 100 dollars are the bare movements; whatever lies above them is interest, here more
  // than a dollar for seven hours.
  expect(balance.toNumber()).toBeGreaterThan(50_101);
  // The customer first looks five hours after the deposit. The message has to give the balance
  // noted above, not the one that has gone on growing since.
  world.clock.move(5 * hour);
  expect(await texts(0)).toEqual([expect.stringContaining(`Your new balance is $${dollars(balance)}.`)]);
});

test('a deposit that finds its borrowers one after the other says so each time', async () => {
  const { world } = backend;
  const now = world.clock.now();
  world.ledger.post({ customerID: customer.ID, asset: 'USD', account: 'available', kind: 'gift', amount: 1000 });
  place(world, customer, { amount: new BigNumber(1000), terms: 3, rate: 6.25, at: now });
  await unread();
  expect(await titles(0)).toEqual(['Your investment order partially matched']);
  world.clock.move(minute);
  await unread();
  // One message for each step: $850 of the $1,000 find a borrower at first, and the $150 left
  // follow within the minute.
  expect(await titles(0)).toEqual([
    'Your investment order is now fully matched',
    'Your investment order partially matched',
  ]);
  expect((await texts(0))[0]).toContain('on the remaining $150.00');
});

test.each([
  [null, /\$500\.00 matured .* is in your account and ready to use/],
  ['principal', /\$500\.00 matured .* investing \$500\.00 again/],
] as const)('the end of a deposit with the renewal %s says where its money is', async (renewal, text) => {
  const { world } = backend;
  world.ledger.post({ customerID: customer.ID, asset: 'USD', account: 'available', kind: 'gift', amount: 500 });
  place(world, customer, { amount: new BigNumber(500), terms: 1, rate: 6, renewal });
  await unread();
  // 32 days lead past the end of a term of 1, so the next request finds the deposit matured.
  world.clock.move(32 * day);
  await unread();
  // Looks for one message anywhere in the tab, so that those about the matching may stand beside
  // it.
  expect(await texts(0)).toContainEqual(expect.stringMatching(text));
});

test.each(['Pacific/Auckland', 'Pacific/Honolulu'])(
  'the day of a message is the customer’s, in %s',
  async (timezone) => {
    const { world } = backend;
    // Has to be set before the deposit matures, since the date is written into the text when the
    // message is made.
    placeOf(world).timezone = timezone;
    world.ledger.post({ customerID: customer.ID, asset: 'USD', account: 'available', kind: 'gift', amount: 500 });
    const { dueAt } = place(world, customer, { amount: new BigNumber(500), terms: 1, rate: 6 });
    world.clock.move(32 * day);
    await unread();
    // The two zones lie almost a day apart, on either side of UTC. At 08:00 UTC on the 4th it is
    // still the 3rd in Honolulu, and a date by UTC would be wrong there.
    const date = new Date(dueAt).toLocaleString('en', { timeZone: timezone, month: 'short', day: 'numeric' });
    expect(await texts(0)).toContainEqual(expect.stringContaining(`matured on ${date}, `));
  },
);

test('who waits for an offer hears of it when it comes, and of no other', async () => {
  const { world } = backend;
  buyAlerts(world).rows.push({ id: 1, customerID: customer.ID, min_rate: 9, max_term: 2, created_at: '' });
  const now = world.clock.now();
  const offer = (rate: number, days: number, sellerID = 1001) =>
    offerForSale(world, { kind: 'term', sellerID, amount: new BigNumber(500), rate, dueAt: now + days * day });
  // Each of these three misses by one thing: 8.9 is below the rate of 9, 61 days are more than 2
  // terms of 30, and the last is the customer's own offer.
  offer(8.9, 30);
  offer(9, 61);
  offer(9, 30, customer.ID);
  expect(await titles(2)).toEqual([]);
  // Exactly 9% and exactly 60 days: both limits still count as a match.
  offer(9, 60);
  expect(await texts(2)).toEqual([expect.stringContaining('$500.00 at 9% for 60 days')]);
});

test('nobody is told what they have turned off', async () => {
  // Type 4 covers rewards. Answers in the forum have no kind, so no setting holds them back.
  await ask('api/auth/notification-setting', 'POST', { Type: 4, IsOn: false });
  tell(backend.world, customer.ID, { about: 'reward', title: 'A prize', text: 'For you.' });
  tell(backend.world, customer.ID, { about: 'forum', title: 'An answer', text: 'To you.' });
  expect(await titles(0)).toEqual(['An answer']);
});

test('an event is told in the application’s own words, with all their values', () => {
  expect(wordsFor('transfer.sent', { amount: '20.00', toEmail: 'ada@example.com' }).text).toBe(
    'You sent $20.00 to ada@example.com.',
  );
  // A value that is left out throws with its name, so no message goes out with a gap in its text.
  expect(() => wordsFor('transfer.sent', { amount: '20.00' })).toThrow('toEmail');
});
