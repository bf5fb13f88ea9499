import assert from 'node:assert/strict';
import { loansOf } from '../backend/areas/borrow/book.ts';
import { addressOf, balanceOf, coinBySymbol } from '../backend/areas/coins.ts';
import { type Journey, journey } from './harness.ts';
import { opens, quickAction, until } from './steps.ts';

const ada = ({ backend }: Journey) => backend.world.customerByEmail('ada@example.com')!;
const held = (way: Journey, symbol: string, account?: string) =>
  balanceOf(way.backend.world, ada(way), coinBySymbol(symbol)!, account);

/** Orders 500 dollars against Litecoin, of which she has none, and sends what is asked for. */
async function borrow(way: Journey, isIsolated: boolean) {
  const { page, press, see } = way;
  await page.getByTestId('borrowCoin').click();
  await page.getByRole('radio', { name: /^LTC/ }).click();
  if (isIsolated) await page.getByRole('switch', { name: 'Isolate' }).click();
  await page.getByTestId('borrowAmount').fill('500');
  await press('Borrow now');
  await see('Confirm your borrow order');
  await page.getByRole('button', { name: 'Confirm' }).dblclick();
  await see('LTC Deposit Address');
  const row = page.getByText('Collateral to deposit').locator('xpath=ancestor::*[contains(., "LTC")][1]');
  const [, coins = ''] = /([\d.]+) LTC/.exec((await row.textContent()) ?? '') ?? [];
  const address = addressOf(way.backend.world, ada(way), coinBySymbol('LTC')!);
  await fetch(`${way.backend.url}outside/blockchain/${address}?amount=${coins}`);
}

journey('dollars are borrowed on the credit line and against one coin alone, once the coins are there', async (way) => {
  const { backend, signIn, press, see } = way;
  backend.world.prices.stop();
  const dollars = () => backend.world.ledger.balance(ada(way).ID).toNumber();
  await signIn();
  const before = dollars();
  await quickAction(way, 'Crypto-backed loans');
  await borrow(way, false);
  await press('New order');
  await borrow(way, true);

  await press('Home');
  await opens(way, 'HOME');
  const loans = () => loansOf(backend.world, ada(way)).map(({ state, isIsolated }) => `${state} ${isIsolated}`);
  await until(
    way,
    () => loans().join() === 'matched false,matched true',
    () => `The loans are ${loans()}.`,
  );
  assert(dollars() - before >= 1000, 'The dollars should be on the balance.');
  assert(held(way, 'LTC', 'collateral').gt(0) && held(way, 'LTC', 'pledged').gt(0));

  await quickAction(way, 'Crypto-backed loans');
  await press('History');
  await opens(way, 'LOAN_HISTORY');
  await press('Active Terms');
  await see('500 USD');
});

journey('a coin is bought with borrowed dollars, and stands among the coins and in the history', async (way) => {
  const { page, backend, signIn, press, see } = way;
  backend.world.prices.stop();
  backend.world.prices.set('SOL', 150);
  // Only a message of the platform leads there.
  const route = JSON.stringify({ name: 'CRYPTO_CREDIT' });
  await page.evaluate((text) => localStorage.setItem('NOTIFY_URL', text), route);
  await signIn();
  await page.getByTestId('creditCoin').click();
  await page.getByRole('radio', { name: /^SOL/ }).click();
  await page.getByTestId('creditCoins').fill('2');
  await press('Buy crypto');
  await see(/^You’re about to borrow 300\.00 USD/);
  await page.getByRole('button', { name: 'Confirm' }).dblclick();
  await see('300 USD');
  await page.getByRole('tab', { name: 'Matched', selected: true }).waitFor();
  assert.equal(held(way, 'SOL').toNumber(), 2);
  assert.equal(loansOf(backend.world, ada(way)).length, 1);
});
