import assert from 'node:assert/strict';
import { registrationsOf } from '../backend/areas/accreditation.ts';
import { endReview } from '../backend/areas/reviews.ts';
import { pdf } from '../backend/pdf.ts';
import { journey } from './harness.ts';

journey('an investor proves their income, then their assets, and is accredited', async (way) => {
  const { page, backend, signIn, see, press, fill } = way;
  const { world } = backend;
  const ada = world.customers[0];
  assert(ada);
  // Only a message of the platform leads there.
  const route = JSON.stringify({ name: 'ACCREDITATION' });
  await page.evaluate((text) => localStorage.setItem('NOTIFY_URL', text), route);
  await signIn();

  await press('Select: Income');
  await press(/^Upload document/);
  const year = new Date().getFullYear();
  for (const of of [year - 1, year]) {
    await press(`${of} Income Documentation`);
    const chooser = page.waitForEvent('filechooser');
    await press('Choose File');
    const buffer = pdf(`Wages of ${of}`, [['Ada Moreno', '$240,000']], [0, 200]);
    await (await chooser).setFiles({ name: `W2-${of}.PDF`, mimeType: 'application/pdf', buffer });
    await see(`W2-${of}.PDF`);
  }
  await press('Submit');
  await see('Pending');
  await press(`Photo Income ${year}`);
  await see('Page 1/1');
  await press('Back');

  endReview(world, `accreditation-${ada.ID}`, 'The document can’t be read.');
  await press('Resubmitting');
  await press('Select: Assets');
  await press(/^Send verification request/);
  await page.getByRole('radio', { name: '$1,000,000' }).click();
  await page.getByRole('combobox', { name: /^Verifier role/ }).click();
  await page.getByRole('radio', { name: 'Lawyer' }).click();
  await fill('Verifier email', 'law@example.com');
  // Whoever proved their income was not asked for it.
  await page.getByRole('radio', { name: 'Yes' }).click();
  await page.getByRole('textbox', { name: /^Social Security Number/ }).fill('123456789');
  await page.getByRole('checkbox').click();
  await press('Submit');
  await see('123-45-6789');
  await see('$1,000,000');
  assert.deepEqual(
    registrationsOf(world, ada).map(({ status }) => status),
    ['rejected', 'pending'],
  );
  endReview(world, `accreditation-${ada.ID}`);
  assert.equal(ada.profile.ProSavingUser, true);
});
