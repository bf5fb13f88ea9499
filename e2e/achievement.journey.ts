import assert from 'node:assert/strict';
import { bookOf } from '../backend/areas/achievement/book.ts';
import { solutions } from '../backend/areas/achievement/course.ts';
import { endReview } from '../backend/areas/reviews.ts';
import { journey } from './harness.ts';
import { goBack, layerGone, opens } from './steps.ts';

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
