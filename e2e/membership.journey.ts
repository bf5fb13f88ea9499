import assert from 'node:assert/strict';
import { minute } from '../backend/time.ts';
import { journey } from './harness.ts';
import { opens, until } from './steps.ts';

journey('a member reads every movement of their points, and unlocks a reward', async (way) => {
  const { page, backend, signIn, press, fill, see } = way;
  const { world } = backend;
  await signIn();
  await press(/^Gold Member/);
  await see(/ \/ 100,000$/);
  await press('Membership Record >>');
  await opens(way, 'MEMBERSHIP_POINT_RECORD');
  await see('Achieved Badge');
  // The first one lies almost a year back: a mouse wheel gets there.
  const oldest = page.getByText('Invested $850', { exact: true });
  await page.mouse.move(195, 600);
  await until(
    way,
    async () => {
      await page.mouse.wheel(0, 600);
      const place = (await oldest.isVisible()) && (await oldest.boundingBox());
      return place ? place.y < 844 : false;
    },
    () => 'The first movement can’t be reached.',
  );

  await press('Back');
  await press('History');
  await press(/Gold/);
  await press('Unlock your rewards');
  await fill('TrustPilot Username', 'ada.marlowe');
  await press('Submit');
  await see('Successfully');
  await opens(way, 'MEMBERSHIP_HISTORY_DETAIL');
  await page.getByRole('button', { name: 'Unlock your rewards' }).waitFor({ state: 'detached' });
  world.clock.move(minute);
  await press('Back');
  await press('Back');
  await press('Back');
  await opens(way, 'HOME');
  await press('Account');
  await see(/Your Membership Points/);
  assert.deepEqual(
    world.ledger.of(1001, { kind: 'levelReward' }).map(({ amount }) => amount),
    ['10'],
  );
});
