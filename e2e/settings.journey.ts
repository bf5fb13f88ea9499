/*
 * Three separate journeys change settings in the browser and compare what the page says with the
 * customer kept in the backend. The first covers name, picture and password, the second the switch
 * that decides whether a balance earns, the third confirmations by e-mail. Each waits for a sheet
 * or a question to go before it presses what lies below.
 */
import assert from 'node:assert/strict';
import { journey } from './harness.ts';
import { goBack, knock, layerGone, signInWithCodes, until } from './steps.ts';

const picture = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M/wHwAEBgIApD5fRAAAAABJRU5ErkJggg==',
  'base64',
);

journey('a name, a picture and a password are changed, and the old password opens nothing any more', async (way) => {
  const { page, backend, signIn, press, fill, see } = way;
  const ada = backend.world.customers[0];
  assert(ada);
  await signIn();
  await press('Account');
  await press(/^Good (Morning|Afternoon|Evening)/);
  await see('Account Settings');

  await press('Edit: Name');
  await fill('Name', 'ada.l');
  await press('Confirm');
  await see('Successfully');
  await layerGone(way);
  await see('ada.l');

  await press('Change picture');
  // The wait begins before the press, because a chooser that opens earlier than the wait would be
  // missed.
  const chooser = page.waitForEvent('filechooser');
  await press('Choose Photo');
  await (await chooser).setFiles({ name: 'ada.png', mimeType: 'image/png', buffer: picture });
  // The upload ends at the backend some time after the file is chosen, so the profile is polled
  // before the page is checked for the image.
  await until(
    way,
    () => Boolean(ada.profile.AvatarURL),
    () => 'The picture should arrive.',
  );
  await page.getByRole('button', { name: 'Change picture' }).locator('img').first().waitFor({ state: 'attached' });

  // Both attempts use the same new password and differ only in the old one, so a refusal can only
  // be due to that.
  const change = async (old: string) => {
    await press('Change password');
    await fill('Old password', old);
    await fill('New password', 'Lantern-Quay-9');
    await fill('Confirm password', 'Lantern-Quay-9');
    await press('Confirm');
    await layerGone(way);
  };
  await change('not-hers');
  await see(/typed in your old password correctly/);
  assert.equal(ada.password, 'Savings2027!');
  // No message is awaited here: the sheet has gone when this returns, and the password is compared
  // straight away.
  await change('Savings2027!');
  assert.equal(ada.password, 'Lantern-Quay-9');

  await goBack(way, 'ACCOUNT');
  await press('Sign Out');
  await page.getByTestId('loginEmail').waitFor();
  // Knocking expects no particular outcome, which suits a sign-in that has to fail.
  await knock(way, ada.Email, 'Savings2027!');
  await see(/make sure/);
  await knock(way, ada.Email, 'Lantern-Quay-9');
  await press('Later');
  await see('Current Balance');
});

journey('a balance that lies with the custodian earns nothing, and home promises nothing', async (way) => {
  const { page, backend, signIn, press, see } = way;
  const ada = backend.world.customers[0];
  assert(ada);
  await signIn();
  await see('4% APY');
  const choose = async (answer: string) => {
    await page.getByRole('switch', { name: /with Veze$/ }).click();
    await press(answer);
  };
  const open = async () => {
    await press('Account');
    await press(/^Good (Morning|Afternoon|Evening)/);
    await see('Account Settings');
  };
  const home = async () => {
    await goBack(way, 'ACCOUNT');
    await press('Home');
    await see('Current Balance');
  };
  await open();
  await choose('No');
  await see(/^Your balance is earning/);
  await layerGone(way);
  // The change goes through, and its answer gets lost, also when the browser asks again.
  backend.world.faults.add({ path: 'flex-or-primetrust', kind: 'lose', times: 9 });
  await choose('Yes');
  await see(/^Veze is off/);
  // Whatever is left of the nine losses is dropped before the switch is used again.
  backend.world.faults.clear();
  await press('OK');
  await layerGone(way);
  assert.equal(ada.profile.FlexOrPrimetrust, false);
  await home();
  // Only visible text counts, so a copy on a hidden screen doesn't spoil the check.
  assert.equal(await page.getByText('4% APY').filter({ visible: true }).count(), 0);
  // Three readings, four seconds apart. The second and third must equal the first, so a balance
  // that still grew on the page would fail.
  const balances: string[] = [];
  for (const wait of [4000, 4000, 4000]) {
    await page.waitForTimeout(wait);
    balances.push(await page.getByRole('button', { name: /^Current Balance/ }).innerText());
  }
  assert.deepEqual(balances.slice(1), [balances[0], balances[0]]);

  await open();
  await choose('Yes');
  await see(/^Veze is on/);
  await press('OK');
  await layerGone(way);
  await home();
  await see('4% APY');
});

journey('links by e-mail are switched with a code, and the security menu and withdrawals follow', async (way) => {
  const { page, backend, press, see } = way;
  const enterCode = await signInWithCodes(way, 'ada@example.com');
  await press('Account');
  await press('Settings');
  await press(/^Security/);
  // The state is part of the button's name, so finding the row also proves what the menu says
  // about it.
  const row = (state: string) => page.getByRole('button', { name: new RegExp(`^Email Confirmation\\s*${state}`) });
  await row('Disabled').click();
  const toggle = page.getByRole('switch', { name: 'Email Confirmation' });
  await toggle.click();
  await page.getByTestId('passcode_0').fill('000000');
  await see(/code/i);
  await enterCode();
  await see('Successfully');
  await see(/^Email confirmations are enabled/);
  await goBack(way, 'SECURITY');
  await row('Enabled').click();

  await toggle.click();
  await press('Yes');
  await enterCode();
  await see(/^Email confirmations are disabled/);
  // The end of the suspension must lie more than 23 hours ahead by the backend's clock, which
  // leaves an hour for what the journey itself takes out of a day. A missing date parses to NaN,
  // and the comparison then fails.
  const until24h = Date.parse(String(backend.world.customers[0]?.profile.SuspendWithdrawalTo));
  assert(until24h > backend.world.clock.now() + 23 * 3_600_000);
  await goBack(way, 'SECURITY');
  await row('Disabled').waitFor();
  await goBack(way, 'ACCOUNT');
  await press('Home');
  await press('Withdraw USD');
  await see(/suspended|temporarily/i);
});
