import assert from 'node:assert/strict';
import { investmentsOf } from '../backend/areas/loInvest/book.ts';
import { journey } from './harness.ts';
import { opens, until } from './steps.ts';

journey('an investment in a loan is followed, sold in part, kept after all, and sold', async (way) => {
  const { page, backend, signIn, press, fill, see } = way;
  const { world } = backend;
  const leonora = world.customerByEmail('lender@example.com');
  assert(leonora);
  const lent = investmentsOf(world, leonora).find(({ amount }) => amount.eq(1200));
  assert(lent);
  const states = () =>
    investmentsOf(world, leonora)
      .filter(({ loan, type }) => loan === lent.loan && type === 'original')
      .map(({ amount, status }) => `${amount} ${status}`);
  await signIn(leonora.Email);

  const openMatched = async () => {
    await press(/Loan Originator ?Investments$|^Investments ?Loan Originator$/);
    await opens(way, 'BUY_BACK_GUARANTEED_HISTORY');
    await see('LO investment amount');
    await press(/^Matched \(\d+\)$/);
  };
  await openMatched();
  await page.getByRole('button', { name: '1,200 USD' }).click();
  await see('Total investment amount');
  await see('Assignment Agreement');

  // Refused once, and told.
  world.faults.add({ path: '/void/', method: 'POST', kind: 'refuse', body: { detail: 'The market rests now.' } });
  const sell = async (amount: string) => {
    await press('End your term early');
    await fill('Amount', amount);
    await page.getByRole('button', { name: 'Sell now' }).dblclick();
  };
  await sell('700');
  await see('The market rests now.');
  assert.deepEqual(states(), ['1200 active']);
  await press('Cancel');
  await sell('700');
  await opens(way, 'SECONDARY_MARKET_LO_HISTORY');
  await page.getByRole('tab', { name: 'Selling', selected: true }).waitFor();
  await page.getByRole('button', { name: '700 USD' }).click();
  assert.equal(states()[0], '700 voiding');
  assert.match(states()[1] ?? '', /^500 /);

  // Whoever keeps it finds it among what is lent.
  await press('Cancel');
  await press('Yes');
  await page.getByRole('tab', { name: /^Matched/, selected: true }).waitFor();
  assert.equal(states()[0], '700 void_cancelled');
  await page.getByRole('button', { name: '700 USD' }).click();
  await see('Canceled');

  // A buyer is drawn after a few rounds.
  await sell('700');
  await page.getByRole('tab', { name: 'Selling', selected: true }).waitFor();
  const before = world.ledger.balance(leonora.ID);
  world.clock.move(60 * 60_000);
  await press('Sold');
  await see('700 USD');
  const paid = () => world.ledger.balance(leonora.ID).minus(before);
  const isPaid = () => paid().gte(700) && paid().lt(1300);
  await until(way, isPaid, () => `700 dollars and a little interest should have come, not ${paid()}.`);
});
