import assert from 'node:assert/strict';
import { type Journey, journey } from './harness.ts';

const openSwap = async ({ page, press, see }: Journey) => {
  await press('Account');
  await page.getByRole('tablist').filter({ hasText: 'Borrow' }).getByRole('tab', { name: 'Borrow' }).click();
  await press(/^Crypto Swap/);
  await see('Preview Exchange');
};

journey('a coin is swapped for another and back, and every number is the one that was promised', async (way) => {
  const { page, backend, signIn, press, fill, see } = way;
  const { world } = backend;
  const ada = world.customerByEmail('ada@example.com')!;
  const held = (symbol: string) => world.ledger.balance(ada.ID, 'available', symbol);
  // Interest would grow between the two looks at a balance.
  world.clock.stop();
  await signIn();
  await openSwap(way);

  const swap = async (amount: string, pay: string, receive: string) => {
    const before = { [pay]: held(pay), [receive]: held(receive) };
    await fill('Amount', amount);
    await press('Preview Exchange');
    const promised = (await page.getByTestId('swapReceived').textContent()) ?? '';
    await page.getByTestId('btnExchange').dblclick();
    await see('Successfully');
    assert.equal(before[pay]!.minus(held(pay)).toFixed(), amount);
    assert.equal(held(receive).minus(before[receive]!).toFixed(), promised);
    await page.getByText('Successfully').waitFor({ state: 'detached' });
    return promised;
  };
  const dollars = await swap('700', 'ADA', 'USDT');
  await press('Swap the other way round');
  const coins = await swap('250', 'USDT', 'ADA');

  await press('History');
  for (const text of ['700 ADA', `${dollars} USDT`, '250 USDT', `${coins} ADA`]) await see(text);
  await press('Filter');
  await page.getByRole('combobox').last().click();
  await page.getByRole('radio', { name: 'ETH' }).click();
  await press('Apply');
  await page.getByText('700 ADA').waitFor({ state: 'detached' });
  await see('ADA/ETH');
});
