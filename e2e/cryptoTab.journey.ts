/*
 * Checks the crypto tab where mistakes would cost real money: switching to demo while answers are
 * slow, selling a coin short, and closing a position while the exchange is out of reach. Each
 * journey enters through openTrading, which fixes prices and country first, and then moves between
 * the inner tabs with turnTo. Whatever is read or pressed inside goes through openTab, so that
 * panels marked inert, which stay in the document, aren't matched by mistake.
 */
import assert from 'node:assert/strict';
import { placeOf } from '../backend/areas/outside.ts';
import { type Journey, journey } from './harness.ts';

/** Somebody who may trade, in the crypto tab. */
async function openTrading({ page, backend, signIn, press }: Journey, email = 'trader@example.com') {
  // Prices stand still from here on, so a figure changes only when a journey sets it.
  backend.world.prices.stop();
  placeOf(backend.world).country_code = 'SE';
  // The application asks where it is when it starts.
  await page.reload();
  await signIn(email);
  await press('Crypto');
}

/** The tab that is open inside the crypto tab. */
const openTab = ({ page }: Journey) => page.locator('[role=tabpanel]:not([inert])');

/** Waits until the page of the tab has slid in: whatever is pressed on its way would pull it aside. */
async function turnTo({ page }: Journey, name: string) {
  await page.getByRole('tab', { name, exact: true }).click();
  await page.getByRole('tab', { name, exact: true, selected: true }).waitFor();
  // Being selected isn't enough, as the panel may still be moving. It has arrived when a visible
  // panel that is neither inert nor inside an inert one has its left edge at exactly 0.
  await page.waitForFunction(() =>
    [...document.querySelectorAll('[role=tabpanel]:not([inert], [inert] *)')].some(
      (tab) => tab.checkVisibility() && !tab.getBoundingClientRect().left,
    ),
  );
}

/** What can be spent, what was gained, and what is at stake. */
async function sumsOf(way: Journey): Promise<string[]> {
  // The third sum is awaited before all are read, otherwise a panel that is half filled would give
  // a shorter list.
  const sums = openTab(way).getByText(/^-?[\d,.]+ USD$/);
  await sums.nth(2).waitFor();
  return (await sums.allTextContents()).slice(0, 3);
}

journey('no figure of real money stands under demo, however late or wrong the answers are', async (way) => {
  const { backend } = way;
  const { clock, faults } = backend.world;
  await openTrading(way);
  // Interest would change the sums meanwhile.
  clock.stop();
  for (const name of ['Future', 'Short selling (Simple)', 'Short selling (Advance)']) {
    await turnTo(way, name);
    const tab = openTab(way);
    const real = await sumsOf(way);
    // Demo is a switch on some of these pages and a tab on others, so either is accepted.
    const demo = tab.getByRole('switch', { name: 'Demo' }).or(tab.getByRole('tab', { name: 'Demo' }));
    const isKnown = () => tab.getByText(/\d (USDT?|[A-Z]{3,4})$/).count();

    // Two seconds of delay hold the page in the state between the two accounts, long enough to see
    // that placeholders stand there and no sum does.
    faults.add({ path: 'trial', kind: 'delay', delay: 2000, times: 20 });
    await demo.click();
    await tab.getByText('---').first().waitFor();
    assert.equal(await isKnown(), 0, `${name} shows real money under demo`);
    // This returns only once the delayed answers have replaced the placeholders. Each sum is then
    // compared with the real one in the same place.
    const practised = await sumsOf(way);
    for (const [index, sum] of practised.entries()) {
      assert.notEqual(sum, real[index], `${name} has taken the answer for real money as demo's`);
    }
    faults.clear();
  }
});

journey('a coin that is sold short from the tab stands there at once', async (way) => {
  const { page, see } = way;
  await openTrading(way, 'beginner@example.com');
  await turnTo(way, 'Short selling (Simple)');
  await see('There’s no transaction history');
  await openTab(way).getByRole('button', { name: 'Borrow', exact: true }).click();
  await page.getByTestId('collateralRequired').fill('500');
  await page.getByTestId('btnShort').click();
  await page.getByTestId('btnConfirmShort').dblclick();
  await see('Done! You successfully opened a BTC short position');
  await openTab(way)
    .getByRole('button', { name: /BTCUSDT/ })
    .waitFor();
  await openTab(way).getByText('500 USDT', { exact: true }).waitFor();
});

journey('a position can be seen and closed without the exchange, and prices run again by themselves', async (way) => {
  const { backend, press, see } = way;
  const { prices, faults } = backend.world;
  await openTrading(way);
  prices.set('ADA', 0.45);
  await turnTo(way, 'Short selling (Simple)');
  await see('0.45 USD');

  // The exchange fails for requests and backend.cut() comes on top of it, so repaying below has to
  // work without either.
  faults.add({ path: 'outside/exchange', kind: 'drop', times: 1000 });
  backend.cut();
  await press(/ADAUSDT/);
  await see('Current price');
  await press('Repay');
  await press('Submit');
  // A locator is looked up anew at each use: here it finds the position among the running ones,
  // and after the change of tab among those that are done.
  const running = openTab(way).getByRole('button', { name: /ADAUSDT/ });
  await running.waitFor({ state: 'detached' });
  await openTab(way).getByRole('tab', { name: 'Done' }).click();
  await running.first().waitFor();

  await openTab(way).getByRole('tab', { name: 'Borrowing' }).click();
  prices.set('BTC', 63_000);
  faults.clear();
  // The page isn't reloaded, so the new price can only appear if the application has connected
  // again by itself.
  await see('63,000 USD');
});
