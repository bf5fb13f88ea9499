/**
 * Writes the bitmaps of the picture registry from their sources, all or the ones named:
 * npx tsx --tsconfig src/assets/images/source/tsconfig.json scripts/renderPictures.mjs [key...]
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { chromium } from 'playwright-core';
import { createElement } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';
import { pictures } from '../src/assets/images/source/index.tsx';
import { png } from '../src/assets/images/source/png.ts';
import { haveChromium } from './chromium.ts';

const folder = new URL('../src/assets/images/', import.meta.url);
const wanted = process.argv.slice(2);
const missing = wanted.filter((key) => !(key in pictures));
if (missing.length > 0) throw new Error(`No such picture: ${missing.join(', ')}`);

const browser = await chromium.launch({ executablePath: haveChromium() });
const context = await browser.newContext();
try {
  for (const [key, { file, size, scale = 2, colors, art }] of Object.entries(pictures)) {
    if (wanted.length > 0 && !wanted.includes(key)) continue;
    const [width, height] = size.map((side) => Math.round(side * scale));
    const markup = renderToStaticMarkup(createElement(art, { width, height }));
    const page = await context.newPage();
    await page.setViewportSize({ width, height });
    await page.setContent(`<body style="margin:0;background:transparent">${markup}</body>`);
    const shot = await page.screenshot({ omitBackground: true });
    const isWebp = file.endsWith('.webp');
    const pixels = await page.evaluate(
      async ({ source, isWebp }) => {
        const picture = await createImageBitmap(await (await fetch(source)).blob(), { premultiplyAlpha: 'none' });
        const canvas = new OffscreenCanvas(picture.width, picture.height);
        const drawing = canvas.getContext('2d');
        drawing.drawImage(picture, 0, 0);
        const packed = isWebp && (await canvas.convertToBlob({ type: 'image/webp', quality: 0.9 }));
        const data = packed
          ? new Uint8Array(await packed.arrayBuffer())
          : drawing.getImageData(0, 0, picture.width, picture.height).data;
        let text = '';
        for (let at = 0; at < data.length; at += 32768) text += String.fromCharCode(...data.subarray(at, at + 32768));
        return btoa(text);
      },
      { source: `data:image/png;base64,${shot.toString('base64')}`, isWebp },
    );
    await page.close();
    const data = Buffer.from(pixels, 'base64');
    // Shades take a tenth of the room as WebP, lines less as PNG.
    const image = isWebp ? data : png(new Uint8Array(data), width, height, colors);
    const target = new URL(file, folder);
    mkdirSync(new URL('.', target), { recursive: true });
    writeFileSync(target, image);
    console.log(`${key.padEnd(28)} ${width} x ${height}`.padEnd(44), `${(image.length / 1024).toFixed(0)} KB`);
  }
} finally {
  await browser.close();
}
