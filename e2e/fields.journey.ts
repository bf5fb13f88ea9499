/*
 * Tests how fields, forms and titles behave at the edges: dates and amounts typed in unusual ways,
 * an error out of sight, narrow windows and large letters. The checks measure the page itself, by
 * input values, positions and widths, since a wrong layout raises no error. Sizes are set in the
 * journey just before they are measured.
 */
import assert from 'node:assert/strict';
import { journey } from './harness.ts';
import { openBanks, signInWithCodes, until } from './steps.ts';

journey('a filter takes the day that it proposes, and amounts as somebody writes them', async (way) => {
  const { page, signIn, press, see } = way;
  await signIn();
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByText('Lend to borrowers of our partners').click();
  await see('Available for investment');
  await press('Filter');

  const day = page.getByLabel(/^From Date/);
  // Three days back, taken in UTC: on 10 May the field should propose 7 May.
  const proposed = new Date(Date.now() - 3 * 86_400_000).toISOString().slice(0, 10);
  await day.click();
  // The calendar hears the keyboard.
  await page.keyboard.press('Enter');
  // The label holds a digit only once a day has been chosen, so this waits for the choice.
  await page.getByLabel(/^From Date \d/).waitFor();
  assert.equal(await day.inputValue(), proposed);

  const [from, to] = [page.getByLabel('From Amount'), page.getByLabel('To Amount')];
  // The comma is taken as a decimal sign: 1500,50 becomes 1500.50.
  await to.pressSequentially('1500,50');
  assert.equal(await to.inputValue(), '1500.50');

  await from.focus();
  // Composing text as an input method does needs the browser's own protocol, which only Chromium
  // offers.
  const keyboard = await page.context().newCDPSession(page);
  for (const text of ['１', '１５', '１５０']) {
    await keyboard.send('Input.imeSetComposition', { text, selectionStart: text.length, selectionEnd: text.length });
    assert.equal(await from.inputValue(), text, 'What is being composed is left alone.');
  }
  // Inserting the text ends the composition, and only then may the wide digits be turned into 150.
  await keyboard.send('Input.insertText', { text: '１５０' });
  assert.equal(await from.inputValue(), '150');
});

journey('a form that is sent in vain shows its first wrong field', async (way) => {
  const { page, signIn, press, see } = way;
  await signIn('first@example.com');
  await openBanks(way);
  await press(/International Bank/);
  await press('+ Add new bank');
  await see('Account number');
  await page.setViewportSize({ width: 320, height: 400 });
  const first = page.getByLabel('Account number');
  await page.getByRole('button', { name: 'Confirm' }).scrollIntoViewIfNeeded();
  // Makes sure that the field really is above the window before sending, or the check after it
  // would prove nothing.
  assert.equal(await first.evaluate((field) => field.getBoundingClientRect().top >= 0), false);
  await press('Confirm');
  // Scrolling may take a while, so the position is polled. A field that is gone counts as -1 and
  // so as out of sight.
  await page.waitForFunction((field) => (field?.getBoundingClientRect().top ?? -1) >= 0, await first.elementHandle());
});

journey('the titles of tiles that stand side by side become smaller together, and none is cut', async (way) => {
  const { page, signIn, see } = way;
  await signIn('first@example.com');
  await see('Share & Earn');
  for (const width of [390, 320, 300]) {
    await page.setViewportSize({ width, height: 640 });
    // Only the innermost div elements carry the titles. Text is cut when its scrollWidth is larger
    // than the clientWidth of its box.
    await page.waitForFunction(
      (titles) =>
        [...document.querySelectorAll('div')]
          .filter((one) => one.children.length === 0 && titles.includes(one.textContent ?? ''))
          .every((one) => one.scrollWidth <= one.clientWidth),
      ['Share & Earn', 'Transfer'],
    );
  }
});

journey('letters of twice their size leave a balance whole, and as large as its label', async (way) => {
  const { page, press, see } = way;
  await signInWithCodes(way, 'ada@example.com');
  await press('Transfer');
  await see('Available Balance');
  // A browser makes its window half as wide for them.
  await page.setViewportSize({ width: 195, height: 422 });
  const balance = page.getByText(/^[\d,.]+ USD$/).filter({ visible: true });
  await until(
    way,
    () =>
      balance.evaluate((one) => {
        // Both must hold: shrinking the letters below 13 pixels would make the sum fit, but too
        // small to read beside its label.
        const size = Number.parseFloat(getComputedStyle(one).fontSize);
        return size >= 13 && one.scrollWidth <= one.clientWidth;
      }),
    () => 'The balance should go below its label.',
  );
});
