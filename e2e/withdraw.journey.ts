import assert from 'node:assert/strict';
import { withdrawalsOf } from '../backend/areas/withdrawals/book.ts';
import { type Journey, journey } from './harness.ts';
import { signInWithCodes } from './steps.ts';

const openDollars = async ({ page, see }: Journey) => {
  await page.getByTestId('btnWithdrawFiat').click();
  await see('How much do you want to send?');
};

journey('dollars leave by ACH, by wire and by Zelle, each as it was confirmed', async (way) => {
  const { page, backend, press, fill, see } = way;
  const { world } = backend;
  const grace = world.customerByEmail('grace@example.com')!;
  const enterCode = await signInWithCodes(way, grace.Email);
  const before = world.ledger.balance(grace.ID);
  const choose = (name: RegExp) => page.getByRole('radio', { name }).click();
  const finish = async (...shown: string[]) => {
    await page.getByTestId('btnWithdraw').dblclick();
    await see('Where should we send your funds to?');
    for (const text of shown) await see(text);
    await press('Confirm');
    await enterCode();
    await see('Thank you');
  };

  await openDollars(way);
  await choose(/^ACH/);
  await fill('Amount', '40');
  await finish('40 USD', '**** **** **** 4821');
  await press('Home');

  await openDollars(way);
  await choose(/^Wire/);
  await fill('Amount', '60.5');
  await finish('60.5 USD', '4400912277', 'Summit Trust');
  await press('Home');

  await openDollars(way);
  await choose(/^Zelle/);
  await fill('Amount', '25');
  await fill(/^Recipient/, 'bo.lane@example.com');
  await fill('Full name', 'Bo Lane');
  await finish('25 USD', 'bo.lane@example.com', 'Bo Lane');
  await press('History');
  for (const amount of ['40 USD', '60.5 USD', '25 USD']) await see(amount);
  await press(/25 USD/);
  await press(/^Processing \(Zelle\)$/);
  await press('service times');
  await page.frameLocator('iframe[title="Pricing & Service Times"]').getByText('Deposits').first().waitFor();
  await press('Close');

  const orders = withdrawalsOf(world, grace).slice(-3);
  assert.deepEqual(
    orders.map(({ amount, payment }) => [amount, payment?.payment_type]),
    [
      ['40', 'fiat'],
      ['60.5', 'fiat'],
      ['25', 'email'],
    ],
  );
  assert.equal(before.minus(world.ledger.balance(grace.ID)).toFixed(2), '125.50');
});

journey('while an amount is checked, the keyboard changes nothing', async (way) => {
  const { page, backend, fill, see } = way;
  await signInWithCodes(way, 'grace@example.com');
  await openDollars(way);
  await fill('Amount', '40');
  backend.world.faults.add({ path: 'check-valid-withdraw', kind: 'delay', delay: 2000 });
  const amount = page.getByLabel('Amount').last();
  await amount.press('Enter');
  await page.waitForTimeout(600);
  await page.keyboard.type('0');
  await page.keyboard.press('Tab');
  await page.keyboard.type('7');
  assert.equal(await amount.inputValue(), '40');
  await see('Where should we send your funds to?');
  await see('40 USD');
});
