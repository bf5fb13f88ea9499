import assert from 'node:assert/strict';
import BigNumber from 'bignumber.js';
import type { Page } from 'playwright-core';
import { place } from '../backend/areas/invest/book.ts';
import { journey } from './harness.ts';

const ways: [string, (page: Page) => Promise<void>][] = [
  ['by the wheel', (page) => page.mouse.wheel(0, 600)],
  [
    'in jumps',
    (page) =>
      page.evaluate(() => {
        for (const list of document.querySelectorAll('#root *')) {
          if (list.scrollHeight > list.clientHeight && list.checkVisibility()) list.scrollTop = list.scrollHeight;
        }
      }),
  ],
];
for (const [way, goOn] of ways) {
  journey(`a long list goes on to its last page, ${way}`, async ({ page, backend, signIn, press }) => {
    const { world } = backend;
    const customer = world.customers[0];
    assert(customer);
    for (let dollars = 111; dollars > 10; dollars -= 1) {
      world.clock.move(60_000);
      place(world, customer, { amount: new BigNumber(dollars), terms: 6, rate: 6.5 });
    }
    await signIn();
    await press('Account');
    await press('History');
    await press(/^Investments/);
    await page.getByText('11 USD').hover();
    for (let turns = 0; !(await page.getByText('111 USD').isVisible()); turns += 1) {
      assert(turns < 100, 'The oldest row never comes.');
      await goOn(page);
      await page.waitForTimeout(100);
    }
  });
}

journey('a day is typed digit by digit, and taken once it is whole', async ({ page, signIn, press }) => {
  await signIn('busy@example.com');
  await press('Account');
  await press('History');
  await press(/^Investments/);
  await press('Export Excel');
  const day = page.getByLabel(/^From Date/);
  const before = await day.getAttribute('aria-label');
  const wanted = new Date(Date.now() - 100 * 86_400_000).toISOString().slice(0, 10);
  const [year, month, date] = wanted.split('-');
  await day.focus();
  await page.keyboard.type(`${month}${date}${year}`);
  assert.equal(await day.getAttribute('aria-label'), before, 'It is still being typed.');
  await page.keyboard.press('Enter');
  await page.getByLabel(new RegExp(`^From Date ${date}`)).waitFor();
  // A day with a part missing is none.
  await page.keyboard.press('Backspace');
  await day.blur();
  assert.equal(await day.inputValue(), wanted);
});
