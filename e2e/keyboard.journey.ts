import assert from 'node:assert/strict';
import { placeOf } from '../backend/areas/outside.ts';
import { ordersOf } from '../backend/areas/shortSelling/book.ts';
import { type Journey, journey } from './harness.ts';

/** The control that hears the keyboard. */
const held = ({ page }: Journey) =>
  page.evaluate(() => (document.activeElement as HTMLElement | null)?.dataset.testid ?? '');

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
  await tabTo(way, 'btnShort');
  await page.keyboard.press('Enter');
  await see('Short selling confirm');
  await page.keyboard.press('Escape');
  await page.getByText('Short selling confirm').waitFor({ state: 'detached' });
  assert.equal(await held(way), 'btnShort');
  assert.equal(ordersOf(world, elias, false).length, 0);

  await page.keyboard.press('Enter');
  await tabTo(way, 'btnConfirmShort');
  await page.keyboard.press('Enter');
  await page.keyboard.press('Enter');
  await see('Done! You successfully opened a BTC short position');
  assert.equal(ordersOf(world, elias, false).length, 1);
});
