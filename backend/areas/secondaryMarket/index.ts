/*
 * Answers the GET routes that show the secondary market: figures on its sales, the term offers a
 * customer could buy, and the pool behind an offer. The handlers read what marketOf keeps in the
 * world and shape it into records. An offer's poolID goes out as borrow_id, and it is the number
 * that poolOf looks for when a pool is asked for. No round is advanced here: passMarket does that.
 */
import BigNumber from 'bignumber.js';
import type { Area, Call } from '../../api.ts';
import { day, iso } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { isOpen, type Member, marketOf, type Offer, poolOf, taken } from './market.ts';

const offerRecord = ({ id, poolID, amount, rate, days, dueAt, at }: Offer) => ({
  id,
  borrow_id: poolID,
  amount: amount.toFixed(2),
  balance: amount.toFixed(2),
  rate: rate.toFixed(2),
  days,
  due_date: iso(dueAt),
  created_at: iso(at),
});

/** A pool, as one of the customers sees it: nobody is named. */
function poolRecord(world: World, offer: Offer, { ID }: Customer) {
  const { at, members, round, roundEndsAt, winner } = offer;
  // Made-up members get their arrival times in advance, so those still to come are hidden. The cap
  // at roundEndsAt keeps them hidden once a pool has ended. The filter also makes a copy, so the
  // sort below leaves the offer's members in their order.
  const present = members.filter((member) => member.at <= Math.min(world.clock.now(), roundEndsAt));
  const isOwn = ({ customerID }: Member) => customerID === ID;
  const levels = [...new Set(present.map(({ membership }) => membership))];
  return {
    created_at: iso(at),
    self: present.some(isOwn),
    summary: levels.map((membership) => ({
      membership,
      count: present.filter((member) => member.membership === membership).length,
    })),
    pick_data: { round, end: iso(roundEndsAt) },
    detail: present
      .sort((one, other) => one.at - other.at)
      .map((member) => ({
        id: member.id,
        self: isOwn(member),
        winner: member === winner,
        membership: member.membership,
        created_at: iso(member.at),
      })),
  };
}

/** The last day of the market, in percent a year and dollars. */
function stats(world: World) {
  const { sales } = marketOf(world);
  const since = world.clock.now() - day;
  const latest = sales.filter(({ at }) => at >= since);
  const rates = latest.map(({ rate }) => rate);
  const last = sales.at(-1)?.rate ?? 0;
  // Needs the sales oldest first. On a newly made market the sale of 27 hours ago, at 6.5, is
  // compared with the last at 6.75: 0.25. Without an older sale the day's first one stands in.
  const before = sales.filter(({ at }) => at < since).at(-1)?.rate ?? rates[0] ?? last;
  return {
    last_rate: last.toFixed(2),
    diff_rate: new BigNumber(last).minus(before).toFixed(2),
    max_rate: rates.length ? Math.max(...rates).toFixed(2) : null,
    min_rate: rates.length ? Math.min(...rates).toFixed(2) : null,
    volume: BigNumber.sum(0, ...latest.map(({ amount }) => amount)).toFixed(2),
  };
}

/** What investors sell to each other before its end. */
export const secondaryMarket: Area = (api, world) => {
  api.get('saving-api/saving-p2p/match-stats/', () => stats(world));
  api.get('saving-api/saving-p2p/public-single-borrow-bookings/', ({ customer }) =>
    marketOf(world)
      .offers.filter((offer) => offer.kind === 'term' && isOpen(offer) && offer.sellerID !== customer.ID)
      .sort((one, other) => other.at - one.at)
      .map(offerRecord),
  );

  const pool = (kind: Offer['kind']) => (call: Call) =>
    poolRecord(world, poolOf(world, call.params.id, kind), call.customer);
  api.get('saving-api/saving/purchasing-void-term-deposit/:id/', pool('term'));
  api.get('lo-api/lo-investment/purchasing-void-investments/:id/', pool('loan'));
  api.get('saving-api/saving/term-deposit-voiding-available/:id/', ({ params }) => {
    // An unknown number, or a loan's, has been refused with 404 by then.
    if (!isOpen(poolOf(world, params.id, 'term'))) throw taken();
    return true;
  });
};
