/** Draws what the phone shows of the application outside of it, from the mark: `npx tsx scripts/renderIcons.ts`. */
import { chromium } from 'playwright-core';
import { mark } from '../src/assets/images/art/logo.ts';
import { haveChromium } from './chromium.ts';

/** The mark in the middle of a square, as high as `share` of it. */
const drawing = (share: number, [bar, left, right]: string[], ground = 'none') => {
  const scale = (share * 100) / 105;
  const place = `translate(${50 - 50 * scale} ${50 - 52 * scale}) scale(${scale})`;
  const blend = (id: string, from: string, to: string) =>
    `<linearGradient id="${id}" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="100%" height="100%" viewBox="0 0 100 100">
    <defs>${blend('blue', '#5CAAFF', '#1A50D6')}${blend('royal', '#4A80FF', '#1F33C6')}${blend('ground', '#2E8CFF', '#1637B5')}</defs>
    <rect width="100" height="100" fill="${ground}"/>
    <g transform="${place}"><path d="${mark.bar}" fill="${bar}"/><path d="${mark.left}" fill="${left}"/>
    <path d="${mark.right}" fill="${right}"/></g></svg>`;
};

const white = ['#fff', '#fff', '#fff'];
const icons = {
  icon: { side: 1024, art: drawing(0.56, white, 'url(#ground)') },
  // Android cuts a circle or a square out of the middle two thirds.
  foreground: { side: 1024, art: drawing(0.4, white) },
  launch: { side: 600, art: drawing(1, ['url(#blue)', 'url(#blue)', 'url(#royal)']) },
  notification: { side: 96, art: drawing(0.9, white) },
};

async function main() {
  const browser = await chromium.launch({ executablePath: haveChromium() });
  for (const [name, { side, art }] of Object.entries(icons)) {
    const page = await browser.newPage({ viewport: { width: side, height: side } });
    await page.setContent(`<body style="margin:0;background:transparent">${art}</body>`);
    await page.screenshot({ path: `config/icons/${name}.png`, omitBackground: true });
  }
  await browser.close();
}

void main();
