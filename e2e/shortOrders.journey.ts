/*
 * Opens a simple short order, moves its stop-loss and its stake, lets the price fall and closes
 * it, comparing the customer's dollars with the amounts on the page. The helpers read the balance
 * afresh from the ledger at each call, so every check is a difference from the balance before the
 * order. Prices and clock are stopped first, which keeps the bill from changing between reading
 * and paying.
 */
import assert from 'node:assert/strict';
import { placeOf } from '../backend/areas/outside.ts';
import { type Journey, journey } from './harness.ts';
import { opens } from './steps.ts';

const elias = ({ backend }: Journey) => backend.world.customerByEmail('beginner@example.com')!;
const dollars = (way: Journey) => way.backend.world.ledger.balance(elias(way).ID);

/** He lives abroad, and wants to sell short. */
async function begin(way: Journey) {
  const { page, backend, signIn, see } = way;
  placeOf(backend.world).country_code = 'SE';
  // The application asks where it is when it starts.
  await page.reload();
  backend.world.prices.stop();
  // Stored before the sign-in, this leads straight to the order form, and no menu is pressed on
  // the way.
  await page.evaluate(() =>
    localStorage.setItem('NOTIFY_URL', JSON.stringify({ name: 'SHORT_SELLING_BASIC', params: {} })),
  );
  await signIn('beginner@example.com');
  await see('Short crypto now');
}
/**
 * The same id can be on several screens at once; the last visible one is taken.
 */
const field = ({ page }: Journey, name: string) => page.getByTestId(name).filter({ visible: true }).last();
async function openPosition({ page, see }: Journey, name: string) {
  await page.getByText(name, { exact: true }).filter({ visible: true }).last().click();
  await see('Opening price');
}

journey('a simple order gives back its stake, with the profit and less its fees and interest', async (way) => {
  const { page, backend, press, see } = way;
  await begin(way);
  backend.world.clock.stop();
  const before = dollars(way);
  await field(way, 'collateralRequired').fill('500');
  await field(way, 'btnShort').click();
  await see('500 USDT');
  await field(way, 'btnConfirmShort').dblclick();
  await see('Done! You successfully opened a BTC short position');
  assert.equal(before.minus(dollars(way)).toFixed(2), '500.00');

  await press('History');
  await see('Borrowing');
  await openPosition(way, 'BTCUSDT');
  await press('Set TP&TL');
  await see(/^1 BTC = /);
  await field(way, 'stopPrice').fill('70000');
  await press('Submit');
  await see(/^Done! Your new stop-loss price is 70,000 USD/);

  await openPosition(way, 'BTCUSDT');
  await see('70,000 USDT');
  await press('Transfers');
  await opens(way, 'SHORT_SELLING_BASIC_TRANSFER');
  await field(way, 'transferAmount').fill('100');
  await press('Submit');
  await see(/transferred 100 USD to your BTC\/USDT/);
  await openPosition(way, 'BTCUSDT');
  // 1,000 from the sale, 500 of stake and the 100 just added.
  await see('1,600 USDT');
  await press('Transfers');
  await opens(way, 'SHORT_SELLING_BASIC_TRANSFER');
  // Turns the direction round, so that the 60 goes from the position to the balance: 500 + 100 -
  // 60 leaves 540 paid in.
  await page.getByRole('button', { name: 'Swap' }).filter({ visible: true }).last().click();
  await field(way, 'transferAmount').fill('60');
  await press('Submit');
  await see(/transferred 60 USDT from your BTC\/USDT/);
  assert.equal(before.minus(dollars(way)).toFixed(2), '540.00');

  // What was sold for 1,000 now costs about 900 to buy back, and fees and interest bring the
  // profit from 100 down to ninety-odd.
  backend.world.prices.move('BTC', -10);
  await openPosition(way, 'BTCUSDT');
  await press('Repay');
  await see('Your Payment Detail');
  const total = page
    .getByText(/ BTC ~ [\d,.]+ USDT$/)
    .filter({ visible: true })
    .last();
  // The bill has to be read before the position is closed. If nothing matches, the cost counts as
  // 0, and the check below would expect 1,000.00 and fail.
  const [, cost = ''] = /~ ([\d,.]+) USDT/.exec((await total.textContent()) ?? '') ?? [];
  await field(way, 'btnCloseShort').dblclick();
  await see('Done! You successfully closed your BTC short position');
  // The coins were sold for 1,000 dollars, and bought back for what the bill said.
  assert.equal(dollars(way).minus(before).toFixed(2), (1000 - Number(cost.replace(',', ''))).toFixed(2));
  await press('Done');
  await openPosition(way, 'BTCUSDT');
  await see(/^\+9\d(\.\d+)? USD$/);
});
