import assert from 'node:assert/strict';
import { placeOf } from '../backend/areas/outside.ts';
import { type Journey, journey } from './harness.ts';

/** Somebody who may trade, with positions of every kind on real and on demo money. */
async function openTrading({ page, backend, signIn, press }: Journey) {
  backend.world.prices.stop();
  placeOf(backend.world).country_code = 'SE';
  // The application asks where it is when it starts.
  await page.reload();
  await signIn('trader@example.com');
  await press('Crypto');
}

/** The tab that is open inside the crypto tab. */
const openTab = ({ page }: Journey) => page.locator('[role=tabpanel]:not([inert])');

journey('no figure of real money stands under demo, however late or wrong the answers are', async (way) => {
  const { page, backend } = way;
  const { faults } = backend.world;
  await openTrading(way);
  for (const name of ['Future', 'Short selling (Simple)', 'Short selling (Advance)']) {
    await page.getByRole('tab', { name, exact: true }).click();
    const tab = openTab(way);
    await tab
      .getByText(/^[\d,.]+ USD$/)
      .first()
      .waitFor();
    const demo = tab.getByRole('switch', { name: 'Demo' }).or(tab.getByRole('tab', { name: 'Demo' }));
    const isKnown = () => tab.getByText(/\d (USDT?|[A-Z]{3,4})$/).count();

    faults.add({ path: 'trial', kind: 'delay', delay: 2000, times: 20 });
    await demo.click();
    await tab.getByText('---').first().waitFor();
    assert.equal(await isKnown(), 0, `${name} shows real money under demo`);
    await tab
      .getByText(/^[\d,.]+ USD$/)
      .first()
      .waitFor();
    faults.clear();
  }
});

journey('a position can be seen and closed without the exchange, and prices run again by themselves', async (way) => {
  const { backend, press, see } = way;
  const { prices, faults } = backend.world;
  await openTrading(way);
  prices.set('ADA', 0.45);
  await press('Short selling (Simple)');
  await see('0.45 USD');

  faults.add({ path: 'outside/exchange', kind: 'drop', times: 1000 });
  backend.cut();
  await press(/ADAUSDT/);
  await see('Current price');
  await press('Repay');
  await press('Submit');
  const running = openTab(way).getByRole('button', { name: /ADAUSDT/ });
  await running.waitFor({ state: 'detached' });
  await openTab(way).getByRole('tab', { name: 'Done' }).click();
  await running.first().waitFor();

  await openTab(way).getByRole('tab', { name: 'Borrowing' }).click();
  prices.set('BTC', 63_000);
  faults.clear();
  await see('63,000 USD');
});
