import assert from 'node:assert/strict';
import { banksOf } from '../backend/areas/bank.ts';
import { buyOrdersOf } from '../backend/areas/buyOrders.ts';
import { journey } from './harness.ts';
import { bankWindow, openBanks, quickAction, signInWithLock, until } from './steps.ts';

journey('an order that is answered under the lock is told to its owner, and can’t be placed again', async (way) => {
  const { page, backend, press, fill, see } = way;
  const { world } = backend;
  const felix = world.customerByEmail('first@example.com')!;
  const { lock, unlock } = await signInWithLock(way, felix.Email);

  await quickAction(way, 'Deposit');
  await fill('Amount', '1500');
  let arrive = () => {};
  const locked = new Promise<void>((resolve) => (arrive = resolve));
  await page.route(/exchange\/buy-orders\/$/, async (route) => {
    const response = await route.fetch();
    await locked;
    await route.fulfill({ response });
  });
  await press('Grow your money');
  await until(
    way,
    () => buyOrdersOf(world, felix).length === 1,
    () => 'An order should be placed.',
  );
  await lock();
  arrive();
  await page.waitForTimeout(1000);
  assert.equal(buyOrdersOf(world, felix).length, 1);
  assert.equal(
    await page
      .getByText(/1,500|deposits@tarvelle/)
      .filter({ visible: true })
      .count(),
    0,
  );
  await unlock();
  await see('deposits@tarvelle.example');

  await press('Back');
  assert.equal(await page.getByLabel('Amount').inputValue(), '');
});

journey('nobody links a bank while the application is locked', async (way) => {
  const { page, backend, press, see } = way;
  const felix = backend.world.customerByEmail('first@example.com')!;
  const { lock, unlock } = await signInWithLock(way, felix.Email);
  await openBanks(way);
  await press('+ Add new bank');
  await bankWindow(way).getByRole('button', { name: 'Harbor Bank' }).waitFor();
  await lock();
  await page.locator('iframe[title="Link your bank"]').waitFor({ state: 'detached' });
  await unlock();
  await see('You have not linked any bank card.');
  assert.equal(banksOf(backend.world, felix).length, 0);
});

journey('a session that ends takes everything with it that showed a balance', async (way) => {
  const { page, backend, signIn, press, see } = way;
  let end = () => {};
  const ended = new Promise<void>((resolve) => (end = resolve));
  // One of home's questions reaches the platform only when the session has ended.
  await page.route(/promotion-list/, async (route) => {
    await ended;
    await route.continue();
  });
  await signIn();
  await press(/Current Balance/);
  await see('Available balance');
  backend.world.sessions.clear();
  end();
  await see('You have been signed out. Please sign in again.');
  assert.equal(await page.getByText(/\$\d/).filter({ visible: true }).count(), 0);
});

journey(
  'who signs out on a dead line and closes the application is signed out',
  async ({ page, backend, signIn, press }) => {
    await signIn();
    await press('Account');
    backend.world.faults.add({ path: 'auth/logout', kind: 'delay', delay: 60_000 });
    await press('Sign Out');
    await page.waitForTimeout(1000);
    await page.reload();
    await page.getByTestId('loginButton').waitFor();
    // The platform hears of it from the next start.
    await until(
      { page },
      () => backend.world.sessions.size === 0,
      () => 'The session lives on at the platform.',
    );
  },
);
