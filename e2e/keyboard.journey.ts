import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';
import { placeOf } from '../backend/areas/outside.ts';
import { authenticatorsOf } from '../backend/areas/secondFactor.ts';
import { ordersOf } from '../backend/areas/shortSelling/book.ts';
import { type Journey, journey } from './harness.ts';

/** The control that hears the keyboard. */
const held = ({ page }: Journey) =>
  page.evaluate(() => (document.activeElement as HTMLElement | null)?.dataset.testid ?? '');

/** Waits until the keyboard is there. */
const stands = (one: Locator) => one.and(one.page().locator(':focus')).waitFor();

async function tabTo(way: Journey, testID: string) {
  for (let presses = 0; (await held(way)) !== testID; presses += 1) {
    assert(presses < 60, `The keyboard never reaches ${testID}.`);
    await way.page.keyboard.press('Tab');
  }
}

journey('a coin is sold short by the keyboard alone, and once', async (way) => {
  const { page, backend, signIn, see } = way;
  const { world } = backend;
  const elias = world.customerByEmail('beginner@example.com')!;
  world.prices.stop();
  placeOf(world).country_code = 'SE';
  await page.evaluate((text) => localStorage.setItem('NOTIFY_URL', text), '{"name":"SHORT_SELLING_BASIC"}');
  // The application asks where it is when it starts.
  await page.reload();
  await signIn(elias.Email);
  await see('Available balance:');

  await tabTo(way, 'collateralRequired');
  await page.keyboard.type('300');
  await see(/^Expected loss/);
  await page.getByTestId('btnShort').click({ trial: true });
  await tabTo(way, 'btnShort');
  await page.keyboard.press('Enter');
  await see('Short selling confirm');
  await page.keyboard.press('Escape');
  await page.getByText('Short selling confirm').waitFor({ state: 'detached' });
  await stands(page.getByTestId('btnShort'));
  assert.equal(ordersOf(world, elias, false).length, 0);

  await page.keyboard.press('Enter');
  await tabTo(way, 'btnConfirmShort');
  await page.keyboard.press('Enter');
  await page.keyboard.press('Enter');
  await see('Done! You successfully opened a BTC short position');
  assert.equal(ordersOf(world, elias, false).length, 1);
});

journey('each screen begins at its heading, and what is chosen there is chosen with the arrow keys', async (way) => {
  const { page, backend, signIn, see } = way;
  backend.world.customerByEmail('grace@example.com')!.profile.TwoFAOn = true;
  authenticatorsOf(backend.world).clear();
  await signIn('grace@example.com');
  await page.getByTestId('btnWithdrawFiat').waitFor();

  // Of a row that goes on beyond the edge each card comes into sight whole.
  const cards = [/Half a year/, /against Bitcoin/].map((name) => page.getByRole('button', { name }));
  await cards[0]!.focus();
  await page.keyboard.press('Tab');
  await stands(cards[1]!);
  const { x, width } = (await cards[1]!.boundingBox())!;
  assert(x >= 0 && x + width <= 390, `The card lies between ${x} and ${x + width}.`);

  await page.getByRole('button', { name: /^Notifications/ }).focus();
  await tabTo(way, 'btnWithdrawFiat');
  await page.keyboard.press('Enter');
  await see('How much do you want to send?');
  await stands(page.getByRole('heading', { name: 'Withdraw USD' }));

  // One stop for all ways to withdraw.
  const [ach, wire] = [/^ACH/, /^Wire/].map((name) => page.getByRole('radio', { name })) as [Locator, Locator];
  await page.keyboard.press('Tab');
  await stands(ach);
  await page.keyboard.press('ArrowRight');
  await stands(wire);
  assert(await wire.isChecked());
  await page.keyboard.press('Home');
  await stands(ach);
  assert(await ach.isChecked());

  // Contrast themes take grounds and shadows away: it is still seen where the keyboard is, and what is chosen.
  await page.emulateMedia({ forcedColors: 'active' });
  const looks = new Set<string>();
  const look = async () => looks.add((await ach.screenshot()).toString('base64'));
  await look();
  await page.keyboard.press('Tab');
  await stands(page.getByLabel('Amount'));
  await look();
  await wire.click();
  await look();
  assert.equal(looks.size, 3);
  // And what can be pressed.
  assert.equal(await page.getByTestId('btnWithdraw').evaluate((one) => getComputedStyle(one).outlineStyle), 'solid');

  await page.getByRole('button', { name: 'Back' }).press('Enter');
  await stands(page.getByTestId('btnWithdrawFiat'));
});

journey('the keyboard stays in a list until a coin is chosen there, and goes back to its field', async (way) => {
  const { page, signIn, see } = way;
  await page.evaluate((text) => localStorage.setItem('NOTIFY_URL', text), '{"name":"CRYPTO_SWAP_GROUP"}');
  await signIn();
  await see('Preview Exchange');
  await page.getByRole('combobox', { name: /^Pay With/ }).press('Enter');
  const list = page.getByRole('dialog');
  await list.getByRole('radio', { name: 'ADA' }).waitFor();
  for (let presses = 0; presses < 5; presses += 1) {
    await page.keyboard.press('Tab');
    assert(await list.evaluate((one) => one.contains(document.activeElement)), 'The keyboard has left the list.');
  }
  await list.getByRole('radio', { name: 'ADA' }).focus();
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('ArrowDown');
  await stands(list.getByRole('radio', { name: 'ETH' }));
  await page.keyboard.press('Enter');
  await list.waitFor({ state: 'detached' });
  await stands(page.getByRole('combobox', { name: 'Pay With, ETH' }));
});
