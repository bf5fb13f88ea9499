import { randomInt } from 'node:crypto';
import BigNumber from 'bignumber.js';
import { refuseFlat } from '../../api.ts';
import { day, hour, minute } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { dollars, tell } from '../inbox.ts';
import { buyAlerts } from '../notificationSettings.ts';
import { settingsOf } from '../system.ts';
import { crowdOf, goods, soldBefore } from './members.ts';

const diamond = 3;

/** The rounds of a pool, as the application knows them. */
export const rounds = { notStarted: 0, diamond: 1, open: 2, ended: 3, cancelled: 4 } as const;

/** What a customer orders. */
export interface Purchase {
  /** The order that its movements in the ledger belong to. */
  reference: string;
  /** Where the money lies once it has bought something: "invested", "originator". */
  account: string;
  onDrawn: (at: number) => void;
  /** Somebody else was drawn, or the seller has thought better of it. The money is back by then. */
  onMissed: (at: number) => void;
}

/** Somebody in a pool. Who is no customer is made up, and may only come in a while. */
export interface Member {
  id: number;
  membership: number;
  at: number;
  customerID?: number;
  purchase?: Purchase;
}

interface Sale {
  kind: 'term' | 'loan';
  /** Nobody for an offer that is made up. */
  sellerID?: number;
  amount: BigNumber;
  /** Percent a year. */
  rate: number;
  /** When what is sold ends: by then nobody can buy it any more. */
  dueAt: number;
  at?: number;
  onSold?: (at: number) => void;
}

/** Something that is for sale, with the pool of those who want it. */
export interface Offer extends Sale {
  at: number;
  id: number;
  /** Names its pool: another number than the offer's own. */
  poolID: number;
  days: number;
  round: (typeof rounds)[keyof typeof rounds];
  roundEndsAt: number;
  roundLength: number;
  members: Member[];
  winner?: Member;
}

export const marketOf = (world: World) =>
  world.keep('secondaryMarket', () => ({
    offers: [] as Offer[],
    lastID: 9300,
    /** How many made-up offers there are at any time, and how many there have been. */
    stock: goods.length,
    made: 0,
    /** What was sold, the oldest first. */
    sales: soldBefore.map(([amount, rate, hoursAgo]) => ({
      at: world.clock.now() - hoursAgo * hour,
      rate,
      amount: new BigNumber(amount),
    })),
    /** Nobody can tell who it will be; a test can. */
    draw: (members: Member[]) => members[randomInt(members.length)],
  }));

export const isOpen = ({ round }: Offer) => round < rounds.ended;

const poolByID = (world: World, poolID: unknown) =>
  marketOf(world).offers.find((offer) => String(offer.poolID) === String(poolID));
export const taken = () => refuseFlat('order_taken', 'This order has already been taken.');

export function poolOf(world: World, poolID: unknown, kind: Sale['kind']): Offer {
  const offer = poolByID(world, poolID);
  if (offer?.kind !== kind) throw refuseFlat('not_found', 'Not found.', 404);
  return offer;
}

/** One that can still be bought. */
export function offerByID(world: World, id: unknown): Offer {
  const offer = marketOf(world).offers.find((one) => String(one.id) === String(id));
  if (!offer || !isOpen(offer)) throw taken();
  return offer;
}

const nextID = (world: World) => {
  const market = marketOf(world);
  market.lastID += 1;
  return market.lastID;
};

const roundLengthOf = (world: World) =>
  Math.max(Number(settingsOf(world).API_SECONDARY_MARKET_ROUND_MINUTES) || 10, 0.05) * minute;

/** Tells those who have asked for offers like this one. */
function tellWishers(world: World, { amount, rate, days, sellerID, at }: Offer) {
  for (const { customerID, min_rate, max_term } of buyAlerts(world).rows) {
    if (customerID === sellerID || rate < min_rate || (max_term !== null && days / 30 > max_term)) continue;
    const text = `Somebody sells $${dollars(amount)} at ${rate}% for ${days} days. Join its pool before somebody is drawn.`;
    const title = 'An order that you’ve been waiting for';
    tell(world, customerID, { about: 'offer', title, text, link: 'tarvelle://lending-pro', at });
  }
}

/** Puts something on the market. The money comes by `onSold`, when a buyer has been drawn. */
export function offerForSale(world: World, sale: Sale): Offer {
  const { at = world.clock.now(), dueAt } = sale;
  const id = nextID(world);
  const roundLength = roundLengthOf(world);
  const offer: Offer = {
    ...sale,
    at,
    id,
    poolID: 48_000 + id,
    days: Math.max(Math.round((dueAt - at) / day), 1),
    round: rounds.notStarted,
    roundEndsAt: at + roundLength / 10,
    roundLength,
    members: [],
  };
  offer.members = crowdOf(offer).map((member) => ({ ...member, id: nextID(world) }));
  marketOf(world).offers.push(offer);
  if (offer.kind === 'term') tellWishers(world, offer);
  return offer;
}

