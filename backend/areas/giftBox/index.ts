/*
 * Offers the wheel to the application: spins, prizes, wins, the feed and the tasks that earn
 * spins. The routes check the input and whether a task may be done now, then leave the counting to
 * the book and the rows to the feed. Routes that show or use up spins settle first, so deposits,
 * loans and friends need no request of their own. Sharing, wishes, bought spins and reviews are
 * credited from here through `earn`.
 */
import { readFileSync } from 'node:fs';
import { type Area, Content, paged, refuse } from '../../api.ts';
import { iso } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { addPoints } from '../membership/book.ts';
import { review } from '../reviews.ts';
import { bookOf, earn, isVerified, settle, spin, type Win, wheelOf } from './book.ts';
import { page, prizeRecord, write } from './feed.ts';
import { pointsPerSpin, prizes, type RuleType, rules } from './prizes.ts';

const pictures = new URL('../../../src/assets/images/gifts/', import.meta.url);
const invalid = (message: string) => refuse(-9000, message);

/**
 * A task that was never done counts as done in 1970, and so not today. Calendar days are compared,
 * not 24 hours: a wish at 23:59 allows another at 0:00.
 */
const isToday = (world: World, at = 0) => new Date(at).toDateString() === new Date(world.clock.now()).toDateString();

/** Whether a task brings spins now. */
function mayDo(world: World, customer: Customer, type: RuleType): boolean {
  const { done, isReviewed } = bookOf(world, customer);
  if (type === 'review_app') return !isReviewed;
  // Only these two tasks are limited to once a day; the others always pass here.
  return !(type === 'send_birthday_wishes' || type === 'share_public_social_media') || !isToday(world, done[type]);
}

const winRecord = ({ id, prize, at }: Win, host?: string) => {
  // The prize's id moves to `RuleID`, since `ID` has to be the number of the win.
  const { ID: RuleID, ...record } = prizeRecord(prize, host);
  return { ...record, ID: id, RuleID, CreatedAt: iso(at) };
};

function addPast(world: World) {
  const ada = world.customerByEmail('ada@example.com');
  if (!ada) return;
  const book = bookOf(world, ada);
  book.spins = 3;
}

/** A wheel that gives a prize at each spin, and what earns spins. */
export const giftBox: Area = (api, world) => {
  // Creates the wheel now rather than at the first request, as only what happens after its
  // beginning earns spins.
  wheelOf(world);
  addPast(world);
  const path = 'api/gift';

  api.get(`${path}/ticket`, ({ customer }) => {
    settle(world, customer);
    return { NumTicket: bookOf(world, customer).spins };
  });
  api.get(`${path}/list-reward`, ({ headers }) => prizes.map((prize) => prizeRecord(prize, headers.host)));
  api.post(`${path}/redeem-ticket`, ({ customer, headers }) => {
    // Without this a spin from a deposit made a moment ago would be refused.
    settle(world, customer);
    return winRecord(spin(world, customer), headers.host);
  });
  api.get(`${path}/reward-history`, ({ customer, query, headers }) => {
    const wins = bookOf(world, customer).wins.map((win) => winRecord(win, headers.host));
    return paged(wins, query, 10);
  });
  api.get(`${path}/results`, () => {
    const { spins, wishes, points } = wheelOf(world).totals;
    return { TotalSpin: spins, TotalWishes: wishes, TotalPoint: points };
  });

  api.get(`${path}/chats`, ({ query, headers }) => page(world, query, headers.host));
  api.post(`${path}/chats`, ({ customer, body }) => {
    const text = String(body.Message ?? '').trim();
    if (!isVerified(customer) || !text || text.length > 100) throw invalid('invalid argument');
    if (!mayDo(world, customer, 'send_birthday_wishes')) {
      throw refuse(-1093, 'You’ve sent your wish for today. Please come back tomorrow!');
    }
    // The wish goes before the spin it earns in the feed. `earn` then marks the task as done,
    // which closes it for today.
    write(world, { kind: 'wish', name: String(customer.profile.UserName ?? ''), text });
    wheelOf(world).totals.wishes += 1;
    earn(world, customer, 'send_birthday_wishes');
    return true;
  });

  api.get(`${path}/report-earn-rules`, ({ customer }) => {
    settle(world, customer);
    const { done, isReviewed } = bookOf(world, customer);
    return (Object.keys(rules) as RuleType[]).map((Type) => {
      const { name, text, spins } = rules[Type];
      const last = done[Type];
      // A review counts as done while it is still being looked at, though it has no time yet.
      return {
        Rule: { Type, Name: name, Description: text, NumTicket: spins },
        IsDone: last !== undefined || (Type === 'review_app' && Boolean(isReviewed)),
        IsAllowed: mayDo(world, customer, Type),
        LastTime: last ? iso(last) : null,
      };
    });
  });
  api.get(`${path}/earn-rules`, () => ({ AmtPerTicket: pointsPerSpin }));

  api.post(`${path}/share-public-social-media`, ({ customer }) => {
    if (!mayDo(world, customer, 'share_public_social_media')) throw invalid('You’ve got your spin for today already.');
    earn(world, customer, 'share_public_social_media');
    return true;
  });
  api.post(`${path}/exchange-membership-point-to-ticket`, ({ customer, body }) => {
    const count = Number(body.NumTicket);
    // Refuses text, fractions and zero. A negative count would add points instead of taking them.
    if (!Number.isInteger(count) || count < 1) throw invalid('invalid argument');
    // The points go first: too few of them throw here, before any spin is given. Two spins take
    // 200 points.
    addPoints(world, customer, -count * pointsPerSpin, 'gift_ticket_transaction');
    earn(world, customer, 'exchange_membership_point', count);
    return true;
  });
  api.post(`${path}/review-app`, ({ customer, body }) => {
    const book = bookOf(world, customer);
    if (!body.Attachment?.Base64Data || book.isReviewed) throw invalid('invalid argument');
    // Set before the review starts, so that a second image can't be handed in while the first one
    // waits.
    book.isReviewed = true;
    review(world, {
      customer,
      subject: 'appReview',
      judge: (note) => {
        // A note means the image was turned down, and the customer may try again. Without one the
        // spins are given, and the task stays closed.
        if (note) book.isReviewed = false;
        else earn(world, customer, 'review_app');
      },
    });
    return true;
  });

  api.open.get('outside/wheel/:file', ({ params }) => {
    // The first element is the whole match, so `cash.png` reads `ic_reward_cash.png`. Any other
    // name leaves it undefined and ends in a 404.
    const [name] = /^(cash|point|point_x2|ticket)\.png$/.exec(params.file ?? '') ?? [];
    if (!name) throw refuse(-9000, 'Not found.', 404);
    return new Content(readFileSync(new URL(`ic_reward_${name}`, pictures)), 'image/png');
  });
};
