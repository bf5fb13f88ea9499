import assert from 'node:assert/strict';
import { banksOf } from '../backend/areas/bank.ts';
import { depositsOf } from '../backend/areas/invest/book.ts';
import { journey } from './harness.ts';

journey('a monthly saving is calculated, started, followed for three months and ended', async (way) => {
  const { page, backend, signIn, press, fill, see } = way;
  const { world } = backend;
  const ada = world.customers[0]!;
  const gone = (text: string) => page.getByText(text).filter({ visible: true }).waitFor({ state: 'detached' });

  await signIn();
  await press(/Investment Plan/);
  await press(/Compound Interest Calculator/);
  await fill('Interest', '10');
  await press('Calculate');
  await see('10.52% APR');
  await press('Back');

  await press('Regular contribution');
  await page.getByRole('combobox').click();
  await page.getByRole('radio', { name: /1-month term/ }).click();
  await fill('Regular contribution', '100');
  await fill('Time (years)', '1');
  await press('Calculate');
  await see('$ 1,239.72');
  await press('Submit');
  await see(/We’ll take \$100 from your linked bank account .* every month, for 1 year/);
  await press('Confirm');
  await see('Plan 2');
  // What a plan was made with is closed.
  await press('Back');
  await see('Home');

  const now = new Date(world.clock.now());
  for (const session of world.sessions.values()) session.expires = Number.POSITIVE_INFINITY;
  const wait = (months: number) =>
    world.clock.move(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() + months, 2) - world.clock.now());
  wait(2);
  const [bank] = banksOf(world, ada);
  await press(/Investment Plan/);
  await press('Your Investment Plans');
  await press(/Plan 2/);
  await see('Next payment date');
  bank!.AccountMask = '0005';
  wait(3);
  await press('History');
  await see('Failed');
  assert.equal(await page.getByText('Success').filter({ visible: true }).count(), 2);
  const lent = depositsOf(world, ada).filter(({ amount, createdAt }) => amount.eq(100) && createdAt > now.getTime());
  assert.equal(lent.length, 2);

  await press('Back');
  await press('Cancel');
  await press('Yes');
  await gone('Plan 2');
  await see('Plan 1');
});
