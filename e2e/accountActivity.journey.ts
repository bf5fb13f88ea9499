import assert from 'node:assert/strict';
import { readFile } from 'node:fs/promises';
import { buyOrdersOf } from '../backend/areas/buyOrders.ts';
import { type Journey, journey } from './harness.ts';
import { layerGone, openNewDeposit } from './steps.ts';

async function openHistory({ press, see }: Journey) {
  await press('Account');
  await press('History');
  await press(/^Transaction History/);
  await see('Total In');
}

journey('the picked day is the day of the device, wherever it is', async (way) => {
  const { page, press, see, signIn } = way;
  await signIn('busy@example.com');
  await openHistory(way);
  const day = new Date(Date.now() - 40 * 86_400_000).toISOString().slice(0, 10);
  const devtools = await page.context().newCDPSession(page);
  for (const timezoneId of ['Asia/Ho_Chi_Minh', 'America/New_York']) {
    await devtools.send('Emulation.setTimezoneOverride', { timezoneId });
    await press('Filter');
    for (const name of [/^From Date/, /^To Date/]) await page.getByLabel(name).last().fill(day);
    const asked = page.waitForRequest(/get-latest-in-out-list/);
    await press('Apply');
    const { searchParams } = new URL((await asked).url());
    const ends = await page.evaluate(
      (date) => ['00:00:00', '23:59:59'].map((time) => new Date(`${date}T${time}`).toISOString()),
      day,
    );
    assert.deepEqual([searchParams.get('from_date'), searchParams.get('to_date')], ends);
    await layerGone(way);
  }
  await see(/Instant-access interest/);
});

journey('the oldest of many transfers is found, though a page and a filter fail on the way', async (way) => {
  const { page, backend, press, see, signIn } = way;
  const { world } = backend;
  await signIn('busy@example.com');
  await openHistory(way);
  await press('Transfer');
  await press('Received');
  await see('$54.5');
  world.faults.add({ path: 'page=2', kind: 'drop' });
  const oldest = page.getByText('$13.5', { exact: true });
  await page.getByText('$54.5', { exact: true }).hover();
  for (let turns = 0; !(await oldest.isVisible()); turns += 1) {
    assert(turns < 150, 'The oldest row never comes.');
    const again = page.getByText('Try again').filter({ visible: true });
    if (await again.isVisible()) await again.click();
    await page.mouse.wheel(0, 600);
    await page.waitForTimeout(100);
  }

  world.faults.add({ path: 'from_email', kind: 'refuse', status: 500 });
  await press('Filter');
  await page.getByPlaceholder('Please enter a email address').fill('grace@example.com');
  await press('Apply');
  await see('Something went wrong. Please try again.');
  await see(/^theodora/);
});

journey('a deposit that was just ordered is found, cancelled once, and exported', async (way) => {
  const { page, backend, press, see, signIn } = way;
  const felix = backend.world.customerByEmail('first@example.com')!;
  await signIn(felix.Email);
  await openNewDeposit(way);
  await see('Reference No.');
  await press('Cancel');
  await page.getByRole('button', { name: 'Yes' }).dblclick();
  await see('Successfully');
  await see('Cancelled');
  await page.getByText('Reference No.').waitFor({ state: 'detached' });
  assert.deepEqual(
    buyOrdersOf(backend.world, felix).map(({ status }) => status),
    ['cancelled'],
  );

  const [download] = await Promise.all([page.waitForEvent('download'), press('Export')]);
  assert.match(download.suggestedFilename(), /^Tarvelle_deposit_\d+\.xlsx$/);
  assert.equal((await readFile(await download.path())).toString('latin1', 0, 2), 'PK');
});
