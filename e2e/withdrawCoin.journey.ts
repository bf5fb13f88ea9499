import assert from 'node:assert/strict';
import { addressOf, coinBySymbol } from '../backend/areas/coins.ts';
import { withdrawalsOf } from '../backend/areas/withdrawals/book.ts';
import { withdrawable } from '../backend/areas/withdrawals/holds.ts';
import { type Journey, journey } from './harness.ts';
import { signInWithCodes } from './steps.ts';

/** The list of coins that the first customer can take out. */
async function openCoins(way: Journey) {
  const ada = way.backend.world.customerByEmail('ada@example.com')!;
  ada.profile.IsInternalUser = true;
  const enterCode = await signInWithCodes(way, ada.Email);
  await way.press(/Withdraw Crypto/);
  await way.see('Which cryptocurrency would you like to withdraw?');
  return { ada, enterCode };
}

async function passQuiz({ page, press, see }: Journey) {
  await press('Send');
  await see('SAFETY REMINDER');
  for (const answer of ['01', '10', '22']) await page.getByTestId(`quizAnswer${answer}`).click();
  await press('Submit');
  await see('Confirm your crypto withdrawal');
}

journey('a coin goes out over the chosen network, and its wallet is kept for the next time', async (way) => {
  const { page, backend, press, fill, see } = way;
  const { world } = backend;
  const { ada, enterCode } = await openCoins(way);
  const grace = world.customerByEmail('grace@example.com')!;
  const ether = coinBySymbol('ETH')!;
  const address = addressOf(world, grace, ether, ether.networks[1]);
  const before = withdrawable(world, ada, 'ETH');

  await page.getByText('Ethereum').click();
  await fill(/^Address/, address);
  await page.getByRole('combobox').click();
  await page.getByRole('radio', { name: /BEP20/ }).click();
  await fill(/^Amount/, '0.25');
  await passQuiz(way);
  for (const text of ['0.2498 ETH', address, 'BNB Smart Chain (BEP20)', '0.25 ETH', '0.0002 ETH']) await see(text);
  await press('Confirm');
  await enterCode();
  await see('Transfer confirmation');
  const [order] = withdrawalsOf(world, ada).slice(-1);
  assert.deepEqual([order?.kind, order?.amount, order?.address?.network], ['coin', '0.25', 'BSC']);
  // Interest has come in meanwhile.
  assert(
    before
      .minus(withdrawable(world, ada, 'ETH'))
      .minus(0.25)
      .abs()
      .lt(1e-6),
  );

  await page.getByRole('checkbox').click();
  await fill('Wallet name', 'Grace, cheap');
  await press('Save');
  await see('Your wallet has been saved successfully!');
  await press(/Withdraw Crypto/);
  await page.getByText('Ethereum').click();
  await press('Withdrawal addresses');
  await page.getByRole('radio', { name: /Grace, cheap/ }).click();
  assert.equal(await page.getByLabel(/^Address/).inputValue(), address);
  await page.getByRole('combobox', { name: /BEP20/ }).waitFor();

  await press('History');
  await see(/ETH/);
});

journey('dollars leave as the stablecoin that was chosen last', async (way) => {
  const { page, backend, press, fill, see } = way;
  const { world } = backend;
  const { ada, enterCode } = await openCoins(way);
  const grace = world.customerByEmail('grace@example.com')!;
  const usdc = coinBySymbol('USDC')!;

  await page.getByText('US Dollar').click();
  await page.getByRole('combobox').last().click();
  await page.getByRole('radio', { name: /BEP20/ }).click();
  await page.getByRole('combobox').first().click();
  await page.getByRole('radio', { name: 'USD Coin' }).click();
  // The network was that of another coin.
  await see('Network');
  await page.getByRole('combobox').last().click();
  await page.getByRole('radio', { name: /TRC20/ }).click();
  await fill(/^Address/, addressOf(world, grace, usdc, usdc.networks[1]));
  await fill(/^Amount/, '120.5');
  await passQuiz(way);
  await see('119.5 USDC');
  await press('Confirm');
  await enterCode();
  await see('Service time guarantee');
  const [order] = withdrawalsOf(world, ada).slice(-1);
  assert.deepEqual([order?.asset, order?.amount, order?.address?.symbol], ['USD', '120.5', 'USDC']);
});

journey('in a low window a coin is chosen, and its order can be read before it is confirmed', async (way) => {
  const { page, backend, press, fill } = way;
  const { world } = backend;
  await openCoins(way);
  const grace = world.customerByEmail('grace@example.com')!;
  const ether = coinBySymbol('ETH')!;
  const address = addressOf(world, grace, ether, ether.networks[1]);
  /** Whether somebody who scrolls there finds it: a list without room shows nothing. */
  const reaches = (text: string) => page.getByText(text).filter({ visible: true }).last().click({ trial: true });

  // Letters of twice their size on a phone, a phone on its side, and a wide window at four times its size.
  for (const [width, height] of [
    [195, 422],
    [640, 320],
    [320, 256],
  ] as const) {
    await page.setViewportSize({ width, height });
    await reaches('Ethereum');
  }
  await page.getByText('Ethereum').click();
  await fill(/^Address/, address);
  await page.getByRole('combobox').click();
  await page.getByRole('radio', { name: /BEP20/ }).click();
  await fill(/^Amount/, '0.25');
  await passQuiz(way);
  await reaches('0.2498 ETH');
  await reaches(address);
  await press('Confirm');
  await page.getByTestId('passcode_0').waitFor();
  await page.setViewportSize({ width: 195, height: 422 });
  await page.waitForFunction(
    () => (document.querySelector('[data-testid="passcode_0"]')?.getBoundingClientRect().width ?? 0) > 14,
  );
});
