/*
 * Follows 200 dollars of a deposit from the seller's order to the buyer's win, and checks both
 * balances and the status of the part. Round length, stock and draw are set in the backend before
 * anybody signs in. The part that is found after the sale is kept and read again at the end, when
 * it has to have gone from voiding to voided.
 */
import assert from 'node:assert/strict';
import { depositsOf } from '../backend/areas/invest/book.ts';
import { marketOf } from '../backend/areas/secondaryMarket/market.ts';
import { settingsOf } from '../backend/areas/system.ts';
import { type Journey, journey } from './harness.ts';
import { until } from './steps.ts';

/** Opens an entry of the account tab. */
async function openEntry({ page, press }: Journey, tab: string, entry: RegExp) {
  await press('Account');
  await page.getByRole('tablist').filter({ hasText: 'Borrow' }).getByRole('tab', { name: tab }).click();
  await press(entry);
}

journey('a term is sold, and its buyer watches the rounds until the draw', async (way) => {
  const { page, backend, signIn, press, fill, see } = way;
  const { world } = backend;
  const [ada, grace] = [world.customerByEmail('ada@example.com')!, world.customerByEmail('grace@example.com')!];
  const balanceOf = ({ ID }: typeof ada) => world.ledger.balance(ID).toNumber();
  // Twelve seconds stand for ten minutes, and nobody else sells.
  settingsOf(world).API_SECONDARY_MARKET_ROUND_MINUTES = '0.2';
  marketOf(world).stock = 0;
  // The buyer wins wherever she takes part; otherwise the first member does, or nobody if there
  // are none.
  marketOf(world).draw = (members) => members.find(({ customerID }) => customerID === grace.ID) ?? members[0];

  await signIn();
  await openEntry(way, 'History', /^Investments/);
  await press(/1,200 USD/);
  await press(/^\$1,020/);
  await press('End your term early');
  // 1,000 lies between the two permitted cases, below 970 or exactly 1,020, so it is refused. 200
  // is below 970 and passes.
  await fill('Amount', '1000');
  await press('Sell now');
  await see(/smaller than \$970 or equal \$1,020/);
  await fill('Amount', '200');
  await page.getByRole('button', { name: 'Sell now' }).dblclick();
  await see('Successfully');
  const part = depositsOf(world, ada)
    .flatMap(({ parts }) => parts)
    .find(({ status }) => status === 'voiding');
  assert.equal(part?.amount.toNumber(), 200);
  // Read after the order and before anybody buys, so the later difference holds just the proceeds
  // and the interest.
  const sellerHad = balanceOf(ada);

  await page.getByRole('button', { name: 'Back' }).click();
  await press('Sign Out');
  await signIn(grace.Email);
  await openEntry(way, 'Invest', /^Secondary Market/);
  await press(/^Order Pool: \$200/);
  const buyerHad = balanceOf(grace);
  await see('Diamond round');
  await press('Invest');
  await see('Start date');
  // With letters of twice their size the price is still as large as what stands around it.
  await page.setViewportSize({ width: 195, height: 422 });
  const price = page.getByRole('dialog').getByText('200 USD', { exact: true });
  await until(
    way,
    () => price.evaluate((one) => Number.parseFloat(getComputedStyle(one).fontSize) >= 13),
    () => 'The price should go below the balance.',
  );
  await page.setViewportSize({ width: 390, height: 844 });
  // A second purchase from the double click would show below as 400 dollars gone instead of 200.
  await page.getByRole('button', { name: 'Confirm' }).dblclick();
  await see('You');
  await see('Next round');
  // It goes on by itself.
  await see('Open round');
  await see('Current');
  await see('Round ended');
  // Rounding absorbs a few cents: a change of -199.97 still counts as -200.
  assert.equal(Math.round(balanceOf(grace) - buyerHad), -200);
  // With a little interest.
  assert.equal(Math.floor(balanceOf(ada) - sellerHad), 200);
  assert.equal(part?.status, 'voided');
  await press('Back');
  await press('Back');
  await openEntry(way, 'History', /^Secondary Market/);
  await press(/^Matched.*200 USD/i);
  await see('200 USD (200 USD matched)');
});
