import assert from 'node:assert/strict';
import { plansOf } from '../backend/areas/loInvest/plans.ts';
import { buyAlerts } from '../backend/areas/notificationSettings.ts';
import { journey } from './harness.ts';
import { goBack, layerGone, opens } from './steps.ts';

journey('a standing plan lends, is raised, stopped, and its papers are read', async (way) => {
  const { page, backend, signIn, press, fill, see } = way;
  const { world } = backend;
  const customer = world.customerByEmail('lender@example.com')!;
  const plan = () => plansOf(world, customer)[0]!;
  await signIn(customer.Email);
  await press('Account');
  await press(/^Loan Originator/);
  await press('Auto Invest');
  await page.getByRole('button', { name: 'Select' }).first().click();

  await page.getByText('Assignment Agreement').last().click();
  await press(/^Monte Verde/);
  await see('Page 1/1');
  await goBack(way, 'LO_ASSIGNMENT_AGREEMENT');
  await goBack(way, 'AUTO_INVEST_PLAN');

  await fill('Amount', '1000');
  await press('Start Investing');
  await page.getByRole('button', { name: 'Yes' }).dblclick();
  await opens(way, 'BUY_BACK_GUARANTEED_HISTORY');
  await see('1,000 USD');
  assert.equal(plansOf(world, customer).length, 3);
  assert.equal(plan().lent.toNumber(), 1000);

  await page.getByRole('button', { name: 'Edit' }).first().click();
  await page.getByTestId('loInvestAmount').fill('2500.50');
  await press('Update');
  await page.getByText('2,500.5 USD').first().waitFor();
  await layerGone(way);
  await page.getByRole('switch', { name: 'Auto Reinvest' }).first().click();
  await press('Yes');
  await page.getByRole('switch', { name: 'Auto Reinvest', checked: true }).first().waitFor();
  await layerGone(way);
  // While a change is under way there is no other.
  await page.getByRole('button', { name: 'Deactivate', disabled: true }).waitFor({ state: 'detached' });
  await page.getByRole('button', { name: 'Deactivate' }).first().click();
  await press('Yes');
  // Beside the one that was stopped long ago.
  await page.getByText('Deactivated').nth(1).waitFor();
  await layerGone(way);
  assert.deepEqual([plan().status, plan().reinvest, plan().maximum.toNumber()], ['stopped', true, 2500.5]);

  await page.getByRole('button', { name: 'Review' }).first().click();
  await see('Invested Loans');
  await see('Current');
});

journey('a customer hears of offers that suit them', async ({ page, backend, signIn, press, fill, see }) => {
  await signIn();
  await press('Account');
  await press('Settings');
  await press(/^Notifications/);
  await press('Secondary market notifications');
  await page.getByRole('switch', { name: 'Enable' }).click();
  await fill(/^Min rate/, '7.25');
  await press('Confirm');
  await page.getByRole('button', { name: 'Yes' }).dblclick();
  await see(/^Got it/);
  const [alert, ...others] = buyAlerts(backend.world).rows;
  assert.deepEqual([alert?.min_rate, alert?.max_term, others.length], [7.25, 1, 0]);
});
