import BigNumber from 'bignumber.js';
import { day, hour } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { cancel, giveTickets, lend, passLottery } from './book.ts';
import { mondayOf, week } from './calendar.ts';
import { steadyChance } from './rules.ts';
import { lotteryOf, pastWeeks } from './state.ts';

function pay(world: World, { ID }: Customer, amount: number, at: number) {
  const entry = { customerID: ID, asset: 'USD', account: 'available', kind: 'deposit', note: 'Wire transfer' };
  world.ledger.post({ ...entry, amount, at });
}

/** Half a year of draws, with somebody who has lent all along. */
export function addPast(world: World) {
  const book = lotteryOf(world);
  const monday = mondayOf(world.clock.now());
  const start = monday - pastWeeks * week;
  const steady = steadyChance(8);
  book.chance = steady;

  const player = world.customer(1140);
  if (player) {
    pay(world, player, 6000, start);
    // The tickets of the last renewal take part in this week's draw, those of the one before no more.
    const first = monday - 10 * day + 12 * hour - 5 * 30 * day;
    passLottery(world, first);
    lend(world, player, new BigNumber(4500), first).isRenewed = true;
    // Thought better of another one.
    const second = first + 40 * day;
    passLottery(world, second);
    const term = lend(world, player, new BigNumber(500), second);
    passLottery(world, second + 9 * day);
    cancel(world, term, second + 9 * day);
  }
  passLottery(world);

  const chooser = world.customer(1141);
  if (chooser) {
    pay(world, chooser, 800, start);
    lend(world, chooser, new BigNumber(300), world.clock.now() - hour);
  }
  book.chance = Math.random;
  const ada = world.customer(1001);
  if (ada) giveTickets(world, ada, 2, 'badge');
}
