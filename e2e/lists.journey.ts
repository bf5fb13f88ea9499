import assert from 'node:assert/strict';
import BigNumber from 'bignumber.js';
import { place } from '../backend/areas/termDeposits.ts';
import { journey } from './harness.ts';

journey('a long list goes on to its last page', async ({ page, backend, signIn, press }) => {
  const { world } = backend;
  const customer = world.customers[0];
  assert(customer);
  for (let dollars = 55; dollars > 10; dollars -= 1) {
    world.clock.move(60_000);
    place(world, customer, { amount: new BigNumber(dollars), terms: 6, rate: 6.5 });
  }
  await signIn();
  await press('Account');
  await press('History');
  await press(/^Investments/);
  await page.getByText('11 USD').hover();
  for (let turns = 0; !(await page.getByText('55 USD').isVisible()); turns += 1) {
    assert(turns < 100, 'The oldest row never comes.');
    await page.mouse.wheel(0, 600);
    await page.waitForTimeout(100);
  }
});
