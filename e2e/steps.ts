import assert from 'node:assert/strict';
import { codeAt } from '../backend/areas/authenticator.ts';
import { authenticatorsOf } from '../backend/areas/secondFactor.ts';
import type { Journey } from './harness.ts';

/** Fills the sign-in form in and sends it, whatever becomes of it. */
export async function knock({ page }: Pick<Journey, 'page'>, email: string, password: string) {
  await page.getByTestId('loginEmail').fill(email);
  await page.getByTestId('loginPassword').fill(password);
  await page.getByTestId('loginPassword').press('Enter');
}

const authenticator = 'TARVELLEJOURNEYS';

/** Signs somebody in who has an authenticator. Gives the way to enter its next code. */
export async function signInWithCodes({ page, backend, signIn }: Journey, email: string) {
  const { world } = backend;
  const customer = world.customerByEmail(email);
  assert(customer, `The backend knows no customer ${email}.`);
  customer.profile.TwoFAOn = true;
  // The door itself asks for none.
  authenticatorsOf(world).delete(customer.ID);
  await signIn(email);
  authenticatorsOf(world).set(customer.ID, authenticator);
  return async () => {
    // Each code serves once.
    world.clock.move(30_000);
    await page.getByTestId('passcode_0').fill(codeAt(authenticator, world.clock.now()));
  };
}

/** Takes an entry behind the round button in the middle of the tabs. */
export async function quickAction({ page, press }: Journey, name: string) {
  await press('Quick actions');
  const menu = page.getByRole('dialog', { name: 'Quick actions' });
  await menu.getByRole('button', { name, exact: true }).click();
  await menu.waitFor({ state: 'detached' });
}

/**
 * The screen that is open, as the platform heard of it. What is done on a screen is told there too, but only a visit has
 * four parts: the screen, the version, the customer and the connection.
 */
export const currentScreen = ({ backend }: Journey) =>
  backend.world
    .keep<{ SubCategory: string }[]>('activities', () => [])
    .map(({ SubCategory }) => SubCategory.split('|'))
    .findLast((parts) => parts.length === 4)?.[0];

/** What is pressed takes a while to reach the platform, and longer on a slow line. */
export async function until(
  { page }: Pick<Journey, 'page'>,
  isTrue: () => boolean | Promise<boolean>,
  what: () => string,
) {
  for (let tries = 0; !(await isTrue()); tries += 1) {
    assert(tries < 300, what());
    await page.waitForTimeout(50);
  }
}
export const opens = (way: Journey, screen: string) =>
  until(
    way,
    () => currentScreen(way) === screen,
    () => `${screen} should open, not ${currentScreen(way)}.`,
  );
export const leaves = (way: Journey, screen: string) =>
  until(
    way,
    () => currentScreen(way) !== screen,
    () => `${screen} should be left.`,
  );

export async function goBack(way: Journey, screen: string) {
  await way.press(/^(Back|Close)$/);
  await opens(way, screen);
}

export async function openBanks({ page, press, see }: Journey) {
  await press('Account');
  await page.getByRole('tablist').filter({ hasText: 'Borrow' }).getByRole('tab', { name: 'Account' }).click();
  await press('Link bank account');
  await see('Step 2: Link Your Bank Account');
}

/** What the backend has said since, such as the codes that it sent. */
export function listen({ backend: { world } }: Journey) {
  const lines: string[] = [];
  const say = world.log;
  world.log = (line) => {
    lines.push(line);
    say(line);
  };
  return (pattern: RegExp) => lines.map((line) => pattern.exec(line)?.[1]).findLast(Boolean) ?? '';
}

/** An article that helps with what somebody is doing. */
export const article = ({ page }: Journey) => page.frameLocator('iframe[title="Blog"]');

/** The window of the service that links banks: it lies over the application. */
export const bankWindow = ({ page }: Journey) => page.frameLocator('iframe[title="Link your bank"]');

export async function signInAtBank(way: Journey) {
  const bank = bankWindow(way);
  await bank.getByLabel('User name').fill('felix');
  await bank.getByLabel('Password').fill('moreno');
  await bank.getByRole('button', { name: 'Sign in' }).click();
}

/** Chooses an account at a bank, and hands it over. */
export async function linkBank(way: Journey, name: string) {
  await way.press('+ Add new bank');
  await bankWindow(way).getByRole('button', { name }).click();
  await signInAtBank(way);
  await bankWindow(way).getByRole('button', { name: 'Continue' }).click();
}

/** For the platform and for the phone: one that is behind shows a little less than there is. */
export async function passTime({ page, backend }: Journey, milliseconds: number) {
  const { clock } = backend.world;
  clock.move(milliseconds);
  await page.clock.setSystemTime(clock.now() + 1000);
}

/** Somebody at the platform approves what waits for a review, or sends it back with a note. */
export const judge = (
  { page, backend }: Journey,
  subject: 'identity' | 'accreditation',
  email: string,
  note?: string,
) =>
  page.request.get(new URL('outside/reviews', backend.url).href, {
    params: { key: `${subject}-${backend.world.customerByEmail(email)?.ID}`, ...(note && { note }) },
  });

/** Until an answered question or a closed sheet has gone: what lies below it can't be pressed before. */
export const layerGone = ({ page }: Journey) =>
  page.locator('[aria-modal=true]').first().waitFor({ state: 'detached' });

/** Signs somebody in who locks the application with the browser's own sensor. Gives the ways to lock it and back. */
export async function signInWithLock({ page, press, see }: Journey, email: string) {
  let isOwner = true;
  page.on('dialog', (dialog) => (isOwner ? dialog.accept() : dialog.dismiss()));
  await knock({ page }, email, 'Savings2027!');
  await press('Log in with Fingerprint');
  // A notification that has waited may lead on at once, over home.
  await page.getByText('Current Balance').first().waitFor({ state: 'attached' });

  const show = (state: 'hidden' | 'visible') =>
    page.evaluate((visibilityState) => {
      Object.defineProperty(document, 'visibilityState', { value: visibilityState, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  return {
    lock: async () => {
      isOwner = false;
      await show('hidden');
      await page.evaluate(`{ const { now } = Date; Date.now = () => now() + 5 * 60_000; }`);
      await show('visible');
      await see(/Tap to unlock/);
    },
    unlock: async () => {
      isOwner = true;
      await press(/Tap to unlock/);
      await page.getByText(/Tap to unlock/).waitFor({ state: 'detached' });
    },
  };
}

/** Orders a deposit, and opens it in the history: it can still be cancelled there. */
export async function openNewDeposit(way: Journey) {
  const { page, press, fill, see } = way;
  await quickAction(way, 'Deposit');
  await fill('Amount', '1234');
  await page.getByTestId('btnSubmitDeposit').click();
  await see('deposits@tarvelle.example');
  await press('Back');
  await press('History');
  await press(/1,234 USD/);
}
