import assert from 'node:assert/strict';
import { tell } from '../backend/areas/inbox.ts';
import { journey } from './harness.ts';
import { goBack, opens } from './steps.ts';

journey('a deposit rings the bell, and its message leads to it and back', async (way) => {
  const { page, backend, signIn, press, see } = way;
  const { world } = backend;
  await signIn('first@example.com');
  await page.getByRole('button', { name: 'Notifications', exact: true }).waitFor();
  const customerID = world.customerByEmail('first@example.com')?.ID ?? 0;
  world.ledger.post({ customerID, asset: 'USD', account: 'available', amount: 250, kind: 'deposit' });
  await press('Account');
  await press('Home');
  // The first deposit brings a badge, too.
  await press('Notifications, 2');
  await press('Notifications Announcement, Unread');
  await press(/^Unread. We received your deposit. .*\$250\.00/);
  await opens(way, 'ACCOUNT_ACTIVITY');
  await goBack(way, 'NOTIFICATIONS');
  await page.getByRole('button', { name: /^We received your deposit/ }).waitFor();
  await goBack(way, 'HOME');
  await press('Notifications, 1');
  await press('Settings');
  await press('Clear All');
  await see('No new notifications');
});

journey('every message can be scrolled to, also when one page fails on the way', async (way) => {
  const { page, backend, signIn, press } = way;
  const { world } = backend;
  const ada = world.customers[0];
  assert(ada);
  const at = (number: number) => world.clock.now() - (100 - number) * 3_600_000;
  for (let number = 1; number <= 65; number += 1) {
    tell(world, ada.ID, { about: 'system', title: `Message ${number}`, text: 'For you.', at: at(number) });
  }
  await signIn();
  await press(/^Notifications/);
  const message = (number: number) => page.getByRole('button', { name: new RegExp(`Message ${number}\\. `) });
  await message(65).hover();
  world.faults.add({ path: 'page=3', kind: 'refuse', status: 500 });
  const again = page.getByRole('button', { name: /Try again$/ });
  let failures = 0;
  for (let turns = 0; !(await message(1).isVisible()); turns += 1) {
    assert(turns < 150, 'The oldest message never comes.');
    if (await again.isVisible()) {
      failures += 1;
      await again.click();
    }
    await page.mouse.wheel(0, 500);
    await page.waitForTimeout(100);
  }
  assert.equal(failures, 1);

  // The list is read again by itself, and stays where it is.
  await press('Settings');
  await press('Mark all as read');
  await page.getByRole('tab', { name: 'System Announcement', exact: true }).waitFor();
  await page.waitForTimeout(500);
  assert(await message(1).isVisible());
});
