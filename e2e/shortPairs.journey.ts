/*
 * Moves dollars into a BTC/USDT account, sells borrowed coins, repays them in two steps at a lower
 * price and takes everything out again. Balance changes are measured against the balance after
 * sign-in, and the account's movements are compared at the end. The exact sums hold only because
 * the prices are stopped first and then set by hand.
 */
import assert from 'node:assert/strict';
import { placeOf } from '../backend/areas/outside.ts';
import { accountsOf } from '../backend/areas/shortSelling/book.ts';
import { journey } from './harness.ts';
import { goBack } from './steps.ts';

journey('dollars secure a short position, which is repaid in two steps, and come back with the profit', async (way) => {
  const { page, backend, signIn, press, see } = way;
  const { world } = backend;
  world.prices.stop();
  world.prices.set('BTC', 50_000);
  world.prices.set('USDT', 1);
  placeOf(world).country_code = 'SE';
  // The application asks where it is when it starts.
  await page.reload();
  const beginner = world.customerByEmail('beginner@example.com')!;
  const dollars = () => world.ledger.balance(beginner.ID);
  const movements = () => accountsOf(world, beginner, false).flatMap((one) => one.movements.map(({ type }) => type));
  await signIn(beginner.Email);
  const before = dollars();
  const gained = () => dollars().minus(before).toFixed(2);

  await press(/Short selling Advance/);
  await page.getByTestId('borrowAmount').waitFor();
  await press('transfer');
  await page.getByTestId('transferAmount').fill('500');
  await page.getByTestId('btnTransferShort').dblclick();
  await see('Done! You successfully transferred 500 USD to your BTC/USDT short-selling balance');
  assert.equal(gained(), '-500.00');

  await page.getByTestId('borrowAmount').fill('0.01');
  await press('Short crypto now');
  await page.getByTestId('btnConfirmShort').dblclick();
  await page.getByTestId('btnConfirmShort').waitFor({ state: 'detached' });
  await see('Repayment');
  await goBack(way, 'SHORT_SELLING_ADVANCE');
  await goBack(way, 'HOME');

  world.prices.set('BTC', 45_000);
  await press('Crypto');
  await press('Short selling (Advance)');
  // The first round repays half, 0.005 coins at 45,000, which is 225. The second types nothing and
  // takes the amount that the form offers, which closes the position.
  for (const [typed, told] of [
    ['0.005', 'Done! You successfully repaid 225 USDT of your short position.'],
    [undefined, 'Done! You successfully closed your BTC short position'],
  ] as const) {
    await press('Repay');
    const amount = page.getByTestId('repayAmount');
    await amount.waitFor();
    if (typed) await amount.fill(typed);
    await page.getByTestId('btnRepayShort').dblclick();
    await see(told);
    // Without this wait the next round could find the field of the sheet that is just closing.
    await amount.waitFor({ state: 'detached' });
  }

  await press('Transfer');
  await press('Swap');
  await press('MAX');
  await page.getByTestId('btnTransferShort').dblclick();
  // 500 dollars and the sale of 0.01 coins, less 0.01004004 coins at 45,000.
  await see(/You successfully transferred 548\.19 USDT from your BTC\/USDT short-selling balance/);
  // 500 + 500 - 451.8018 is 548.1982, cut to 548.19 and not rounded up; less the 500 paid in,
  // 48.19 remains.
  assert.equal(gained(), '48.19');
  // Five entries for five actions, so no double click was booked twice.
  assert.deepEqual(movements(), [1, 3, 6, 6, 2]);
});
