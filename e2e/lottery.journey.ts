import assert from 'node:assert/strict';
import { setNextDraw } from '../backend/areas/lottery/book.ts';
import { pairs } from '../backend/areas/lottery/rules.ts';
import { lotteryOf, runningPeriod, takesPart } from '../backend/areas/lottery/state.ts';
import { journey } from './harness.ts';
import { goBack, opens } from './steps.ts';

journey('lent dollars bring tickets, and come back when the term is cancelled', async (way) => {
  const { page, backend, signIn, press, fill, see } = way;
  const { world } = backend;
  const ada = world.customers[0]!;
  const own = () =>
    lotteryOf(world).tickets.filter(({ customerID, type }) => customerID === ada.ID && type === 'terms');
  const shown = (name: string | RegExp) => page.getByRole('button', { name }).filter({ visible: true }).last();
  const lend = async (amount: string, tickets: string) => {
    await fill('How much do you want to lend?', amount);
    await see(tickets);
    await press('Invest now');
    await see('Confirm your investment order');
    await press('Confirm');
    await see(/^Congrats!/);
  };

  await signIn();
  await opens(way, 'HOME');
  const before = world.ledger.balance(ada.ID).toNumber();
  /** Interest adds parts of a cent meanwhile. */
  const hasSpent = (dollars: number) => {
    const spent = before - world.ledger.balance(ada.ID).toNumber();
    assert(Math.abs(spent - dollars) < 0.01, `$${spent} should be $${dollars}.`);
  };
  await press(/^Lending Lottery/);
  await see('Set your own lending terms');
  await lend('100', '1 Ticket');
  await press(/^Pick your numbers/);
  for (const number of [12, 3, 45, 7, 70, 33, 12]) {
    await shown(new RegExp(`^${number}(, chosen)?$`)).dblclick();
    // By keyboard the next number is looked for from here.
    await shown(`${number}, chosen`).and(page.locator(':focus')).waitFor();
  }
  await press('Confirm your numbers');
  await see('Here are your tickets');
  assert.deepEqual(
    own().map(({ number }) => number),
    ['12034507703312'],
  );

  await goBack(way, 'LOTTERY_TERM');
  await lend('200', '2 Tickets');
  await press(/^Quick pick/);
  await press('Confirm your numbers');
  await see('Here are your tickets');
  assert(own().every(({ number }) => pairs(number).length === 7));

  // Overview, histories, home and the ledger tell one story.
  await goBack(way, 'LOTTERY_TERM');
  await shown('Total investment: $300').waitFor();
  hasSpent(300);
  await press('History');
  await see('Ticket 3 of 3');
  await goBack(way, 'LOTTERY_TERM');
  await goBack(way, 'HOME');
  await press(/Lending Lottery$/);
  await see('Active Terms');
  await press(/200 USD/);
  await see('Matched');
  await press('Cancel');
  await press('Cancel investment');
  await see('Canceled');
  await page.getByText(/^Are you sure you want to cancel/).waitFor({ state: 'detached' });
  hasSpent(100);
  await page.keyboard.press('Escape');
  await press('Previous Terms');
  await shown(/200 USD/).waitFor();
  assert.deepEqual(
    own().map(({ status }) => status),
    ['picked', 'voided', 'voided'],
  );
});

journey('a number falls before the eyes of who holds it, and stands on every card afterwards', async (way) => {
  const { page, backend, signIn, press, see } = way;
  const { world } = backend;
  const book = lotteryOf(world);
  const player = world.customerByEmail('player@example.com')!;
  await signIn(player.Email);
  await press(/^Lending Lottery/);
  await see('Set your own lending terms');

  // What is drawn next stands on one of the tickets.
  const drawn = runningPeriod(book).numbers;
  const position = drawn.length % 7;
  const mine = book.tickets.filter(
    (ticket) => ticket.customerID === player.ID && takesPart(ticket, runningPeriod(book)),
  );
  const number = mine.map((ticket) => pairs(ticket.number)[position]!).find((one) => !drawn.includes(one))!;
  book.coming = [number];
  setNextDraw(world, Date.now() + 8000);

  await press(/^Total earning/);
  const live = page.frameLocator('iframe[title="Live draw"]');
  await live.getByText(/will be drawn in/).waitFor();
  await see('One of your tickets has this number!');
  await live.getByRole('list', { name: 'Drawn this week' }).getByText(number, { exact: true }).waitFor();
  await page.getByTitle('Live draw').waitFor({ state: 'detached' });
  const day = ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'][position];
  await page
    .getByRole('img', { name: `${day}, ${Number(number)}`, exact: true })
    .first()
    .waitFor();
  await page.getByRole('timer').filter({ visible: true }).waitFor();
  await page
    .getByRole('img', { name: new RegExp(`\\b${Number(number)} matched`) })
    .first()
    .waitFor();
  assert.deepEqual(
    world.keep<number[]>('drawWatchers', () => []),
    [player.ID],
  );
});
