import assert from 'node:assert/strict';
import { investmentsOf } from '../backend/areas/loInvest/book.ts';
import { type Journey, journey } from './harness.ts';
import { judge } from './steps.ts';

async function openMarket({ page, see }: Journey) {
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByText('Lend to borrowers of our partners').click();
  await see('Manual Invest');
  await see('Available for investment');
}

const onTop = ({ page }: Journey, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });

journey('a loan is found, read and invested in, and stands in the history', async (way) => {
  const { page, backend, signIn, press, see } = way;
  const { world } = backend;
  const rich = world.customerByEmail('rich@example.com')!;
  await signIn(rich.Email);
  await openMarket(way);

  await press('Filter');
  await page.getByRole('checkbox', { name: 'Business Loan' }).click();
  await page.getByRole('checkbox', { name: 'B+', exact: true }).click();
  await page.getByRole('slider').first().press('ArrowRight');
  // The panel closes before the market has heard of the last change.
  await page.keyboard.press('Escape');
  await page.getByText('Nordhaven').first().waitFor({ state: 'detached' });
  await see('Monte Verde');

  await page
    .getByRole('button', { name: /^Monte Verde #/ })
    .first()
    .click({ position: { x: 20, y: 120 } });
  await see('Loans Details');
  await page.getByRole('link', { name: 'Monte Verde' }).filter({ visible: true }).last().click();
  await see(/^Last Updated/);
  await press(/^Back$/);
  await see('Loans Details');

  await onTop(way, 'Invest').last().click();
  await page.getByTestId('loInvestAmount').fill('49');
  await press('Start Investing');
  await see('Must greater than $50');
  await page.getByTestId('loInvestAmount').fill('250');
  await press('Start Investing');
  await see(/Investment\s+Summary/);
  // In a wide window at four times its size, too, the button comes after what it orders.
  await page.setViewportSize({ width: 320, height: 256 });
  const place = await onTop(way, 'Confirm').boundingBox();
  assert(place && place.y > 256, `The button lies at ${place?.y}.`);
  await page.setViewportSize({ width: 390, height: 844 });
  await press('Confirm');
  await see('Successfully');
  await press('History');
  await see('Matched (1)');
  const [investment, ...others] = investmentsOf(world, rich);
  assert.equal(investment?.amount.toNumber(), 250);
  assert.equal(others.length, 0);
  await see(investment.loan.number);
});

journey('a customer registers for accreditation, is approved, and lends', async (way) => {
  const { page, backend, signIn, press, fill, see } = way;
  const { world } = backend;
  const ada = world.customerByEmail('ada@example.com')!;
  await signIn(ada.Email);
  await openMarket(way);
  await onTop(way, 'Invest').first().click();
  await see(/not accredited yet/);
  await press('Register now');

  await press('Select: Income');
  await press(/^Send verification request/);
  await page.getByRole('combobox', { name: /^Verifier role/ }).click();
  await page.getByRole('radio', { name: /^Accountant/ }).click();
  await fill('Verifier email', 'cpa@example.com');
  await press('Submit');
  await see('Pending');
  await press(/^Back$/);
  await onTop(way, 'Invest').first().click();
  await see(/still pending/);
  await press('Cancel');
  await page.getByText(/still pending/).waitFor({ state: 'detached' });

  await judge(way, 'accreditation', ada.Email);

  await onTop(way, 'Invest').first().click();
  await page.getByTestId('loInvestAmount').fill('50');
  await press('Start Investing');
  await press('Confirm');
  await see('Successfully');
  assert.deepEqual(
    investmentsOf(world, ada).map(({ amount }) => amount.toNumber()),
    [50],
  );
});
