/*
 * Writes messages that no area sends by itself. On start it puts dated announcements into the
 * inboxes of customers who had already joined by then; afterwards it reads the ledger each time
 * the world moves on for a customer, from the place where it last stopped. A new entry is turned
 * into words if it is a deposit, a withdrawal that has really left or a dollar transfer, and is
 * told with the entry's own time. The balance in a deposit's message is worked out again for that
 * moment, because the day's interest entry keeps growing after it.
 */
import BigNumber from 'bignumber.js';
import type { Area } from '../api.ts';
import type { Entry } from '../ledger.ts';
import { day, startOfDay } from '../time.ts';
import type { Customer, World } from '../world.ts';
import { earningOf, growth } from './history.ts';
import { dollars, type Subject, tell, wordsFor } from './inbox.ts';
import { withdrawalsOf } from './withdrawals/book.ts';
import { referenceOf } from './withdrawals/order.ts';

/** What everybody has been told: some of it a while ago. */
const announcements: { about: Subject; daysAgo: number; title: string; text: string; link?: `tarvelle://${string}` }[] =
  [
    {
      about: 'system',
      daysAgo: 38,
      title: 'We answer at night, too',
      text: 'From Monday to Thursday you now reach our support until 3 in the morning, Pacific time.',
    },
    {
      about: 'system',
      daysAgo: 12,
      title: 'Our agreements are easier to read',
      text: 'We’ve said the same in half the words. You find them under About, Privacy. Nothing changes for you.',
    },
    {
      about: 'system',
      daysAgo: 1,
      title: 'Short maintenance on Sunday',
      text: 'Between 2 and 3 in the morning, Pacific time, withdrawals wait for a moment. Your balance keeps earning.',
    },
    {
      about: 'suggestion',
      daysAgo: 20,
      title: 'Better together',
      text: 'Invite a friend: you both get something when they make their first deposit.',
      link: 'tarvelle://referral',
    },
    {
      about: 'suggestion',
      daysAgo: 2,
      title: 'Up to 7% for money that can wait',
      text: 'What you don’t need this year earns more in a fixed term. You choose how long.',
      link: 'tarvelle://invest',
    },
  ];

/**
 * The leading 0 makes an empty list add up to zero.
 */
const sum = (entries: Entry[]) => BigNumber.sum(0, ...entries.map(({ amount }) => amount));

/** What a day had earned by a moment: the entry of its interest grows until the day is over. */
function earnedBy(customer: Customer, entries: Entry[], at: number): BigNumber {
  // Only accounts that earn for this customer count. The entries have to come in order of time, as
  // balanceAfter sorts them, or a stretch below would have a negative length.
  const earning = entries.filter(({ account }) => earningOf(customer).includes(account));
  let since = startOfDay(at);
  let balance = sum(earning.filter((one) => one.at <= since));
  let earned = new BigNumber(0);
  // Adds the interest of the stretch since the last change, on the balance and on what the day has
  // earned so far. A balance below zero earns nothing.
  const grow = (until: number) => {
    earned = earned.plus(BigNumber.max(balance.plus(earned), 0).times(growth(until - since)));
    since = until;
  };
  // The list is filtered once, while since is still midnight, so moving since inside the loop
  // drops no entry. Interest is left out because it is the very thing being worked out.
  for (const one of earning.filter((one) => one.at > since && one.at <= at && one.kind !== 'interest')) {
    grow(one.at);
    // Only after grow: with 1,000 at midnight and 500 more at 06:00, the first six hours earn on
    // 1,000 and the time from then on 1,500.
    balance = balance.plus(one.amount);
  }
  grow(at);
  return earned;
}

/** The customer's dollars once a movement had come. */
function balanceAfter(world: World, customer: Customer, { id, at }: Entry): BigNumber {
  const entries = world.ledger.of(customer.ID, { asset: 'USD' }).sort((one, other) => one.at - other.at);
  // Interest counts as booked up to midnight; that of the day itself comes from earnedBy, or it
  // would be counted twice or too high. Other entries of the same moment go by their id, and the
  // movement itself is included.
  const isBefore = (one: Entry) =>
    one.kind === 'interest' ? one.at <= startOfDay(at) : one.at < at || (one.at === at && one.id <= id);
  const held = entries.filter((one) => ['available', 'instantCredit'].includes(one.account) && isBefore(one));
  return sum(held).plus(earnedBy(customer, entries, at));
}

