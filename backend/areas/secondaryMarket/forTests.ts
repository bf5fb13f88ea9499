import { startBackend } from '../../server.ts';
import type { Customer } from '../../world.ts';
import { marketOf } from './market.ts';

/** A market without strangers, on which time stands still, and two people with 1,000 dollars each. */
export async function openMarket() {
  const { world, close } = await startBackend();
  world.log = () => undefined;
  world.clock.stop();
  marketOf(world).stock = 0;
  const [seller, buyer] = ['new@example.com', 'first@example.com'].map((email) => {
    const customer = world.customerByEmail(email) as Customer;
    const entry = { customerID: customer.ID, asset: 'USD', account: 'available', kind: 'deposit' };
    world.ledger.post({ ...entry, amount: 1000 });
    return customer;
  }) as [Customer, Customer];
  return { world, seller, buyer, close };
}
