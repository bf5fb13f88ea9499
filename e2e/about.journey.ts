import assert from 'node:assert/strict';
import { variablesOf } from '../backend/areas/system.ts';
import { journey } from './harness.ts';
import { goBack, opens } from './steps.ts';

journey(
  'the agreements can be read before anybody signs in, and everything else about the company after it',
  async (way) => {
    const { page, backend, signIn, press, see } = way;
    const site = (title: string) => page.frameLocator(`iframe[title="${title}"]`);
    await page.getByTestId('loginEmail').waitFor();
    await page
      .getByText(/^(Terms|Agreement|Privacy)/)
      .last()
      .click();
    await site('Privacy').getByText('What we know about you').first().waitFor();
    await press('Close');

    // There is something newer to be had.
    Object.assign(variablesOf(backend.world), { app_android_version: '9.0.0', app_ios_version: '9.0.0' });
    await page.reload();
    await signIn();
    await press('Get the new version');
    await see(/update your app/);
    await press('Update now');
    await see(/no newer version/);
    const served = await page.request.get(backend.url);
    const [first] = /index-\w+\.js/.exec(await served.text()) ?? [];
    // While the application is being written, there are no releases.
    if (first) {
      await page.route(/:\d+\/$/, async (route) => {
        if (route.request().isNavigationRequest()) return route.continue();
        const answer = await route.fetch();
        await route.fulfill({ response: answer, body: (await answer.text()).replaceAll(first, 'index-new.js') });
      });
      const begun = page.waitForEvent('load');
      await press('Update now');
      await begun;
      await press('Get the new version');
    }
    await press('Later');
    await opens(way, 'HOME');

    await press('Account');
    await press('About');
    await opens(way, 'ABOUT');
    await press(/^Our Story/);
    await see('Welcome to Tarvelle');
    await goBack(way, 'ABOUT');
    for (const [row, title, text] of [
      [/^Pricing/, 'Pricing & Service Times', 'Coin swap'],
      [/^Privacy/, 'Privacy', 'Your rights'],
    ] as const) {
      await press(row);
      await site(title).getByText(text).first().waitFor();
      await goBack(way, 'ABOUT');
    }
    await press(/^Blog/);
    await press(/^Three habits that make saving easy/);
    await site('Blog').getByText('Pay yourself first').waitFor();
    await goBack(way, 'BLOG');
    await goBack(way, 'ABOUT');

    await press(/^Help & Support/);
    for (const [title, text] of [
      ['FAQs', 'What is Veze?'],
      ['Support Center', 'Where is my deposit?'],
    ] as const) {
      await press(title);
      await site(title).getByText(text).first().waitFor();
      await goBack(way, 'HELP_SUPPORT');
    }
    await press('Community');
    await opens(way, 'CHAT_SUPPORT');
    await goBack(way, 'HELP_SUPPORT');
    await press(/^Version/);
    await see(/^Version 2/);
    await goBack(way, 'HELP_SUPPORT');

    // The smallest phone there is: the last thing can still be reached.
    await page.setViewportSize({ width: 320, height: 568 });
    const certificate = page.context().waitForEvent('page');
    await press('Certification');
    await (await certificate).getByText('Protected content').waitFor();
  },
);

/** Everything that protects an account. */
const safeguards = {
  'Google Authentication': 'GOOGLE_AUTHENTICATION_ENABLE',
  'Email Confirmation': 'SETTING_EMAIL_CONFIRM',
  'SMS Confirmation': 'SMS_CONFIRMATION_STEP_1',
  'Saved wallet addresses': 'WITHDRAWAL_ADDRESS_LIST',
  Fingerprint: 'SETTING_BIOMETRY',
  'Login Activity': 'LOGIN_ACTIVITY',
  'Dev mode': 'DEV_MODE',
};

/** Words of a title that are broken in two, or lie on a button. */
function wordsInTrouble(title: Element) {
  const text = title.firstChild as Text;
  const buttons = [...document.querySelectorAll('[role=button], button')].map((one) => one.getBoundingClientRect());
  return [...text.data.matchAll(/\S+/g)].flatMap(({ 0: word, index }) => {
    const range = document.createRange();
    range.setStart(text, index);
    range.setEnd(text, index + word.length);
    const { left, right, top, bottom } = range.getBoundingClientRect();
    const isCovered = buttons.some(
      (one) => one.left < right && one.right > left && one.top < bottom && one.bottom > top,
    );
    return isCovered || range.getClientRects().length > 1 ? [word] : [];
  });
}

journey('every row of the security menu leads somewhere, on the smallest phone too', async (way) => {
  const { page, signIn, press } = way;
  await signIn();
  await page.setViewportSize({ width: 320, height: 568 });
  await press('Account');
  await press('Settings');
  await press(/^Security/);
  for (const [row, screen] of Object.entries(safeguards)) {
    await press(new RegExp(`^${row}`));
    await opens(way, screen);
    await goBack(way, 'SECURITY');
  }

  // Letters of twice their size leave half the room.
  await page.setViewportSize({ width: 195, height: 422 });
  for (const [row, screen] of Object.entries({
    'Email Confirmation': 'SETTING_EMAIL_CONFIRM',
    'Login Activity': 'LOGIN_ACTIVITY',
  })) {
    await press(new RegExp(`^${row}`));
    await opens(way, screen);
    const title = page.getByRole('heading', { name: row, level: 1 });
    assert.deepEqual(await title.evaluate(wordsInTrouble), [], `The title of ${screen}`);
    await goBack(way, 'SECURITY');
  }
});