/** Money has left for good: what only waits for it lies on another account of the customer's. */
const hasLeft = ({ account, amount, reference }: Entry) =>
  amount.startsWith('-') && account === (reference?.startsWith('withdrawal-') ? 'holding' : 'available');

function withdrawalText(world: World, customer: Customer, { asset, amount, reference }: Entry) {
  // The order may not be found; then the texts below fall back on the ledger entry.
  const order = withdrawalsOf(world, customer).find((one) => referenceOf(one) === reference);
  if (asset !== 'USD') {
    const values = { amount: new BigNumber(amount).abs().toFormat(), currency: asset };
    return wordsFor('transfer_crypto.sent', { ...values, receiver: order?.address?.address ?? 'your wallet' });
  }
  // A payment in another currency is told in that currency. Without one, the ledger's amount is
  // told in USD, and dollars drops its minus sign.
  const { fiat_amount: fiatAmount, fiat_currency: fiatCurrency = 'USD' } = order?.payment ?? {};
  return wordsFor('withdraw.fiat', { fiatAmount: dollars(fiatAmount ?? amount), fiatCurrency });
}

/** What a movement of money is told as, if it is. */
function newsOf(world: World, customer: Customer, entry: Entry) {
  const { kind, asset, amount, account, reference } = entry;
  // Money that arrives on another account, such as holding, is not told as having come.
  const comes = account === 'available' && !amount.startsWith('-');
  if (kind === 'deposit' && comes) {
    if (asset === 'USD') {
      const balance = dollars(balanceAfter(world, customer, entry));
      return { about: 'deposit', ...wordsFor('deposit.done', { amount: dollars(amount), balance }) } as const;
    }
    const text = `Your deposit of ${new BigNumber(amount).toFormat()} ${asset} is in your wallet and ready to use.`;
    return { about: 'deposit', title: 'We received your deposit', text } as const;
  }
  // A withdrawal also takes money off the available account when it is ordered. Its reference
  // begins with "withdrawal-", so hasLeft waits for the entry on holding.
  if (kind === 'withdrawal' && hasLeft(entry)) {
    return { about: 'withdrawal', ...withdrawalText(world, customer, entry) } as const;
  }
  if (kind !== 'transfer' || asset !== 'USD' || !(comes || hasLeft(entry))) return undefined;
  // Both sides of a transfer share a reference. An entry without one finds nobody, as otherwise it
  // would match any other transfer that lacks it.
  const other = world.ledger.entries.find(
    (one) => one.kind === kind && reference && one.reference === reference && one.customerID !== customer.ID,
  );
  const email = world.customer(other?.customerID ?? 0)?.Email ?? 'another customer';
  const words = comes
    ? wordsFor('transfer.received', { amount: dollars(amount), fromEmail: email })
    : wordsFor('transfer.sent', { amount: dollars(amount), toEmail: email });
  return { about: 'transfer', ...words } as const;
}

/** Tells a customer of the money that has come and gone since they were last told. */
function tellMovements(world: World, customer: Customer) {
  // Starts at 0, so the first pass tells the customer's whole past. Messages older than the
  // inbox's seenUntil arrive there as read.
  const told = world.keep(`movementsTold.${customer.ID}`, () => ({ entries: 0 }));
  const { entries } = world.ledger;
  // The mark is a position in the whole ledger, not a count of the customer's own entries. It
  // holds only as long as entries are added at the end and none are removed.
  const news = entries.slice(told.entries).filter(({ customerID }) => customerID === customer.ID);
  told.entries = entries.length;
  for (const entry of news) {
    const message = newsOf(world, customer, entry);
    if (message) tell(world, customer.ID, { ...message, link: 'tarvelle://activity', at: entry.at });
  }
}

/** What is told without anybody's doing: news for everybody, and each customer's deposits, withdrawals and transfers. */
export const inboxNews: Area = (_api, world) => {
  const now = world.clock.now();
  for (const { daysAgo, ...message } of announcements) {
    const at = now - daysAgo * day;
    for (const { ID, profile } of world.customers) {
      // Nobody is told of what was announced before they joined. A missing or unreadable date
      // compares as false and gets nothing either.
      if (Date.parse(String(profile.CreatedAt)) < at) tell(world, ID, { ...message, at });
    }
  }
  // Goes to the end of the list, so that it follows the steps which may themselves post money.
  world.passing.push((customer) => tellMovements(world, customer));
};
