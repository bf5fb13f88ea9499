import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { codeAt } from '../backend/areas/authenticator.ts';
import { journey } from './harness.ts';
import { knock } from './steps.ts';

interface Fiber {
  memoizedProps?: { navigation?: { navigate(name: string): void; getState(): { routeNames: string[] } } };
  stateNode?: { current?: Fiber };
  sibling?: Fiber;
  child?: Fiber;
}

/** Opens a screen as the menu will that leads there one day. */
const openScreen = (page: Page, name: string) =>
  page.evaluate((screen) => {
    const root = document.getElementById('root') as unknown as Record<string, Fiber>;
    const container = Object.keys(root).find((key) => key.startsWith('__reactContainer')) ?? '';
    const waiting = [root[container]?.stateNode?.current];
    while (waiting.length > 0) {
      const fiber = waiting.pop();
      const navigation = fiber?.memoizedProps?.navigation;
      if (navigation?.getState?.().routeNames.includes(screen)) {
        navigation.navigate(screen);
        return;
      }
      if (fiber) waiting.push(fiber.sibling, fiber.child);
    }
    throw new Error(`Nothing leads to ${screen}.`);
  }, name);

journey('an authenticator is switched on, asked for at the door, and switched off', async (way) => {
  const { page, backend, signIn, see, press, fill } = way;
  const { clock, customers } = backend.world;
  const { Email, password, profile } = customers[0]!;
  const boxes = page.getByTestId('passcode_0');
  let key = '';
  /** The authenticator's next code: each serves once. */
  const next = () => {
    clock.move(30_000);
    return codeAt(key, clock.now());
  };

  await signIn();
  await press('Withdraw');
  await press('Enable 2FA now');
  await see('Step 1');
  await press('Copy');
  key = await page.evaluate(() => navigator.clipboard.readText());
  await fill(/^Password$/, password);
  await fill('Google Authentication Code', next());
  await press('Submit');
  await see('Please save this Key on paper');
  await press('Done');
  await press(/^(Back|Close)$/);
  assert.equal(profile.TwoFAOn, true);

  await press('Account');
  await press('Sign Out');
  await knock(way, Email, password);
  await see(/6-digit code/);
  const code = next();
  await boxes.fill(code === '123456' ? '654321' : '123456');
  await see('Google authentication code not matched, please try again.');
  await boxes.fill(code);
  await press('Later');
  await see('Home');

  await openScreen(page, 'GOOGLE_AUTHENTICATION_DISABLE');
  await fill(/^Password$/, password);
  await fill('Google Authentication Code', code);
  await press('Submit');
  await see('Google authentication code not matched, please try again');
  await fill('Google Authentication Code', next());
  await press('Submit');
  await see('Successfully');
  assert.equal(profile.TwoFAOn, false);
});
