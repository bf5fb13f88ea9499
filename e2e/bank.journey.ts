import assert from 'node:assert/strict';
import { codeAt } from '../backend/areas/authenticator.ts';
import { banksOf, wireBanksOf } from '../backend/areas/bank.ts';
import { authenticatorsOf } from '../backend/areas/secondFactor.ts';
import { journey } from './harness.ts';
import { article, bankWindow, linkBank, openBanks, signInAtBank } from './steps.ts';

journey('linked banks are verified, chosen and taken away', async (way) => {
  const { page, backend, signIn, press, see } = way;
  const { world } = backend;
  const felix = world.customerByEmail('first@example.com')!;
  const names = () =>
    banksOf(world, felix).map((bank) => `${bank.InstitutionName}${bank.IsDefault ? ' (default)' : ''}`);
  felix.profile.TwoFAOn = true;
  await signIn(felix.Email);
  const key = 'TARVELLEJOURNEYS';
  authenticatorsOf(world).set(felix.ID, key);

  await openBanks(way);
  await linkBank(way, 'Harbor Bank');
  await see('Default Bank');
  await linkBank(way, 'Alder Community Bank');
  await press('Verify Now');
  await signInAtBank(way);
  await see('Verify linked bank successfully');
  await press(/^Settings: Alder/);
  await press('Set default');
  await see('Set default bank successfully');
  assert.deepEqual(names(), ['Harbor Bank', 'Alder Community Bank (default)']);

  await press(/^Settings: Harbor/);
  await press('Remove');
  await press('Confirm');
  await page.getByTestId('passcode_0').fill(codeAt(key, world.clock.now()));
  await see('Unlink bank successfully');
  assert.deepEqual(names(), ['Alder Community Bank (default)']);
  // There is room for another one again.
  await see('+ Add new bank');
});

journey('linking that is broken off or fails links nothing', async (way) => {
  const { page, backend, signIn, press, see } = way;
  const felix = backend.world.customerByEmail('first@example.com')!;
  await signIn(felix.Email);
  await openBanks(way);
  await press('+ Add new bank');
  await bankWindow(way).getByRole('button', { name: 'Close' }).click();
  await press('+ Add new bank');
  await bankWindow(way).getByText('Select your bank').waitFor();
  await page.goBack();
  await press('+ Add new bank');
  await bankWindow(way).getByRole('button', { name: 'Summit Trust' }).click();
  await bankWindow(way).getByRole('button', { name: 'Close' }).last().click();
  await see(/For further information about the error/);
  await press('Here');
  await article(way).getByText('When linking your bank goes wrong').first().waitFor();
  await press('Close');
  await linkBank(way, 'Old Mill Savings');
  await see('Linked new bank fail');
  await see('You have not linked any bank card.');
  assert.deepEqual(banksOf(backend.world, felix), []);
});

journey('a bank for wires is added, changed and taken away', async (way) => {
  const { page, backend, signIn, press, fill, see } = way;
  const felix = backend.world.customerByEmail('first@example.com')!;
  const numbers = () => wireBanksOf(backend.world, felix).map(({ BankAccountNumber }) => BankAccountNumber);
  await signIn(felix.Email);
  await openBanks(way);
  await press(/International Bank/);
  await press('+ Add new bank');
  await page.getByRole('combobox').last().click();
  await page.getByRole('radio', { name: 'Mexico' }).click();
  await fill('Account number', '002180055512');
  await fill('Beneficiary name', 'Felix Moreno');
  await fill('Swift code', 'BDPTMXMM');
  await fill('Bank name', 'Banco del Puerto');
  await page.getByTestId('btnSaveBank').dblclick();
  await see('Successfully');
  await see('**** **** **** 5512');

  await press(/^Settings: Banco del Puerto/);
  await press('Edit');
  await fill('Account number', '002180057777');
  await press('Confirm');
  await see('**** **** **** 7777');
  assert.deepEqual(numbers(), ['002180057777']);

  await press(/^Settings: Banco del Puerto/);
  await press('Remove');
  await press('Confirm');
  await page.getByText('**** **** **** 7777').waitFor({ state: 'detached' });
  assert.deepEqual(numbers(), []);
});
