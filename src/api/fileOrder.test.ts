/*
 * Uploads a picture in both ways that `uploadFile` knows, as base64 text and as a form, and
 * expects an address that serves the same content, or a rejection.
 */
import { backendForTests } from '../../backend/forTests';
import { uploadFile } from '.';
import { signIn } from './forTests';

const backend = backendForTests();
beforeAll(() => signIn());

const picture = { name: 'Statement.png', type: 'image/png', uri: 'blob:1', size: 3 };

test.each([
  ['whose content is at hand', { ...picture, base64: Buffer.from('png').toString('base64') }],
  ['that the browser holds', { ...picture, file: new Blob(['png']) }],
])('a picture %s is found at the address that is told', async (_case, file) => {
  const address = await uploadFile(file);
  expect(address).toMatch(/\/Statement\.png$/);
  expect(await (await fetch(address)).text()).toBe('png');
});

test.each([
  ['as text', { ...picture, base64: 'cG5n' }, null],
  ['as a form', { ...picture, file: new Blob(['png']) }, { Result: {} }],
])('an upload %s without an address in its answer has failed', async (_case, file, body) => {
  // Status 200 lets the request itself succeed, so the rejection comes from `uploadFile`: `{
  // Result: {} }` is unwrapped to `{}`, which has no `Url`.
  backend.world.faults.add({ path: 'upload-files', kind: 'refuse', status: 200, body });
  await expect(uploadFile(file)).rejects.toBeTruthy();
});
