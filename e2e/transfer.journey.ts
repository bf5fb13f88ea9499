/*
 * One customer makes a payment code and saves it as a picture; another uploads it, sends what it
 * asks for and then makes a second transfer by hand. Both use the same page in turn, and the
 * picture is held in memory between them. The backend's list of transfers and the sender's balance
 * decide at the end.
 */
import assert from 'node:assert/strict';
import { readFile } from 'node:fs/promises';
import { transfersTo } from '../backend/areas/withdrawals/book.ts';
import { journey } from './harness.ts';
import { signInWithCodes } from './steps.ts';

journey('a friend shows a code, and gets what it asks for', async (way) => {
  const { page, backend, press, fill, see } = way;
  const { world } = backend;
  const ada = world.customerByEmail('ada@example.com')!;
  const grace = world.customerByEmail('grace@example.com')!;
  const tab = (name: string) => page.getByRole('tab', { name, exact: true }).click();
  // The texts are looked for in the confirmation before it is accepted, so an order that was
  // filled in wrongly stops here. The authenticator's code is left to the caller.
  const send = async (...shown: string[]) => {
    await page.getByTestId('btnTransfer').dblclick();
    await see('Confirm your transfer order');
    for (const text of shown) await see(text);
    await press('Confirm');
  };
  await page.context().grantPermissions(['camera']);

  await signInWithCodes(way, ada.Email);
  await press('Transfer');
  await tab('Scan QR');
  await tab('My QR Code');
  await press('Enter amount');
  await page.getByLabel('Amount').last().fill('25.50');
  await press('Submit');
  await see('$25.5');
  // The download is awaited together with the press, since it may begin before the press returns.
  const [download] = await Promise.all([page.waitForEvent('download'), press('Share')]);
  const picture = { name: 'code.png', mimeType: 'image/png', buffer: await readFile(await download.path()) };

  // Her friend takes the phone.
  world.sessions.clear();
  // With the sessions gone, the reload ends at the sign-in form, where the second customer can
  // enter.
  await page.reload();
  const enterCode = await signInWithCodes(way, grace.Email);
  const before = world.ledger.balance(grace.ID);
  await press('Transfer');
  await tab('Scan QR');
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press('Upload')]);
  await chooser.setFiles(picture);
  await see(/form is filled in/);
  await tab('Manual');
  await send('25.5 USD', ada.Email);
  await enterCode();
  await see('Almost there');
  await press('History');
  await see('$ 25.5');

  // The next one is typed.
  await page.getByRole('button', { name: 'Back' }).last().click();
  await press('Transfer');
  await fill('Amount', '4.25');
  await fill("Recipient's email", ada.Email);
  await send('4.25 USD');
  await enterCode();
  await see('Almost there');
  // Only the last two count, so earlier transfers to her don't matter.
  assert.deepEqual(
    transfersTo(world, ada)
      .slice(-2)
      .map(({ customerID, amount }) => [customerID, amount]),
    [
      [grace.ID, '25.5'],
      [grace.ID, '4.25'],
    ],
  );
  // 25.50 and 4.25 make 29.75: each transfer was charged once, despite the double clicks.
  assert.equal(before.minus(world.ledger.balance(grace.ID)).toFixed(2), '29.75');
});
