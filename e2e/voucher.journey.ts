import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { prepareZXingModule, readBarcodes } from 'zxing-wasm/reader';
import { journey } from './harness.ts';
import { layerGone, signInWithCodes } from './steps.ts';

const { buffer } = readFileSync('node_modules/zxing-wasm/dist/reader/zxing_reader.wasm');
prepareZXingModule({ overrides: { wasmBinary: buffer as ArrayBuffer } });

journey('a gift card is bought, scanned at the till, and found again', async (way) => {
  const { page, backend, press, see } = way;
  const { world } = backend;
  const ada = world.customerByEmail('ada@example.com')!;
  const enterCode = await signInWithCodes(way, ada.Email);
  const before = world.ledger.balance(ada.ID);

  await page
    .getByRole('button', { name: /Gift Cards/ })
    .first()
    .click();
  await press(/^Choose retailer/);
  await page.getByPlaceholder('Search').fill('old quay');
  await page.getByRole('radio', { name: 'Old Quay Seafood' }).click();
  await press(/^Gift card amount/);
  await page.getByRole('radio', { name: /^50 USD/ }).click();
  await layerGone(way);
  await page.getByTestId('btnBuyVoucher').dblclick();
  await enterCode();
  await see('You saved $1.25');

  const pin = await page.getByText(/^\d{16}$/).textContent();
  const [read] = await readBarcodes(new Uint8Array(await page.screenshot()), { formats: ['Code128'] });
  assert.equal(read?.text, pin);
  assert.equal(before.minus(world.ledger.balance(ada.ID)).toFixed(2), '48.75');

  await press('Back');
  await press('History');
  await press(/Old Quay Seafood/);
  await see(pin ?? '');
});
