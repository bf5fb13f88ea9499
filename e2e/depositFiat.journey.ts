/*
 * Covers the ways in which dollars are deposited: Zelle, wire and a linked bank, and a customer
 * who may not deposit yet. Each journey enters an amount through the screen and then looks at the
 * orders and the ledger in the backend, where a doubled or missing order would show. Transfers
 * take time, so passTime moves the world on before the final balances are checked. Instant credit
 * is kept in an account of its own and must be back at zero once the real money has come.
 */
import assert from 'node:assert/strict';
import { buyOrdersOf } from '../backend/areas/buyOrders.ts';
import { type Journey, journey } from './harness.ts';
import { article, linkBank, passTime, quickAction } from './steps.ts';

const openDeposit = async (way: Journey) => {
  await quickAction(way, 'Deposit');
  await way.see('How much do you want to grow?');
};
/**
 * Spread into a fault, this hits only the placing of an order, not the reading of orders.
 */
const order = { path: 'exchange/buy-orders/', method: 'POST' };

journey('the first dollars come by Zelle, and more of them by wire', async (way) => {
  const { page, backend, signIn, press, fill, see } = way;
  const { world } = backend;
  const felix = world.customerByEmail('first@example.com')!;
  // Gives each order as its way of payment and amount, such as "email 1500", so that one
  // comparison shows both a wrong order and one too many.
  const placed = () => buyOrdersOf(world, felix).map(({ payment_type, amount }) => `${payment_type} ${amount}`);

  await signIn(felix.Email);
  await openDeposit(way);
  await fill('Amount', '2500');
  await see('The maximum you can send through Zelle is $2,000.00.');
  await fill('Amount', '1500');
  // The first attempt is refused, and nothing may be left behind by it. The amount stays in the
  // form, so the next press sends the same 1500.
  world.faults.add({ ...order, kind: 'refuse', status: 400, body: { message: 'Please try again in a minute.' } });
  await press('Grow your money');
  await see('Please try again in a minute.');
  await press('Cancel');
  assert.deepEqual(placed(), []);

  await page.getByTestId('btnSubmitDeposit').dblclick();
  await see('deposits@tarvelle.example');
  // Two taps, yet one order.
  assert.deepEqual(placed(), ['email 1500']);
  const reference = buyOrdersOf(world, felix)[0]!.ref_number;
  await press('Copy: Your ref.');
  await page.getByRole('button', { name: 'Copied: Your ref.' }).waitFor();
  assert.equal(await page.evaluate(() => navigator.clipboard.readText()), reference);

  await press('Back');
  await press(/Choose the way you want to pay/);
  await page.getByRole('radio', { name: /Wire/ }).click();
  await fill('Amount', '7500');
  await press('Grow your money');
  await see('Account number');
  await see('9920118845');
  assert.deepEqual(placed(), ['email 1500', 'primetrust 7500']);
  await press(/^Need help/);
  await article(way).getByText('How to wire money to your account').first().waitFor();
  await press('Close');

  // The customer's banks have sent both; the wire's fee is given back, and the first deposit brings a dollar.
  await passTime(way, 120_000);
  await press('Back');
  await press('Back');
  await see(/9,026/);
  // 1,500 and 7,500 make 9,000; the dollar for the first deposit and 25 for the wire's fee make
  // 9,026. With one decimal, a few cents more or less don't matter.
  assert.equal(world.ledger.balance(felix.ID).toFixed(1), '9026.0');
});

journey('a linked bank pays in two transfers, and part of it is there at once', async (way) => {
  const { page, backend, signIn, press, see } = way;
  const { world } = backend;
  const ada = world.customers[0]!;

  await signIn();
  const before = world.ledger.balance(ada.ID);
  await openDeposit(way);
  await page.getByLabel('Amount').click();
  // Typed key by key, with the separator, as the field formats while somebody writes.
  await page.getByLabel('Amount').pressSequentially('8,000');
  await press('Continue');
  await page.getByRole('radio', { name: /Harbor Bank/ }).click();
  await press('Submit');
  await see(/You're about to deposit \$8,000/);
  await page.getByRole('button', { name: 'Confirm' }).dblclick();
  await see(/You’re now earning 4% APY on \$5,000 of Instant Credit/);
  // Of the 8,000, 5,000 can be used at once, and they are booked as credit and not as balance.
  assert.equal(world.ledger.balance(ada.ID, 'instantCredit').toFixed(), '5000');
  await press('OK');
  await see('Current Balance');

  await passTime(way, 180_000);
  await page.reload();
  await see('Current Balance');
  // The balance grows by 8,000 and not by 13,000: the credit is taken back when the transfers
  // arrive.
  assert.equal(world.ledger.balance(ada.ID).minus(before).toFixed(1), '8000.0');
  assert.equal(world.ledger.balance(ada.ID, 'instantCredit').toFixed(), '0');
});

journey('where the identity check stands in the button’s place, the Enter key orders nothing either', async (way) => {
  const { page, backend, signIn, press, fill, see } = way;
  const { world } = backend;
  const noah = world.customerByEmail('new@example.com')!;
  const sent: string[] = [];
  // Listening starts before the sign-in, so no request can slip by.
  page.on('request', (request) => request.method() === 'POST' && sent.push(request.url()));

  await signIn(noah.Email);
  await press('Back');
  await openDeposit(way);
  await fill('Amount', '100');
  await see('Go to verify now.');
  await page.getByLabel('Amount').press('Enter');
  // Nothing appears on the screen when no order is sent, so the test can only give a request time
  // to leave.
  await page.waitForTimeout(500);
  assert.deepEqual(
    sent.filter((url) => url.includes('buy-orders')),
    [],
  );
});

journey('a newcomer links a bank, passes the quiz and has money to work with at once', async (way) => {
  const { page, backend, signIn, press, fill, see } = way;
  const { world } = backend;
  const felix = world.customerByEmail('first@example.com')!;

  await signIn(felix.Email);
  await openDeposit(way);
  await press(/Choose the way you want to pay/);
  await page.getByRole('radio', { name: /ACH/ }).click();
  await fill('Amount', '5000');
  await press('Continue');
  await linkBank(way, 'Harbor Bank');
  await page.getByRole('radio', { name: 'Harbor Bank, 4821' }).click();

  await press('Submit');
  // Sent without a single answer, the quiz counts all three questions as wrong and no order is
  // placed.
  await page.getByTestId('btnSubmitACH').click();
  await see('You have 3 questions incorrectly. Please try again.');
  for (const answer of ['01', '12', '20']) await page.getByTestId(`quizAnswer${answer}`).click();
  await page.getByTestId('btnSubmitACH').click();
  await see(/Your deposit of \$5,000 was processed successfully/);
  await see(/You’re now earning 4% APY on \$1,000 of Instant Credit/);
  await press('OK');
  await see(/^\$1,000/);

  await passTime(way, 180_000);
  await page.reload();
  // With the dollar that a first deposit brings.
  await see(/^\$5,001/);
  // There is one order, for the whole 5,000: neither the failed quiz nor the credit has added
  // another.
  assert.deepEqual(
    buyOrdersOf(world, felix).map(({ amount, status }) => [amount, status]),
    [['5000', 'transferred']],
  );
});
