/*
 * Drives a futures trade through the browser twice, first with practice money and then with real
 * dollars, while the test itself sets the price of Bitcoin. The helpers are used in a fixed order:
 * open, stake, end, put away, and then the next stake can follow. What the screen shows is checked
 * against the ledger, where the practice round must leave no trace.
 */
import assert from 'node:assert/strict';
import { type Journey, journey } from './harness.ts';

/** Elias has money and has never traded. */
const elias = ({ backend }: Journey) => backend.world.customerByEmail('beginner@example.com')!;

/** The application's own link leads to futures. */
async function openFutures({ page, signIn, see }: Journey) {
  // This has to be stored before the sign-in, because nothing is pressed afterwards to get to
  // futures.
  await page.evaluate((text) => localStorage.setItem('NOTIFY_URL', text), JSON.stringify({ name: 'CRYPTO_FUTURES' }));
  await signIn('beginner@example.com');
  await see('into profit');
}

/** Stakes ten dollars on a rise of Bitcoin, with a second tap that changes nothing. */
async function stake({ page, press, see }: Journey) {
  await press('Price Up Crypto Now');
  await see('Crypto Futures Confirm');
  await page.getByRole('button', { name: 'Confirm', exact: true }).dblclick();
  await see('You win at');
}

const putAway = ({ page }: Journey) =>
  page
    .getByTestId('backdrop')
    .last()
    .click({ position: { x: 195, y: 830 } });

async function end({ page, press, see }: Journey) {
  await press('Close Order');
  await see('Confirm End Order');
  await page.getByRole('button', { name: 'Confirm', exact: true }).dblclick();
}

journey(
  'a price is staked on to practise, then with ten dollars, and what it brings is on the balance',
  async (way) => {
    const { page, backend, press, see } = way;
    const { world } = backend;
    world.prices.stop();
    world.prices.set('BTC', 60_000);
    const dollars = () => world.ledger.balance(elias(way).ID);
    await openFutures(way);

    await page.getByRole('button', { name: 'Switch to Demo' }).dblclick();
    await see('10,000 USD');
    const before = dollars();
    const gained = () => Number(dollars().minus(before).toFixed(2));
    await stake(way);
    // One percent up brings $5 on a stake of $10. The demo balance still ends only $4 higher,
    // since opening costs a dollar beyond the stake, as the live round shows with its -11.
    world.prices.set('BTC', 60_600);
    await see('+$5');
    await end(way);
    await see(/Woohoo/);
    await putAway(way);
    await see('10,004 USD');
    assert.equal(gained(), 0);

    world.prices.set('BTC', 60_000);
    await press('Switch to Live');
    await stake(way);
    assert.equal(gained(), -11);
    world.prices.set('BTC', 59_400);
    await see('-$5');
    await page.getByRole('img', { name: '50% of the way to where you lose' }).waitFor();
    // Whoever can't hear the exchange can still get out.
    backend.cut();
    await end(way);
    await see(/Keep at it/);
    await putAway(way);
    await see('Price Up Crypto Now');
    // One percent down leaves 5 of the 10 staked: -11 + 5 = -6. The extra dollar doesn't come
    // back.
    assert.equal(gained(), -6);

    await press('Futures History');
    await see('No open orders');
    await press('Done');
    await see('-$5');
    await press(/BTCUSDT/);
    await see('Order History Detail');
    await see('$59,400');
  },
);
