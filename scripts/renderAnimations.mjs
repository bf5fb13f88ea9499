/**
 * Writes the animated drawings: npx tsx scripts/renderAnimations.mjs [key...]
 * "logo" stands for the picture in the page loaders.
 */
import { writeFileSync } from 'node:fs';
import { crc32, deflateSync } from 'node:zlib';
import { chromium } from 'playwright-core';
import { scenes } from '../src/assets/animations/source/index.ts';
import { mark } from '../src/assets/images/art/logo.ts';
import { haveChromium } from './chromium.ts';

const folder = new URL('../src/assets/animations/', import.meta.url);
const wanted = process.argv.slice(2);

function write(name, content, indent) {
  const text = `${JSON.stringify(content, null, indent)}\n`;
  writeFileSync(new URL(`items/${name}.json`, folder), text);
  console.log(`${name.padEnd(16)} ${(text.length / 1024).toFixed(1)} KB`);
}

/** A PNG of 8-bit RGBA pixels. */
function png(width, height, pixels) {
  const chunk = (type, data) => {
    const body = Buffer.concat([Buffer.from(type), data]);
    const [length, check] = [Buffer.alloc(4), Buffer.alloc(4)];
    length.writeUInt32BE(data.length);
    check.writeUInt32BE(crc32(body) >>> 0);
    return Buffer.concat([length, body, check]);
  };
  const header = Buffer.from([0, 0, 0, 0, 0, 0, 0, 0, 8, 6, 0, 0, 0]);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  // Every row as its difference from the one above: flat drawings have few changes.
  const row = width * 4;
  const rows = Buffer.alloc((row + 1) * height);
  for (let y = 0; y < height; y++) {
    rows[y * (row + 1)] = 2;
    for (let x = 0; x < row; x++) {
      rows[y * (row + 1) + 1 + x] = pixels[y * row + x] - (y ? pixels[(y - 1) * row + x] : 0);
    }
  }
  return Buffer.concat([
    Buffer.from([137, 80, 78, 71, 13, 10, 26, 10]),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(rows, { level: 9, memLevel: 9 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

/** The logo in its disc. Hard edges: players draw it much smaller, which softens them, and the file stays small. */
const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100" shape-rendering="crispEdges">
  <circle cx="50" cy="50" r="50" fill="#2164DD"/>
  <path transform="translate(24 23.5) scale(.52)" fill="#FFFFFF" d="${mark.bar}${mark.left}${mark.right}"/>
</svg>`;

async function logo(width, height) {
  const browser = await chromium.launch({ executablePath: haveChromium() });
  try {
    const page = await browser.newPage();
    const pixels = await page.evaluate(
      async ([svg, w, h]) => {
        const picture = new Image(w, h);
        picture.src = `data:image/svg+xml;base64,${btoa(svg)}`;
        await picture.decode();
        const canvas = Object.assign(document.createElement('canvas'), { width: w, height: h });
        const context = canvas.getContext('2d');
        context.drawImage(picture, 0, 0, w, h);
        return [...context.getImageData(0, 0, w, h).data];
      },
      [drawing, width, height],
    );
    return `data:image/png;base64,${png(width, height, pixels).toString('base64')}`;
  } finally {
    await browser.close();
  }
}

for (const [key, scene] of Object.entries(scenes)) if (!wanted.length || wanted.includes(key)) write(key, scene);
if (!wanted.length || wanted.includes('logo')) write('../logo', { image: await logo(1043, 1042) }, 2);
