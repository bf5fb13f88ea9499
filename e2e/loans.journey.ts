import assert from 'node:assert/strict';
import { loansOf, pledgedFor } from '../backend/areas/borrow/book.ts';
import { creditLineOf } from '../backend/areas/borrow/creditLine.ts';
import { balanceOf, coinBySymbol } from '../backend/areas/coins.ts';
import { type Journey, journey } from './harness.ts';
import { opens } from './steps.ts';

const email = 'borrower@example.com';

/** From home to the loans of the crypto tab. */
async function openLoans({ signIn, press, see }: Journey) {
  await signIn(email);
  await press('Crypto');
  await press('Crypto-backed Loans');
  await see('Total amount owed');
}

/** Opens a loan of the list, and what one lender gave of it. */
async function openMatch({ page, press }: Journey, loan: string, match: RegExp) {
  await press(loan);
  await page.getByRole('dialog').getByRole('button', { name: match }).last().click();
}

/** Orders in the form that has just been opened, impatiently, and ends where it came from. */
async function order(way: Journey, form: string, button: string, amount?: string) {
  await opens(way, form);
  if (amount === 'MAX') await way.press('MAX');
  else if (amount) await way.fill('Amount', amount);
  await way.page.getByRole('button', { name: button }).last().dblclick();
  await opens(way, form === 'CRYPTO_TRANSFER' ? 'CRYPTO' : 'LOAN_HISTORY');
}

journey('a match is isolated, topped up, recalled and paid, and everything tells the same', async (way) => {
  const { page, backend, press, see } = way;
  const { world } = backend;
  const rosa = world.customerByEmail(email)!;
  const BTC = coinBySymbol('BTC')!;
  const held = (account?: string) => balanceOf(world, rosa, BTC, account).toNumber();
  const loan = loansOf(world, rosa).find(({ amount }) => amount.eq(7500))!;
  const match = loan.matches[2]!;
  const pledged = () => pledgedFor(world, loan, match).toNumber();
  world.prices.stop();
  // Interest would change the balances meanwhile.
  world.clock.stop();

  await openLoans(way);
  await press('History');
  await press('Active Terms');
  const collateral = held('collateral');
  await openMatch(way, '7,500 USD', /^2,500 USD +Approved/);
  await press('Isolate');
  await order(way, 'ISOLATE_MATCHED_LOAN', 'Submit', '0.07');
  assert.equal(pledged(), 0.07);
  assert.equal(held('collateral').toFixed(8), (collateral - 0.07).toFixed(8));

  const available = held();
  await openMatch(way, '7,500 USD', /Isolated Loan/);
  await see('0.07 BTC');
  await press('Top-up');
  await order(way, 'TOPUP_MATCHED_LOAN', 'Top-up', '0.01');
  assert.equal(pledged(), 0.08);

  await openMatch(way, '7,500 USD', /Isolated Loan/);
  await see('0.08 BTC');
  await press('Recall excess');
  await order(way, 'RECALL_EXCESS_MATCHED_LOAN', 'Recall excess', '0.005');
  assert.equal(pledged(), 0.075);
  assert.equal(held().toFixed(8), (available - 0.005).toFixed(8));

  await openMatch(way, '7,500 USD', /Isolated Loan/);
  await press('Repay');
  await order(way, 'REPAY', 'Repay');
  assert.equal(match.state, 'repaid');
  // Its collateral has come back.
  assert.equal(held().toFixed(8), (available + 0.07).toFixed(8));

  await openMatch(way, '7,500 USD', /^2,500 USD +Approved/);
  await press('Repay');
  await page.getByRole('radio', { name: 'Collateral' }).click();
  await see('Collateral to be repaid');
  await order(way, 'REPAY', 'Repay');
  assert.deepEqual(
    loan.matches.map(({ state }) => state),
    ['running', 'repaid', 'repaid'],
  );

  await press('Overview');
  const dollars = creditLineOf(world, rosa).available.dp(2, 1).toFormat();
  await see(`${dollars} USD`);
  await press('Back');
  await see(dollars);
});

journey('coins go to the credit line and back, from the crypto tab', async (way) => {
  const { page, backend, press, see } = way;
  const { world } = backend;
  const rosa = world.customerByEmail(email)!;
  const LINK = coinBySymbol('LINK')!;
  const held = (account?: string) => balanceOf(world, rosa, LINK, account).toNumber();
  const all = held();
  await openLoans(way);
  const coin = page.getByRole('tabpanel').filter({ hasText: 'Cross' }).getByRole('button', { name: /^LINK/ });
  await coin.click();
  await press(/^Top-Up Transfer/);
  await order(way, 'CRYPTO_TRANSFER', 'Top-up', 'MAX');
  assert.deepEqual([held(), held('collateral')], [0, all]);

  await coin.click();
  await press(/^Recall Excess This/);
  await order(way, 'CRYPTO_TRANSFER', 'Recall excess', 'MAX');
  assert.deepEqual([held(), held('collateral')], [all, 0]);

  await page.getByRole('switch').click();
  await see(/^Auto top-up enabled/);
  await press('Yes');
  await see('Successfully');
  await press('Isolated');
  await press(/2,400 USD/);
  await see('Principal');
});
