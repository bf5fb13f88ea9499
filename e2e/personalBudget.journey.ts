import { type Journey, journey } from './harness.ts';
import { layerGone, opens, passTime, until } from './steps.ts';

/** From home through the two pages that tell what a budget is good for. */
async function begin(way: Journey, email = 'starter@example.com') {
  await way.signIn(email);
  await way.press(/Budget$/);
  await way.see('Getting started');
  await way.press('Next');
  await way.see('No fiddly spreadsheets');
  await way.press('Skip this step');
  await way.see('Link your bank account');
}

const tab = (way: Journey, name: string) => way.page.getByRole('tab', { name, exact: true }).click();
/** Money that came or went, written down by hand from the list of transactions. */
async function write(way: Journey, amount: string, kind: 'Expenses' | 'Income', category: string, note: string) {
  await way.press('+ Add');
  await way.fill('Amount', amount);
  await way.press(/^Select category/);
  if (kind === 'Income') await tab(way, kind);
  await way.press(category);
  await opens(way, 'BUDGETING_CREATE_TRANSACTION');
  await way.fill('Note', note);
  await way.press('Save');
  await way.see(/^Done! Your manual transaction of/);
  await opens(way, 'BUDGETING_TRANSACTIONS');
}

journey('a linked bank fills the budget by itself', async (way) => {
  const { press, see } = way;
  await begin(way);
  await press(/^Harbor Bank/);
  await press('Confirm');
  await see('Opening balance');
  await tab(way, 'Transactions');
  await see(/^You linked your bank account for budgeting/);
  await passTime(way, 31_000);
  await see(/^-\$\d/);

  // It stands under the banks, and goes from there.
  await tab(way, 'Settings');
  await press(/^Linked banks/);
  await press('Delete');
  await press('Confirm');
  await see('Unlink bank successfully');
  await press('Back');
  await tab(way, 'Transactions');
  await see(/^To view your transaction data/);
});

/** Chooses from the list of a field. */
async function pick(way: Journey, field: RegExp, option: string) {
  await way.page.getByRole('combobox', { name: field }).filter({ visible: true }).click();
  await way.page.getByRole('radio', { name: option, exact: true }).click();
  await layerGone(way);
}

journey('a budget kept by hand tells one story everywhere', async (way) => {
  const { page, press, see, fill } = way;
  await begin(way);
  await press('Skip this step');
  await see('Opening balance');
  await tab(way, 'Transactions');
  await write(way, '120', 'Income', 'Side job', 'Lawn for the neighbours');
  await write(way, '19.9', 'Expenses', 'Uncategorized', 'STALL 12');
  await write(way, '0.2', 'Expenses', 'Uncategorized', 'STALL 12 south');
  await see('$99.9');

  // One rule files both, under a category that is made for them.
  await press(/STALL 12 south/);
  await press('Cancel');
  await layerGone(way);
  await press(/STALL 12 -/);
  await press('Edit category');
  await page.getByRole('radio', { name: 'Starts with' }).click();
  await press(/^To category/);
  await press(/^Create a new category/);
  await pick(way, /^Parent category/, 'Recreation');
  await press('Stall');
  await press('Save');
  await opens(way, 'BUDGETING_EDIT_CATEGORY');
  await press('Edit');
  await opens(way, 'BUDGETING_TRANSACTIONS');
  await press(/^Stall STALL 12 south/);
  await see('Transaction Detail');
  await press('Back');

  // From the empty card to a budget that knows of them already.
  await tab(way, 'Budgets');
  await tab(way, 'Current');
  await press('Add Budget');
  await fill('Amount', '50');
  await press(/^Select category/);
  await press('Stall');
  await pick(way, /^Wallets|^Please choose a wallet/, 'Cash');
  await press('Save');
  await see('Remaining $29.9');
  await press(/^Stall/);
  await see(/^STALL 12 south$/);
  await press(/^Stall Spent|^Stall \$50/);
  await fill('Amount', '20');
  await press('Save');
  await see('Remaining -$0.1');
  await press('Back');
  await tab(way, 'Dashboard');
  await see('Remaining -$0.1');
  await press(/^Spent/);
  await see('Expense: $20.1');
  await press('Back');

  // What comes every day is there today, and waits for tomorrow.
  await tab(way, 'Settings');
  await press(/^Recurring transactions/);
  await press('Add recurring transaction');
  await fill('Amount', '3');
  await press(/^Select category/);
  await press('Education');
  await fill('Note', 'A word a day');
  await press('Submit');
  await see(/^Repeat daily/);
  await press('Back');
  await tab(way, 'Transactions');
  await see('A word a day');
  await see('$96.9');
  await tab(way, 'Future');
  await press(/A word a day/);
  await opens(way, 'BUDGETING_RECURRING_TRANSACTION_DETAIL');
  await press('Delete');
  await press(/^Delete$/);
  await opens(way, 'BUDGETING_TRANSACTIONS');
  await see(/^To view your transaction data/);
});

journey('three thousand transactions lie where they were left', async (way) => {
  const { page, press, see } = way;
  await begin(way, 'planner@example.com');
  await press('Skip this step');
  await tab(way, 'Transactions');
  await press('Filter');
  await page.getByRole('radio', { name: 'All', exact: true }).click();
  await press('Close');
  await see('All transactions');
  await see(/^-\$\d/);
  const list = page.locator('div').filter({ has: page.getByRole('heading', { name: 'Summary' }) });
  const place = () => list.evaluateAll((all) => Math.max(...all.map(({ scrollTop }) => scrollTop)));
  await page.mouse.move(195, 600);
  const wheel = async () => {
    await page.mouse.wheel(0, 2000);
    return (await place()) > 6000;
  };
  await until(way, wheel, () => 'The list should scroll.');
  const isBack = async () => {
    await see('Transaction Detail');
    await press('Back');
    await until(
      way,
      async () => (await place()) > 4000,
      () => 'The list should be where it was.',
    );
  };
  await press(/^Supermarkets/);
  await isBack();
  await page.waitForTimeout(1000);
  // A thumb taps while the list has hardly come to rest.
  const row = page.getByRole('button', { name: /^Supermarkets/ }).filter({ visible: true });
  await row.last().evaluate((one: HTMLElement) => {
    let scroller = one.parentElement;
    while (scroller && scroller.scrollTop === 0) scroller = scroller.parentElement;
    scroller?.scrollBy(0, 8);
    setTimeout(() => one.click(), 40);
  });
  await isBack();
});
