/*
 * Takes one customer through applying for a virtual card and another through ordering, activating
 * and using a plastic one. Codes aren't known beforehand: listen collects what the backend sends
 * out, and the returned function picks the code from it by a pattern. It therefore has to be set
 * up before the step that sends the message.
 */
import assert from 'node:assert/strict';
import { programmeOf } from '../backend/areas/debitCard/programme.ts';
import { journey } from './harness.ts';
import { listen, signInWithCodes } from './steps.ts';

journey('somebody applies for a card with another phone and address, and sees its number for a while', async (way) => {
  const { page, backend, press, fill, see } = way;
  const paul = backend.world.customerByEmail('applicant@example.com')!;
  // Looked up again at each call, so an assertion sees the programme as it is at that moment.
  const programme = () => programmeOf(backend.world, paul);
  await signInWithCodes(way, paul.Email);
  const said = listen(way);
  await press(/^Debit Card/);
  await press('Add new Debit Card');
  await see('Date of Birth');
  await press('Edit');
  // The label may be matched more than once, and the last match is the field that was just opened
  // for editing.
  await page.getByLabel('Phone Number').last().fill('6195550199');
  await press('Confirm');
  await see('+1 (619) 555-0199');
  await press('Change the address');
  await fill('City', 'Los Angeles');
  await press('Confirm');
  await see(/Los Angeles/);

  await press('Confirm');
  await see('Resend OTP');
  // The whole code goes into the first box, and the form is expected to spread it and go on
  // without a button. The pattern also proves that the message went to the new number.
  await page.getByTestId('passcode_0').fill(said(/SMS to 6195550199: (\d{6})/));
  await page.getByRole('button', { name: 'Accept Agreement' }).waitFor();
  // The changed address must have reached the backend, not just the screen.
  assert.equal(programme().applicant?.address_city, 'Los Angeles');

  // Closed halfway, it goes on where it stood.
  await page.mouse.click(195, 20);
  await page.getByRole('button', { name: 'Accept Agreement' }).waitFor({ state: 'detached' });
  await press('Add new Debit Card');
  await page.frameLocator('iframe[title="Terms & Conditions"]').getByText('Your card', { exact: true }).waitFor();
  await press('Accept Agreement');

  const card = page.frameLocator('iframe[title="Card details"]');
  // Masked, the card shows only its last four digits. The number is drawn inside a frame, so the
  // page's own locators wouldn't find it.
  await card.getByText(/^•{4} •{4} •{4} \d{4}$/).waitFor();
  await press('Show card details');
  await card.getByText(/^4000 0012 34/).waitFor();
  await press('Hide card details');
  await card.getByText(/^4000 0012 34/).waitFor({ state: 'detached' });
});

journey('the plastic card is ordered and activated, and a statement read', async (way) => {
  const { page, backend, press, fill, see } = way;
  const { Email } = backend.world.customerByEmail('diamond@example.com')!;
  await signInWithCodes(way, Email);
  const said = listen(way);
  await press(/^Debit Card/);
  await press('Physical card');
  await press('Request Tarvelle Card');
  await see('Successfully');
  // The same button is pressed again next, so the sheet must be gone first. Its meaning moves on
  // with the card: order, then activate, then a note that it is active.
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await press('Physical card');
  await fill('Activate code', said(/The code on it: (\d{6})/));
  await press('Submit');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await press('Physical card');
  await see('Your card is now active');
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'detached' });

  await press('Transaction history');
  await see('Prairie Fuel');
  await press('Add Fund');
  await see('4,812,345.67 USD');
  await press('Back');
  await press('Statements');
  // Safari can't go through a stream by itself.
  await page.evaluate(() => Reflect.deleteProperty(ReadableStream.prototype, Symbol.asyncIterator));
  // The second statement in the list is opened, and its chart shows that it was read to the end.
  await page.getByRole('button', { name: / to / }).nth(1).click();
  await page.getByRole('img', { name: /Balance at the end/ }).waitFor();
});
