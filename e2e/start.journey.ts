import assert from 'node:assert/strict';
import { journey } from './harness.ts';

journey('the application opens and shows its first screen', async ({ page }) => {
  assert.equal(await page.title(), 'DreltApp');
  await page.waitForFunction(() => document.querySelector('#root')?.textContent);
});
