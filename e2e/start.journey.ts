/*
 * Covers how the application starts and recovers: the first screen, a second tab, scripts that
 * fail to load and a release that replaces them. The last two journeys intercept requests in the
 * browser, so their routes must be in place before the page asks for the scripts concerned.
 */
import assert from 'node:assert/strict';
import { journey } from './harness.ts';
import { signInWithCodes } from './steps.ts';

journey('the application opens and shows the sign-in screen', async ({ page, see, backend }) => {
  await see('Welcome back');
  assert.equal(await page.title(), 'DreltApp');
  // Where somebody begins is written down as a visit too.
  const visits = backend.world.keep<{ SubCategory: string }[]>('activities', () => []);
  // The list is read live and the loop has no limit of its own; a visit that never arrives is
  // ended only by the journey's time limit.
  while (!visits.length) await page.waitForTimeout(100);
  assert.deepEqual(
    visits.map(({ SubCategory }) => SubCategory.split('|')[0]),
    ['SIGN_IN'],
  );
});

journey('another tab is signed in too, and storage tells no secret', async ({ page, backend, signIn }) => {
  await signIn();
  await page.getByTestId('loginButton').waitFor({ state: 'detached' });
  const customer = backend.world.customers[0];
  // A page in the same context shares local storage but has its own session storage, so the
  // sign-in must come over without the latter.
  const tab = await page.context().newPage();
  await tab.goto(backend.url);
  await tab.getByRole('tab').first().waitFor();

  const stored = await tab.evaluate(() => JSON.stringify({ ...localStorage, ...sessionStorage }));
  assert(stored.includes('sealed:'), 'The state is not kept.');
  // An e-mail address that is missing fails too, instead of passing as not found.
  for (const secret of [customer?.Email, ...backend.world.sessions.keys()]) {
    assert(secret && !stored.includes(secret), `Storage shows ${secret}.`);
  }
});

journey(
  'where the line breaks after the first screen, the application stays, and goes on once it is back',
  async ({ page, signIn, see, press }) => {
    // What lies above all screens, and what follows the sign-in.
    const late = /\/(Above|BottomTab)\b/;
    await page.route(late, (route) => route.abort());
    await page.reload();
    await signIn();
    await see('Something went wrong');
    // The way is cleared before the retry, which would otherwise fail in the same manner.
    await page.unroute(late);
    await press('Try again');
    await page.getByRole('tab', { name: 'Home' }).waitFor();
  },
);

journey('a tab that was left open across a release takes the new one where a script is gone', async (way) => {
  const { page, press, see } = way;
  const old = await page.content();
  const [first] = /index-\w+\.js/.exec(old) ?? [];
  // While the application is being written, there are no releases.
  if (!first) return;
  await page.context().grantPermissions(['camera']);
  await signInWithCodes(way, 'ada@example.com');
  await press('Transfer');
  await see('Scan QR');

  // The new page names another first script; the scanner's old one is gone.
  const camera = /\/BarcodeCamera-/;
  await page.route(camera, (route) => route.fulfill({ status: 404 }));
  await page.route(/index-new\.js/, (route) =>
    route.continue({ url: route.request().url().replace('index-new.js', first) }),
  );
  // Each fetch of the page gets the new script name, but only a navigation brings the scanner's
  // script back. A mere look for a newer release therefore leaves it missing, and the scanner
  // works again only after a real reload.
  await page.route(/:\d+\/$/, async (route) => {
    if (route.request().isNavigationRequest()) await page.unroute(camera);
    const answer = await route.fetch();
    await route.fulfill({ response: answer, body: (await answer.text()).replaceAll(first, 'index-new.js') });
  });
  const begun = page.waitForEvent('load');
  await press('Scan QR');
  await begun;
  await press('Transfer');
  await press('Scan QR');
  await page.locator('video').waitFor();
});
