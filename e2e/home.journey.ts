import assert from 'node:assert/strict';
import { journey } from './harness.ts';
import { goBack, opens, until } from './steps.ts';

/** What home offers, by its sections, and where it leads. */
const offers: Record<string, [name: string | RegExp, screen: string][]> = {
  card: [
    [/^Gold Member/, 'MEMBERSHIP'],
    [/^Notifications/, 'NOTIFICATIONS'],
  ],
  Activity: [
    [/Share & Earn/, 'REFERRAL'],
    ['Transfer', 'TRANSFER'],
    [/Budget$/, 'BUDGETING_GET_STARTED'],
  ],
  'Deposit & Withdrawal': [
    ['Deposit USD', 'DEPOSIT_FIAT'],
    ['Deposit Crypto', 'DEPOSIT_CRYPTO'],
    ['Withdraw USD', 'WITHDRAW'],
    ['Withdraw Crypto', 'WITHDRAW'],
  ],
  Promotion: [
    [/Half a year/, 'INVEST'],
    [/against Bitcoin/, 'BORROW'],
  ],
  Invest: [
    [/^Lend USD/, 'INVEST'],
    [/^Lend Crypto/, 'CRYPTO_INVEST'],
    [/^Lending Lottery/, 'LOTTERY_TERM'],
    [/^Investment Plan/, 'PERIODIC_INVESTMENT_CALCULATOR'],
    [/^Secondary Market/, 'PRO'],
  ],
  Borrow: [
    [/^Crypto-backed/, 'BORROW'],
    [/^Crypto Future/, 'CRYPTO_FUTURES'],
    [/^Crypto Swap/, 'CRYPTO_SWAP'],
    [/^Short selling Advance/, 'SHORT_SELLING_ADVANCE'],
    [/^Short selling Simple/, 'SHORT_SELLING_BASIC'],
  ],
  Spend: [
    [/^Debit Card/, 'APTO_NON_US'],
    [/^Credit Payment/, 'APTO_NON_US'],
    [/^Gift Cards/, 'EVOUCHER'],
  ],
  History: [
    [/Lending Lottery$/, 'LOTTERY_HISTORY_INVESTMENT'],
    ['Investments', 'INVESTMENT_HISTORY'],
    ['Secondary market', 'SECONDARY_MARKET_HISTORY'],
    ['Loans', 'LOAN_HISTORY'],
    ['Crypto Swap', 'CRYPTO_SWAP_HISTORY'],
    [/Loan Originator$/, 'SECONDARY_MARKET_LO_HISTORY'],
  ],
};

journey('home tells what the customer has, and leads to every product', async (way) => {
  const { page, backend, signIn, see } = way;
  await signIn();
  await opens(way, 'HOME');
  await way.press(/^Crypto Future/);
  await see(/only available to customers outside the US/);
  await way.press('Close');

  // Somebody who may go everywhere.
  await page.evaluate(() => localStorage.setItem('DEV_MODE_IP', '"DE"'));
  // The prize wheel explains itself on a first visit.
  await page.evaluate(() => localStorage.setItem('firstVisit', 'true'));
  Object.assign(backend.world.customers[0]?.profile ?? {}, { TwoFAOn: true, TaxCountry: 'DE' });
  await page.reload();
  await see(/^\$\d/);

  const card = page.getByRole('button', { name: /^Current Balance/ });
  const figure = async () => Number((await card.innerText()).replace(/^[^$]*\$|[^\d.]/g, ''));
  const before = await figure();
  assert(before > 1000, `A year of savings is more than ${before}.`);
  await until(
    way,
    async () => (await figure()) > before,
    () => 'The balance should grow.',
  );

  for (const [section, targets] of Object.entries(offers)) {
    const place = section === 'card' ? page : page.getByRole('heading', { name: section, exact: true }).locator('..');
    for (const [name, screen] of targets) {
      await place.getByRole('button', { name, exact: true }).filter({ visible: true }).first().click();
      await opens(way, screen);
      await goBack(way, 'HOME');
    }
  }
});

journey('in a low window the wheel leads from the head of home to its last row, and back', async (way) => {
  const { page, signIn, see } = way;
  await signIn();
  await see('Current Balance');
  await page.setViewportSize({ width: 640, height: 320 });
  await page.mouse.move(320, 200);
  const turnTo = async (name: string | RegExp, step: number) => {
    const seen = async () => {
      await page.mouse.wheel(0, step);
      const box = await page.getByRole('button', { name }).last().boundingBox();
      return box !== null && box.y >= 0 && box.y + box.height < 262;
    };
    await until(way, seen, () => `${name} can't be reached.`);
  };
  await turnTo(/^Secondary market/, 200);
  await turnTo(/^Notifications/, -200);
});
