/*
 * Follows money onto a debit card from the balance and from credit, and then the repayment of that
 * credit. Every step that moves money ends with enterCode, which the sign-in returns and which is
 * used again each time. The sums build on each other, so the order of the steps matters.
 */
import { takeEveryCaptcha } from '../backend/forTests.ts';
import { type Journey, journey } from './harness.ts';
import { goBack, signInWithCodes } from './steps.ts';

/**
 * Sheets and pages lie on top of each other, so the last visible match is taken as the uppermost
 * one.
 */
const top = ({ page }: Journey, role: 'button' | 'checkbox', name: RegExp) =>
  page.getByRole(role, { name }).filter({ visible: true }).last();

/** Confirms in a sheet that money may be taken from a deposit that is still pending. */
async function agree(way: Journey) {
  await top(way, 'checkbox', /of my own free will/).click();
  await way.press('Confirm');
}

journey('a card is paid for from the balance and on credit, which is paid back', async (way) => {
  const { press, fill, see, backend } = way;
  takeEveryCaptcha(backend.world);
  const enterCode = await signInWithCodes(way, 'card@example.com');
  await press(/^Debit Card/);
  await see('98.64 USD');

  await press('Add money');
  await fill('Amount', '250');
  await agree(way);
  await enterCode();
  // 98.64 + 250 = 348.64, and the 100 on credit below make it 448.64.
  await see('348.64 USD');

  await press('Add money');
  await press('Credit Balance');
  await see(/^3,1\d\d(\.\d+)? USD$/);
  await fill('Amount', '100');
  await press('Confirm');
  await enterCode();
  await see('448.64 USD');

  await press('Transaction history');
  await press('Add Fund');
  await see('250 USD');
  await see('100 USD');
  await goBack(way, 'APTO');
  await goBack(way, 'HOME');

  await press(/^Credit Payment/);
  // Only the 100 taken above are due now. Pay All then settles the rest early, after which no
  // records may be left.
  await press('Pay now: 100 USD');
  await agree(way);
  await enterCode();
  await press('Pay All');
  // 240 that aren't due yet, and 60.30 with their interest.
  await see('300.9 USD');
  await agree(way);
  await enterCode();
  await see('No records');
  await press('Credit Payments');
  await see('100 USD');
  await see('300.9 USD');
  await goBack(way, 'HOME');
  // 2,463.76 less 250 and 400.90, and what today has earned.
  await top(way, 'button', /^Current Balance/)
    .filter({ hasText: /1,81[23]\b/ })
    .waitFor();
});
