/*
 * Lets customers earn free tickets by inviting friends or by sending in a video, and answers
 * questions about their lending and their friends. What a customer has done is kept in the world
 * under a key with the customer's ID and changed in place. An invitation brings its tickets within
 * the same request, while a video waits for a review that either gives them or makes room for
 * another try. The stored state keeps a second request from earning the same tickets again.
 */
import { type Area, type Call, Raw, refuse } from '../../api.ts';
import { iso } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { needCaptcha } from '../captcha.ts';
import { cameByCode, friendsOf } from '../referral/book.ts';
import { review } from '../reviews.ts';
import { formOf } from '../storage.ts';
import { giveTickets } from './book.ts';
import { lotteryOf } from './state.ts';
import { told } from './told.ts';

const invited = 'saving-api/saving/referral-invitation/lottery/';
/** So many friends bring so many tickets. */
const invitations = { friends: 5, tickets: 2 };
const videoTickets = 5;

/**
 * Once rewardedAt is set the mission is over: later calls are told of the reward but bring no more
 * tickets.
 */
interface Mission {
  /** Addresses and numbers that were invited. */
  items: string[];
  rewardedAt?: number;
}
const missionOf = (world: World, { ID }: Customer) =>
  world.keep<Mission>(`lotteryInvitations.${ID}`, () => ({ items: [] }));

interface Testimonial {
  /**
   * 0 while the video waits for its review, 1 once it is accepted. There is no value for a refused
   * one, as that is removed.
   */
  Status: 0 | 1;
  CreatedAt: string;
}
/**
 * The testimonial sits inside an object so that it can be taken away and sent again while the kept
 * object stays the same.
 */
const testimonialOf = (world: World, { ID }: Customer) =>
  world.keep<{ last?: Testimonial }>(`testimonial.${ID}`, () => ({}));

/** Tasks that earn free tickets. */
export const missions: Area = (api, world) => {
  api.get('saving-lottery-api/auth/users', ({ customer }) => {
    // The last term in the book counts, whatever its status. Someone who has never lent gets an
    // empty text.
    const last = lotteryOf(world).terms.findLast((term) => term.customer === customer);
    return told({ last_invested_at: last ? iso(last.createdAt) : '' });
  });
  api.put('saving-lottery-api/auth/users', ({ customer, body }) => {
    // Only this one field is taken from the body, and only a real true counts; the text 'true' is
    // stored as false.
    Object.assign(
      world.keep<object>(`lotteryUser.${customer.ID}`, () => ({})),
      { is_visited_reminder1: body.is_visited_reminder1 === true },
    );
    return told(true);
  });

  // Two weeks in December have another picture.
  api.get('saving-lottery-api/auth/promotions/xmas-2021-check', () => {
    // Months count from 0, so 11 is December. Both the 13th and the 26th belong to it, by UTC and
    // not by the lottery's own clock.
    const now = new Date(world.clock.now());
    return told({ valid: now.getUTCMonth() === 11 && now.getUTCDate() >= 13 && now.getUTCDate() <= 26 });
  });
  // Open to those who came by a code and have never lent. The first loan ends it for good, since
  // closed and cancelled terms count too.
  api.get('saving-lottery-api/auth/check-reward-affiliate-valid', ({ customer }) =>
    told(cameByCode(world, customer) && !lotteryOf(world).terms.some((term) => term.customer === customer)),
  );

  /** Friends who have lent, and what has been given for them. */
  api.get('saving-api/reward/referral-lottery-users/', ({ customer }) => {
    const { terms, friendTickets } = lotteryOf(world);
    // A friend without a term gives an empty list, which flatMap drops. If it isn't known when a
    // friend joined, the date of the first loan is shown.
    const rows = friendsOf(world, customer).flatMap((friend) => {
      const [first] = terms.filter((term) => term.customer.ID === friend.customerID);
      if (!first) return [];
      return {
        id: friend.id,
        user_email: first.customer.Email,
        referral_reward_referrer_num: friendTickets.get(first.customer.ID) ?? 0,
        created_at: iso(friend.joinedAt ?? first.createdAt),
      };
    });
    return new Raw(rows);
  });

  // Expects an item in lower case. A phone number is compared by its end, so that a country code
  // may stand before the one in the profile. A profile without a number is compared with '?',
  // because every text ends with the empty string and anybody's number would match.
  const isRegistered = (item: string) =>
    world.customers.some(
      ({ Email, profile }) =>
        Email.toLowerCase() === item || (item.startsWith('+') && item.endsWith(String(profile.PhoneNumber || '?'))),
    );
  api.get(invited, ({ customer }) => {
    const { rewardedAt } = missionOf(world, customer);
    return new Raw({
      has_reward: rewardedAt !== undefined,
      reward: rewardedAt === undefined ? 0 : invitations.tickets,
      rewarded_at: rewardedAt === undefined ? null : iso(rewardedAt),
    });
  });
  api.post(invited, ({ customer, body }) => {
    const mission = missionOf(world, customer);
    // A body that isn't a list counts as an empty one and is refused below. Lower case makes
    // entries that differ only in capitals the same friend.
    const items: string[] = (Array.isArray(body) ? body : []).map(({ item }) => String(item).toLowerCase());
    // Five entries with one of them twice make a set of four, and are refused.
    if (new Set(items).size !== invitations.friends) throw refuse(-9000, 'Please enter five friends.');
    if (mission.rewardedAt !== undefined) return new Raw({ has_reward: true });
    const data = items.map((item) => ({
      item,
      result: mission.items.includes(item) ? 'exists' : isRegistered(item) ? 'registered' : null,
    }));
    // One friend who doesn't qualify stops the whole invitation. Nothing is stored or given, and
    // the results tell which entry to replace.
    if (data.some(({ result }) => result)) return new Raw({ has_reward: false, data });
    mission.items.push(...items);
    // Set in the same step as the check above, with no await between, so a second request can't
    // slip in and be rewarded too.
    mission.rewardedAt = world.clock.now();
    for (const item of items)
      world.log(`Invitation to ${item}: play the Lending Lottery with ${customer.profile.FullName}`);
    giveTickets(world, customer, invitations.tickets, 'mission');
    return new Raw({ has_reward: true });
  });

  api.get('api/auth/testimonials/info', ({ customer }) => testimonialOf(world, customer).last ?? null);
  api.post('api/auth/testimonials/upload', async ({ customer, body, headers }: Call) => {
    needCaptcha(world, headers);
    const parts = await formOf({ body, headers });
    const [file, link] = [parts.get('file'), parts.get('link')];
    // A browser sends an empty file for a field left blank, hence the look at the size. A link
    // alone is enough.
    if (!(file instanceof File && file.size > 0) && !link)
      throw refuse(-9000, 'Please choose a video, or enter its link.');
    const kept = testimonialOf(world, customer);
    // Checked after the last await and followed at once by the assignment: of two uploads at the
    // same time, the later one finds the first.
    if (kept.last) throw refuse(-9000, 'Your testimonial is here already.');
    const last: Testimonial = { Status: 0, CreatedAt: world.clock.iso() };
    kept.last = last;
    review(world, {
      customer,
      subject: 'video',
      // A note means refusal: the testimonial is removed and the customer may send another.
      // Without one, the object that kept.last holds is changed, so the info route shows the new
      // status.
      judge: (note) => {
        if (note) {
          kept.last = undefined;
          return;
        }
        last.Status = 1;
        giveTickets(world, customer, videoTickets, 'mission');
      },
    });
    return true;
  });
};
