import assert from 'node:assert/strict';
import { journey } from './harness.ts';

journey('every tab, every quick action and every entry of the account tab lead somewhere and back', async (way) => {
  const { page, backend, signIn, press, see } = way;
  /** The screen that is open, as the platform heard of it. */
  const open = () =>
    backend.world
      .keep<{ SubCategory: string }[]>('activities', () => [])
      .at(-1)
      ?.SubCategory.split('|')[0];
  const waitUntil = async (isThere: () => boolean, what: string) => {
    for (let tries = 0; !isThere(); tries += 1) {
      assert(tries < 300, `${what}, but ${open()} is open.`);
      await page.waitForTimeout(50);
    }
  };
  const opens = (screen: string) => waitUntil(() => open() === screen, `${screen} should open`);
  const goBack = async (screen: string) => {
    await press(/^(Back|Close)$/);
    await opens(screen);
  };

  await signIn();
  await opens('HOME');
  for (const tab of ['Crypto', 'Communicate', 'Home']) {
    await press(tab);
    await opens(tab.toUpperCase());
  }
  for (const [action, screen] of [
    ['Lend USD', 'INVEST'],
    ['Deposit', 'DEPOSIT_FIAT'],
    ['Crypto-backed loans', 'BORROW'],
  ] as const) {
    await press('Quick actions');
    const menu = page.getByRole('dialog', { name: 'Quick actions' });
    await menu.getByRole('button', { name: action }).click();
    await opens(screen);
    await menu.waitFor({ state: 'detached' });
    await goBack('HOME');
  }

  await press('Account');
  await opens('ACCOUNT');
  const sections = page.getByRole('tablist').filter({ hasText: 'Borrow' });
  const rows = sections.locator('xpath=following-sibling::*').getByRole('button');
  for (const section of ['Invest', 'Borrow', 'Spend', 'Account', 'History', 'Settings']) {
    await sections.getByRole('tab', { name: section }).click();
    const targets = new Set<string | undefined>();
    const count = await rows.count();
    for (let row = 0; row < count; row += 1) {
      await rows.nth(row).click();
      await waitUntil(() => open() !== 'ACCOUNT', `Row ${row + 1} of ${section} should open something`);
      targets.add(open());
      await goBack('ACCOUNT');
    }
    assert.equal(targets.size, count, `${section} leads to ${[...targets]}`);
  }

  await press('Sign Out');
  await see('Welcome back');
  assert.equal(backend.world.sessions.size, 0);
});
