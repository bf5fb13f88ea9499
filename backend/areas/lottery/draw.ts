/*
 * Answers what everybody may know about the lottery: its weeks, numbers, schedule, prize table and
 * latest winners. It also serves the page of the live draw and a small panel for the developer.
 * Several routes run through a wrapper that first makes the draws that are due and only then reads
 * the shared book. Prizes of customers come from the book, those of strangers from a module of
 * their own, and the answers merge both. The panel changes the same state: when the next ball
 * falls, which number it has and whether the half-year offer runs.
 */
import { type Area, Content } from '../../api.ts';
import { minute } from '../../time.ts';
import type { Customer } from '../../world.ts';
import { halfYearOffer } from '../invest/promotions.ts';
import { webPage } from '../mail.ts';
import { nextDrawTime, passLottery, setNextDraw } from './book.ts';
import { drawPage } from './page.ts';
import { periodRecord } from './records.ts';
import { left, matchedOf, patternOf, rewardRules } from './rules.ts';
import { lotteryOf, pickingPeriod, runningPeriod } from './state.ts';
import { prizesOfStrangers } from './strangers.ts';
import { prizesOf } from './tickets.ts';
import { page, told } from './told.ts';

const open = 'saving-lottery-api/public/';

/** Weeks, their numbers and their winners: everybody may know. */
export const draws: Area = (api, world) => {
  // The handlers below share this one object, so the book must be changed in place; if another one
  // took its place in the world, they would go on reading the old one.
  const book = lotteryOf(world);
  /** Draws happen also when nobody who has signed in asks. */
  const passed = <Answer>(answer: () => Answer) => {
    // The answer comes as a function so that it is worked out after this call. Computed before, it
    // would still lack a ball that has just become due.
    passLottery(world);
    return answer();
  };
  // As filter makes a new array, reverse leaves the order of the book alone. The latest week comes
  // first because the book keeps its periods from old to new.
  const closed = () => book.periods.filter(({ closedAt }) => closedAt !== undefined).reverse();

  api.open.get(`${open}picked-period`, () => passed(() => told(periodRecord(runningPeriod(book)))));
  api.open.get(`${open}picking-period`, () => passed(() => told(periodRecord(pickingPeriod(book)))));
  api.open.get(`${open}next-draw-time`, () => passed(() => told(nextDrawTime(world))));
  api.open.get(`${open}closed-periods`, ({ query }) => passed(() => page(closed().map(periodRecord), query, 10)));
  api.open.get(`${open}reward-rules`, () => told(rewardRules));

  api.open.get(`${open}period-reward-summary/:id`, ({ params }) => {
    // The id in the path is text, so both sides are compared as text. An unknown id leads to an
    // empty list, not to a refusal.
    const period = book.periods.find(({ id }) => String(id) === params.id);
    const matches = period
      ? [
          ...prizesOf(world, period).map(({ ticket }) => matchedOf(patternOf(ticket.number, period.numbers))),
          ...prizesOfStrangers(period).map(({ num_matched }) => num_matched),
        ]
      : [];
    // Matches are compared with ===, so matchedOf and the strangers must use the same form as the
    // rules. Three prizes that equal a rule's num_matched give its row a reward_num of 3.
    const rows = rewardRules.map(({ num_matched, reward_amount }) => ({
      num_matched,
      reward_amount,
      reward_num: matches.filter((one) => one === num_matched).length,
    }));
    return told(rows.filter(({ reward_num }) => reward_num > 0).reverse());
  });

  api.open.get(`${open}last-reward-periods`, () =>
    passed(() => {
      const won = closed()
        .slice(0, 4)
        .flatMap((period) => {
          // The customer object itself is the key, and several prizes in one week become one row:
          // 25, 25 and 5,000 dollars show as 5,050.
          const sums = new Map<Customer, number>();
          for (const { customer, amount } of prizesOf(world, period)) {
            sums.set(customer, (sums.get(customer) ?? 0) + amount);
          }
          const own = [...sums].map(([{ Email, profile }, reward_amount]) => ({
            user: { full_name: profile.FullName, email: Email },
            reward_amount,
          }));
          const others = prizesOfStrangers(period).map(({ user, reward_amount }) => ({ user, reward_amount }));
          // Sorted within one week only. The weeks are joined afterwards, so a small prize of the
          // latest week stands before a large one of the week before.
          return [...own, ...others].sort((one, other) => other.reward_amount - one.reward_amount);
        });
      // Cut after joining: ten winners in the latest week leave no room for older ones.
      return told({ rewards: won.slice(0, 10) });
    }),
  );

  api.post('saving-lottery-api/auth/picked-period-view-draw', ({ customer }) => {
    world.keep<number[]>('drawWatchers', () => []).push(customer.ID);
    return told(true);
  });

  api.open.get('outside/lottery/draw/', () => new Content(drawPage));

  // For the developer: nobody wants to wait until nine in the evening.
  api.open.get('outside/lottery', ({ query }) => {
    // Draws already due are made first, so that what is set below concerns a ball still to come.
    passLottery(world);
    const { numbers } = runningPeriod(book);
    // After seven balls the next one opens a new week, and nothing drawn so far may restrict it.
    const possible = left(numbers.length === 7 ? [] : numbers);
    const seconds = Number(query.seconds);
    // From one second to a whole day. Text that is no number becomes NaN and fails both
    // comparisons, and then the page is only shown.
    if (query.seconds && seconds >= 1 && seconds <= 1440 * 60) {
      setNextDraw(world, world.clock.now() + seconds * 1000);
      const number = String(query.number ?? '').padStart(2, '0');
      // A single digit has been padded, so 7 is looked up as 07. A number that isn't possible
      // empties the list, and so drops what was queued before.
      book.coming = possible.includes(number) ? [number] : [];
    }
    const offer = halfYearOffer(world);
    // Without the parameter the offer stays as it is; any text but 'true' ends it.
    if (query.offer) offer.runs = query.offer === 'true';
    const choices = [5, 60, 601, 660].map((one) => `<option value="${one}">${one} seconds</option>`).join('');
    const next = new Date(book.nextDraw);
    // Built after the changes above, so it shows their result. Minutes are rounded up: 601 seconds
    // to go read as 11 minutes.
    return webPage(
      'Lottery',
      `<p>Drawn this week: ${numbers.join(' · ') || 'nothing yet'}.</p>
<p>The next number falls at ${next.toISOString().slice(0, 19).replace('T', ' ')} UTC, in ${Math.ceil((book.nextDraw - world.clock.now()) / minute)} minutes.</p>
<form><label>Draw it in <select name="seconds" style="padding:14px;font:inherit">${choices}</select></label>
<label>The number, if not by chance <input name="number" inputmode="numeric" placeholder="${possible[0]} to ${possible.at(-1)}"></label>
<button>Set</button></form><hr>
<p>Investments over half a year ${offer.runs ? 'bring' : 'don’t bring'} free tickets.</p>
<form><input type="hidden" name="offer" value="${!offer.runs}"><button>Change</button></form>`,
    );
  });
};
