import { day, second } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { end, type FuturesCoin, futuresCoins, open, watch } from './book.ts';

/** Two months of one customer's positions: each coin, both ways, some ended and some left to run. */
export function addPast(world: World, customer: Customer) {
  const now = world.clock.now();
  const deposit = {
    customerID: customer.ID,
    asset: 'USD',
    account: 'available',
    kind: 'deposit',
    note: 'Wire transfer',
  };
  world.ledger.post({ ...deposit, amount: 5000, at: now - 70 * day });
  const coins = futuresCoins(world);
  for (let index = 0; index < 34; index += 1) {
    const coin = coins[(index * 3) % 8] as FuturesCoin;
    const at = now - (60 - index * 1.7) * day;
    const stake = coin.stakes[index % 3] as number;
    const type = index % 5 < 3 ? 'future_up' : 'future_down';
    const order = open(world, customer, { coin, isDemo: index % 6 === 5, type }, stake, at);
    end(world, order, at + (0.02 + (index % 7) * 0.2) * day);
    // One that its limit has closed is over a moment later.
    watch(world, order, now);
  }
  const [bitcoin, ether] = coins as [FuturesCoin, FuturesCoin];
  open(world, customer, { coin: bitcoin, isDemo: false, type: 'future_up' }, 100, now - 120 * second);
  open(world, customer, { coin: ether, isDemo: true, type: 'future_down' }, 50, now - 90 * second);
}
