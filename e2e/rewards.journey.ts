import assert from 'node:assert/strict';
import { bookOf } from '../backend/areas/badges/book.ts';
import { solutions } from '../backend/areas/badges/course.ts';
import { bookOf as wheelBook, wheelOf } from '../backend/areas/giftBox/book.ts';
import { prizes } from '../backend/areas/giftBox/prizes.ts';
import { tokensOf } from '../backend/areas/nftReward/book.ts';
import { endReview } from '../backend/areas/reviews.ts';
import { journey } from './harness.ts';
import { goBack, layerGone, opens, until } from './steps.ts';

journey('a newcomer wins badges, and learns in the mini course', async (way) => {
  const { page, backend, signIn, see, press, fill } = way;
  const { world } = backend;
  const felix = world.customerByEmail('first@example.com');
  assert(felix);
  // Reviews are asked of people who have had money here for a while.
  world.ledger.post({
    customerID: felix.ID,
    asset: 'USD',
    account: 'available',
    kind: 'deposit',
    amount: 100,
    at: world.clock.now() - 6 * 86_400_000,
  });
  await signIn(felix.Email);
  await press('Account');
  await page.getByRole('tablist').filter({ hasText: 'Borrow' }).getByRole('tab', { name: 'Account' }).click();
  await press(/^Your badges/);
  await opens(way, 'ACHIEVEMENT');

  await press(/^Safe Hands/);
  await opens(way, 'ACHIEVEMENT_DETAIL');
  await press('Do it now');
  await opens(way, 'GOOGLE_AUTHENTICATION_ENABLE');
  await goBack(way, 'ACHIEVEMENT_DETAIL');
  await goBack(way, 'ACHIEVEMENT');

  await press(/^Review us on Trustpilot/);
  await press('Request');
  await fill('Proof', 'https://example.com/reviews/7');
  await page.getByRole('dialog').getByRole('button', { name: 'Request' }).click();
  await see('Successfully');
  await layerGone(way);
  endReview(world, `badge-${felix.ID}-warming_up_review_trustpilot`);
  await goBack(way, 'ACHIEVEMENT');

  const answer = async (number: number) => {
    await see(`Question ${number}/5`);
    const at = ['a', 'b', 'c'].indexOf(solutions[number - 1]?.Answer ?? '');
    const radios = page.getByRole('radio').filter({ visible: true });
    // From one question to the next the keys lead on to the answers.
    if (number === 2 || number === 5) await radios.first().and(page.locator(':focus')).waitFor();
    await radios.nth(at).click();
    await press('Submit');
    await press('Next');
  };
  await press(/^Quick Learner/);
  for (const number of [1, 2, 3]) await answer(number);
  await see('Question 4/5');
  await goBack(way, 'ACHIEVEMENT');
  await press(/^Quick Learner.*Redeemed: 60 points/);
  for (const number of [4, 5]) await answer(number);
  await see(/^You earned 100 points with 5 correct answers/);
  await press('OK');
  await opens(way, 'ACHIEVEMENT');

  // The list, the history and the membership tell one story.
  await press('History');
  await opens(way, 'ACHIEVEMENT_HISTORY');
  await see('+ 5 tickets');
  const { awards } = bookOf(world, felix);
  const points = awards.filter(({ type }) => type !== 'warming_up_review_trustpilot');
  const sum = points.reduce((total, { amount }) => total + amount, 0);
  await see(`${sum} points`);
});

journey('spins are earned, and the wheel, its dialog and the history name the same prize', async (way) => {
  const { page, backend, signIn, see, press, fill } = way;
  const { world } = backend;
  // The wheel turns in a moment.
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await signIn();
  const [ada] = world.customers;
  assert(ada);
  const book = wheelBook(world, ada);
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
  await layerGone(way);
  await goBack(way, 'GIFT_BOX');
  await see('Many happy returns!');

  for (const { id, kind, reward } of prizes) {
    wheelOf(world).coming = [id];
    await press('Spin the wheel');
    const dialog = page.getByRole('dialog');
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

journey('an NFT is claimed in its second colour, and another one sent to a saved wallet', async (way) => {
  const { page, backend, signIn, see, press, fill } = way;
  const { world } = backend;
  await signIn('collector@example.com');
  const collector = world.customerByEmail('collector@example.com');
  assert(collector);
  await press('Account');
  await press(/^NFT/);
  await press(/^Your first deposit/);
  await page.getByRole('radio', { name: 'Rose edition' }).click();
  const video = page.locator('video').filter({ visible: true }).last();
  await until(
    way,
    () => video.evaluate((element: HTMLVideoElement) => element.src.endsWith('rose') && element.currentTime > 0),
    () => 'The video of the chosen colour should play.',
  );
  await press('Get your NFT');
  await see('Successfully');
  await page.getByRole('tab', { name: /Your NFT Reward/ }).click();
  await press(/^Diamond Membership/);
  await press('Transfer');
  await fill('Wallet address', '0x12');
  await page.getByRole('dialog').getByRole('button', { name: 'Transfer' }).click();
  await see('Address is invalid');
  await press('Withdrawal Addresses');
  await page.getByText('My wallet').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Transfer' }).click();
  await see(/^You’ve successfully transfer your NFT/);
  assert.deepEqual(
    tokensOf(world, collector).map(({ color, status }) => [color, status]),
    [
      ['gold', 'transferring'],
      ['rose', 'minting'],
    ],
  );
});
