import assert from 'node:assert/strict';
import { balanceOf, type Coin, coinBySymbol } from '../backend/areas/coins.ts';
import { type Journey, journey } from './harness.ts';
import { goBack, opens } from './steps.ts';

const open = async (way: Journey) => {
  await way.press('Crypto');
  await way.see(/Available Balance: Est. Value/);
};
/** Opens what can be done with a coin. */
const take = async ({ page, press }: Journey, symbol: string, option: RegExp) => {
  await page.getByRole('button', { name: new RegExp(`^${symbol}`) }).click();
  await press(option);
};
/** Somebody sends coins from a wallet of their own: to the address that the application has copied. */
const send = async ({ page, backend }: Journey, amount: number) => {
  const address = await page.evaluate(() => navigator.clipboard.readText());
  const answer = await fetch(`${backend.url}outside/blockchain/${address}?amount=${amount}`);
  assert.equal(answer.status, 200, `${address} belongs to somebody`);
  return answer.text();
};
/** By the keyboard: its button is the browser's way to pull a list down. */
const refresh = ({ page }: Journey) => page.getByRole('button', { name: 'Refresh' }).last().press('Enter');

journey('coins come in over the network that was chosen', async (way) => {
  const { page, signIn, press, see, backend } = way;
  await signIn();
  await open(way);
  await take(way, 'LINK', /^Deposit/);
  await opens(way, 'CRYPTO_DEPOSIT');
  await page.getByRole('radio', { name: /BNB Smart Chain/ }).click();
  await see('LINK Deposit Address');
  await press('Copy');
  await see('Copied');
  assert.match(await send(way, 12.5), /^12.5 LINK: done/);
  await goBack(way, 'CRYPTO');
  await refresh(way);
  await page.getByRole('button', { name: /^LINK.*12\.5/ }).waitFor();
  const ada = backend.world.customers[0]!;
  assert.equal(balanceOf(backend.world, ada, coinBySymbol('LINK') as Coin).toNumber(), 12.5);
});

journey('an announced amount arrives as it was announced', async (way) => {
  const { page, signIn, press, see } = way;
  await signIn();
  await open(way);
  await take(way, 'BCH', /^Deposit/);
  await page.getByRole('textbox', { name: 'BCH Amount' }).fill('0.25');
  await page.getByRole('textbox', { name: 'BCH Amount' }).press('Enter');
  await see('BCH Deposit Address');
  await press('Copy');
  assert.match(await send(way, 0.2), /review/);
  assert.match(await send(way, 0.25), /done/);
});

journey('another coin pays the interest, and both lists know it', async (way) => {
  const { page, signIn, press, see } = way;
  await signIn();
  await press('Account');
  await press(/Lend Crypto|Crypto Lend/i);
  await see('Secured crypto lending');
  await press('Settings: BTC');
  await page.getByRole('radio', { name: /^QOX/ }).click();
  await press('Save');
  await see('QOX (4.00% APR)');
});
