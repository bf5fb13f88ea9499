/*
 * Takes one customer through switching an authenticator on, passing the sign-in with it and
 * switching it off, and compares the result with the profile in the backend. Codes are made from
 * the key that the page puts on the clipboard, so that copy must come before the first code. Each
 * new code moves the backend's clock on by 30 seconds.
 */
import assert from 'node:assert/strict';
import { codeAt } from '../backend/areas/authenticator.ts';
import { journey } from './harness.ts';
import { goBack, knock, listen } from './steps.ts';

journey('an authenticator is switched on, asked for at the door, and switched off', async (way) => {
  const { page, backend, signIn, see, press, fill } = way;
  // It only hears what is logged from now on, so it has to start before the SMS is sent.
  const said = listen(way);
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
  // The wrong code must never be the right one: if the code is 123456, 654321 is typed instead.
  await boxes.fill(code === '123456' ? '654321' : '123456');
  await see('Google authentication code not matched, please try again.');
  await boxes.fill(code);
  await press('Later');
  await see('Home');

  // Codes by SMS come on top of it.
  await press('Account');
  await press('Settings');
  await press(/^Security/);
  await press(/^SMS Confirmation. *Disabled/);
  await fill('Phone number', '6195550142');
  await press('Send');
  await boxes.fill(next());
  await see(/^Code sent to/);
  await fill('SMS code', said(/SMS to \S+: (\d{6})/));
  await press('Submit');
  await press(/^SMS Confirmation. *Enabled/);
  await goBack(way, 'SECURITY');

  await press(/^Google Authentication/);
  await fill(/^Password$/, password);
  // This code already opened the door, so it is refused here, and only a fresh one switches the
  // authenticator off.
  await fill('Google Authentication Code', code);
  await press('Submit');
  await see('Google authentication code not matched, please try again');
  await fill('Google Authentication Code', next());
  await press('Submit');
  await see('Successfully');
  assert.equal(profile.TwoFAOn, false);
});
