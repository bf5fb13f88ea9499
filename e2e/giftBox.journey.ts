/*
 * Plays the prize wheel from an empty account to a full history. Spins are first earned by a wish
 * and by sharing, then bought with points, and spent one by one on prizes that the test chooses
 * beforehand. Backend state is changed directly through the book and the wheel, while the results
 * are read from the dialogs.
 */
import assert from 'node:assert/strict';
import { bookOf, wheelOf } from '../backend/areas/giftBox/book.ts';
import { prizes } from '../backend/areas/giftBox/prizes.ts';
import { journey } from './harness.ts';
import { goBack, layerGone, opens, until } from './steps.ts';

journey('spins are earned, and the wheel, its dialog and the history name the same prize', async (way) => {
  const { page, backend, signIn, see, press, fill } = way;
  const { world } = backend;
  // The wheel turns in a moment.
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await signIn();
  const [ada] = world.customers;
  assert(ada);
  const book = bookOf(world, ada);
  // With no spins left, the wheel has to refuse and point to the missions.
  book.spins = 0;
  await press(/^Prize Wheel/);
  await press('OK');
  await press('Spin the wheel');
  await see(/you don't have any spins yet/);
  await press('Earn spins now');
  await opens(way, 'GIFT_BOX_MISSION');

  await press(/^Send a birthday wish/);
  await fill('Your message', 'Many happy returns!');
  await press('Send');
  await press('Confirm');
  await see('Successfully');
  await press(/^Share the Prize Wheel/);
  // Waiting for the new page starts together with the click, since a page that opens quickly would
  // otherwise be missed.
  const [post] = await Promise.all([
    page.context().waitForEvent('page'),
    page.getByRole('dialog').getByRole('button', { name: 'Share' }).click(),
  ]);
  await post.close();
  await see('You have earned 1 spin. Continue to play now!');
  await press(/^Buy spins, \d+ spins/);
  await page.getByRole('dialog').getByRole('button', { name: 'Buy spins' }).click();
  await until(
    way,
    () => book.spins > 200,
    () => `Points should have bought spins, not ${book.spins}.`,
  );
  // A layer that is still closing would take the next press.
  await layerGone(way);
  await goBack(way, 'GIFT_BOX');
  await see('Many happy returns!');

  for (const { id, kind, reward } of prizes) {
    // The wheel is told which prize comes next, so every kind gets its turn without depending on
    // chance.
    wheelOf(world).coming = [id];
    await press('Spin the wheel');
    const dialog = page.getByRole('dialog');
    // These two kinds have a wording of their own. For the others this gives undefined, and the
    // text is built from the amount: 1000 in cash reads "+$1,000 cash prize", anything else has no
    // dollar sign.
    const text = { LOTTERY: /You won a Lending Lottery ticket/, POINT_X2: /^\+1 double membership points/ }[
      kind as string
    ];
    const amount = reward.toLocaleString('en-US');
    await dialog
      .getByText(text ?? (kind.startsWith('CASH') ? `+$${amount} cash prize` : `+${amount} `))
      .first()
      .waitFor();
    await dialog.getByRole('button', { name: 'Close' }).click();
    await layerGone(way);
  }
  await page.getByRole('button', { name: 'History' }).filter({ visible: true }).last().click();
  await opens(way, 'GIFT_BOX_HISTORY');
  await see('+$1,000 cash prize');
});