/** Takes the money off the balance; it waits for the draw. */
export function joinPool(world: World, customer: Customer, offer: Offer, membership: number, purchase: Purchase) {
  const { members, amount, sellerID } = offer;
  if (!isOpen(offer) || sellerID === customer.ID) throw taken();
  if (members.some(({ customerID }) => customerID === customer.ID)) {
    throw refuseFlat('already_bought_void_term_deposit', 'You are in the pool of this order already.');
  }
  if (amount.gt(world.ledger.balance(customer.ID))) throw refuseFlat('not_enough_balance', 'Not enough balance.');
  const member = { id: nextID(world), membership, at: world.clock.now(), customerID: customer.ID, purchase };
  members.push(member);
  move(world, offer, member, 'invest', ['available', 'holding'], member.at);
}

function move(world: World, { amount }: Offer, member: Member, kind: string, accounts: [string, string], at: number) {
  const { customerID, purchase } = member;
  if (!customerID || !purchase) return;
  const entry = { customerID, asset: 'USD', kind, at, reference: purchase.reference };
  const [from, to] = accounts;
  world.ledger.post({ ...entry, account: from, amount: amount.negated() });
  world.ledger.post({ ...entry, account: to, amount });
}

function giveBack(world: World, offer: Offer, member: Member, at: number) {
  move(world, offer, member, 'investCancel', ['holding', 'available'], at);
  member.purchase?.onMissed(at);
}

/** Gives the money back, and says whether there was any. */
export function leavePool(world: World, customer: Customer, offer: Offer): boolean {
  const member = offer.members.find(({ customerID }) => customerID === customer.ID);
  if (!member || !isOpen(offer)) return false;
  offer.members.splice(offer.members.indexOf(member), 1);
  giveBack(world, offer, member, world.clock.now());
  return true;
}

/** The seller keeps it after all, or its time has run out. */
export function withdrawOffer(world: World, offer: Offer, at = world.clock.now()) {
  if (!isOpen(offer)) return;
  offer.round = rounds.cancelled;
  for (const member of offer.members) giveBack(world, offer, member, at);
}

function sell(world: World, offer: Offer, winner: Member, at: number) {
  offer.round = rounds.ended;
  offer.winner = winner;
  for (const member of offer.members) if (member !== winner && member.at <= at) giveBack(world, offer, member, at);
  const kind = offer.kind === 'loan' ? 'loInvest' : 'match';
  if (winner.purchase) move(world, offer, winner, kind, ['holding', winner.purchase.account], at);
  winner.purchase?.onDrawn(at);
  marketOf(world).sales.push({ at, rate: offer.rate, amount: offer.amount });
  offer.onSold?.(at);
}

/** Ends a round: somebody of it is drawn, or another one begins. */
function endRound(world: World, offer: Offer) {
  const { round, roundEndsAt: at, members } = offer;
  const present = members.filter((member) => member.at <= at);
  const candidates = round === rounds.diamond ? present.filter(({ membership }) => membership === diamond) : present;
  const isDrawn = round !== rounds.notStarted && candidates.length > 0;
  const winner = isDrawn ? marketOf(world).draw(candidates) : undefined;
  if (winner) return sell(world, offer, winner, at);
  offer.round = round === rounds.notStarted ? rounds.diamond : rounds.open;
  offer.roundEndsAt += offer.roundLength;
}

/** What strangers sell: the market is never empty for long. */
function restock(world: World) {
  const market = marketOf(world);
  const left = market.offers.filter((offer) => isOpen(offer) && !offer.sellerID).length;
  for (let missing = market.stock - left; missing > 0; missing -= 1) {
    const [amount, rate, days, age] = goods[market.made % goods.length] ?? [100, 6, 30, 0];
    market.made += 1;
    const at = world.clock.now() - age * roundLengthOf(world);
    offerForSale(world, { kind: 'term', amount: new BigNumber(amount), rate, at, dueAt: at + days * day });
  }
}

/** Everything that has happened on the market by now. */
export function passMarket(world: World) {
  const market = marketOf(world);
  const pass = () => {
    for (const offer of market.offers) {
      while (isOpen(offer) && offer.roundEndsAt <= Math.min(world.clock.now(), offer.dueAt)) endRound(world, offer);
      if (offer.dueAt <= world.clock.now()) withdrawOffer(world, offer, offer.dueAt);
    }
  };
  pass();
  // Somebody may still look at a pool of yesterday; a customer's own are kept.
  const since = world.clock.now() - day;
  const isKept = ({ sellerID, members, roundEndsAt }: Offer) =>
    roundEndsAt > since || sellerID || members.some(({ customerID }) => customerID);
  market.offers = market.offers.filter(isKept);
  restock(world);
  pass();
}
