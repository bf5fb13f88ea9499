import assert from 'node:assert/strict';
import { registrationsOf } from '../backend/areas/accreditation.ts';
import { endReview } from '../backend/areas/reviews.ts';
import { pdf } from '../backend/pdf.ts';
import { type Journey, journey } from './harness.ts';

/** Hands in a paper at the upload with this name. */
async function hand({ page, press, see }: Journey, upload: Parameters<Journey['press']>[0], name: string) {
  await press(upload);
  const chooser = page.waitForEvent('filechooser');
  await press('Choose File');
  const buffer = pdf(name, [['Ada Moreno', '$240,000']], [0, 200]);
  await (await chooser).setFiles({ name, mimeType: 'application/pdf', buffer });
  await see(name);
}

/** Only a message of the platform leads to the accreditation. */
async function open({ page, signIn }: Journey) {
  const route = JSON.stringify({ name: 'ACCREDITATION' });
  await page.evaluate((text) => localStorage.setItem('NOTIFY_URL', text), route);
  await signIn();
}

journey('an investor proves their income, then their assets, and is accredited', async (way) => {
  const { page, backend, see, press, fill } = way;
  const { world } = backend;
  const ada = world.customers[0];
  assert(ada);
  await open(way);

  await press('Select: Income');
  await press(/^Upload document/);
  const year = new Date().getFullYear();
  for (const of of [year - 1, year]) await hand(way, `${of} Income Documentation`, `W2-${of}.PDF`);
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

journey('a verifier confirms an income, a document the assets of somebody without a tax number', async (way) => {
  const { page, backend, see, press, fill } = way;
  const { world } = backend;
  const ada = world.customers[0];
  assert(ada);
  await open(way);

  await press('Select: Income');
  await press(/^Send verification request/);
  await page.getByRole('combobox', { name: /^Verifier role/ }).click();
  await page.getByRole('radio', { name: /^Accountant/ }).click();
  await fill('Verifier email', 'cpa@example.com');
  await press('Submit');
  await see('cpa@example.com');
  endReview(world, `accreditation-${ada.ID}`, 'The verifier doesn’t know this customer.');

  await press('Resubmitting');
  await press('Select: Assets');
  await press(/^Upload document/);
  // Both papers say that they are missing: nothing can be submitted before.
  const missing = page.getByRole('button', { name: 'Upload Required' });
  await missing.nth(1).waitFor();
  await hand(way, 'Upload Required', 'Credit.pdf');
  await hand(way, 'Upload Required', 'Statement.pdf');
  assert.equal(await missing.count(), 0);
  await fill('Total Debt', '1200,50');
  await press('Submit');
  await see('Photo evidence');
  await see('$1,200.5');
  assert.deepEqual(
    registrationsOf(world, ada).map(({ status }) => status),
    ['rejected', 'pending'],
  );
  endReview(world, `accreditation-${ada.ID}`);
  assert.equal(ada.profile.ProSavingUser, true);
});
