/** Takes the picture of the README from the application as it was built last: `npx tsx scripts/renderScreens.ts`. */
import { mkdirSync } from 'node:fs';
import path from 'node:path';
import { chromium, type Page } from 'playwright-core';
import { startBackend } from '../backend/server.ts';
import { haveChromium } from './chromium.ts';

const size = { width: 390, height: 844 };

async function shoot(page: Page): Promise<string> {
  // Figures count up and pictures arrive.
  await page.waitForTimeout(3000);
  return (await page.screenshot()).toString('base64');
}

async function main() {
  const backend = await startBackend({ folder: path.resolve('dist-web') });
  const browser = await chromium.launch({ executablePath: haveChromium() });
  const page = await browser.newPage({ viewport: size, deviceScaleFactor: 2 });
  await page.goto(backend.url);
  const [customer] = backend.world.customers;
  await page.getByTestId('loginEmail').fill(customer?.Email ?? '');
  const shots = [await shoot(page)];
  await page.getByTestId('loginPassword').fill(customer?.password ?? '');
  await page.getByTestId('loginButton').click();
  await page.getByRole('button', { name: 'Later' }).click();
  for (const tab of ['Home', 'Account']) {
    await page.getByRole('tab', { name: tab }).click();
    shots.push(await shoot(page));
  }

  const sheet = await browser.newPage({ viewport: { width: 1000, height: 680 } });
  const phones = shots.map((shot) => `<img src="data:image/png;base64,${shot}">`).join('');
  await sheet.setContent(`<style>
    body { margin: 0; height: 100vh; display: flex; justify-content: space-evenly; align-items: center; background: #e9eef8 }
    img { width: 290px; border-radius: 28px; box-shadow: 0 12px 32px #1a3a8a40 }
  </style>${phones}`);
  mkdirSync('docs', { recursive: true });
  await sheet.screenshot({ path: 'docs/screens.png' });
  await browser.close();
  await backend.close();
}

void main();
