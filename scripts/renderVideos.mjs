/** Writes the videos of the development backend's NFT rewards: npx tsx scripts/renderVideos.mjs. Needs `ffmpeg`. */
import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { fileURLToPath } from 'node:url';
import { chromium } from 'playwright-core';
import { haveChromium } from './chromium.ts';

/**
 * The trailing slash stays in the path, and the output name relies on it, since
 * `${folder}${name}.mp4` joins the two without a separator.
 */
const folder = fileURLToPath(new URL('../backend/areas/nftReward/videos/', import.meta.url));
/**
 * Width and height in pixels of the canvas, of each picture and of the video. Keep it even:
 * yuv420p stores colour at half the size both ways, and libx264 refuses odd sizes in that format.
 */
const size = 360;
const rate = 20;
const seconds = 5;
/** The hue of each. */
const videos = { intro: 255, blue: 215, rose: 335, gold: 40 };

/** A jewel that turns once before a star sign, at a moment from 0 to 1: the end meets the beginning. */
const draw = `(hue, time, size) => {
  const canvas = document.querySelector('canvas');
  const context = canvas.getContext('2d');
  const turn = 2 * Math.PI;
  const ground = context.createRadialGradient(size * 0.5, size * 0.42, 10, size * 0.5, size * 0.5, size * 0.8);
  ground.addColorStop(0, 'hsl(' + hue + ' 75% 42%)');
  ground.addColorStop(0.5, 'hsl(' + (hue + 15) + ' 70% 22%)');
  ground.addColorStop(1, 'hsl(' + (hue + 30) + ' 70% 9%)');
  context.fillStyle = ground;
  context.fillRect(0, 0, size, size);
  for (let star = 0; star < 46; star += 1) {
    const light = 0.35 + 0.35 * Math.sin(turn * (time * (1 + (star % 3)) + star * 0.37));
    context.fillStyle = 'rgba(255,255,255,' + light + ')';
    context.beginPath();
    context.arc((star * 137.5) % size, (star * 211.3) % size, 0.8 + (star % 4) * 0.35, 0, turn);
    context.fill();
  }
  const sign = [[0.1, 0.62], [0.24, 0.3], [0.42, 0.16], [0.66, 0.2], [0.86, 0.12], [0.9, 0.5], [0.76, 0.82]];
  context.strokeStyle = 'rgba(255,255,255,0.4)';
  context.lineWidth = 1.2;
  context.beginPath();
  sign.forEach(([x, y], at) => context[at ? 'lineTo' : 'moveTo'](x * size, y * size));
  context.stroke();
  sign.forEach(([x, y], at) => {
    context.fillStyle = '#fff';
    context.beginPath();
    context.arc(x * size, y * size, 3 + 1.5 * Math.sin(turn * (time + at / 7)), 0, turn);
    context.fill();
  });
  const sides = 8;
  const heights = [-62, -30, 78];
  const radii = [44, 74, 0];
  const lift = 6 * Math.sin(turn * time);
  const corner = (ring, at) => {
    const angle = turn * (at / sides + time);
    return [
      size / 2 + Math.cos(angle) * radii[ring],
      size / 2 + lift + heights[ring] + Math.sin(angle) * radii[ring] * 0.3,
      Math.sin(angle),
      Math.cos(angle),
    ];
  };
  const face = (points, light, alpha) => {
    context.fillStyle = 'hsla(' + hue + ' 95% ' + light + '% / ' + alpha + ')';
    context.strokeStyle = 'rgba(255,255,255,0.55)';
    context.lineWidth = 0.8;
    context.beginPath();
    points.forEach(([x, y], at) => context[at ? 'lineTo' : 'moveTo'](x, y));
    context.closePath();
    context.fill();
    context.stroke();
  };
  const order = Array.from({ length: sides }, (_, at) => at).sort((a, b) => corner(1, a + 0.5)[2] - corner(1, b + 0.5)[2]);
  for (const at of order) {
    const light = 62 + 22 * corner(1, at + 0.5)[3];
    face([corner(1, at), corner(1, at + 1), corner(2, at)], light - 8, 0.82);
    face([corner(0, at), corner(0, at + 1), corner(1, at + 1), corner(1, at)], light + 4, 0.86);
  }
  face(Array.from({ length: sides }, (_, at) => corner(0, at)), 92, 0.8);
  return canvas.toDataURL('image/png').split(',')[1];
}`;

/**
 * All videos share this folder. Each one writes the same 100 names (20 a second for 5 seconds), so
 * it replaces every picture of the one before and ffmpeg finds no leftovers.
 */
const frames = mkdtempSync(path.join(tmpdir(), 'frames-'));
const browser = await chromium.launch({ executablePath: haveChromium() });
try {
  const page = await browser.newPage();
  // One page serves all frames: `draw` first fills the whole canvas with an opaque ground, so
  // nothing of the previous picture shows through.
  await page.setContent(`<canvas width="${size}" height="${size}"></canvas>`);
  for (const [name, hue] of Object.entries(videos)) {
    for (let frame = 0; frame < rate * seconds; frame += 1) {
      // `draw` is source text, so it is put in parentheses and called inside the page with its
      // values written in: frame 25 of `intro` runs as (…)(255, 0.25, 360). The last frame is at
      // 0.99 and not at 1, which would repeat frame 0 and make the loop halt for a moment.
      const picture = await page.evaluate(`(${draw})(${hue}, ${frame / (rate * seconds)}, ${size})`);
      writeFileSync(path.join(frames, `${String(frame).padStart(3, '0')}.png`), String(picture), 'base64');
    }
    // The rate stands before `-i` because it says how fast the pictures are read. Behind it,
    // ffmpeg would read them at its default of 25 a second, and the turn would take 4 seconds.
    const from = ['-framerate', String(rate), '-i', path.join(frames, '%03d.png')];
    // Without yuv420p the RGB pictures would be encoded in a colour format that many players can't
    // show. `+faststart` puts the index at the front, so that playing can begin before the file
    // has loaded.
    const how = [
      '-c:v',
      'libx264',
      '-preset',
      'veryslow',
      '-crf',
      '31',
      '-pix_fmt',
      'yuv420p',
      '-movflags',
      '+faststart',
    ];
    // This waits for ffmpeg and throws if it fails, which skips the remaining videos but still
    // runs the cleanup below.
    execFileSync('ffmpeg', ['-loglevel', 'error', '-y', ...from, ...how, `${folder}${name}.mp4`]);
  }
} finally {
  await browser.close();
  rmSync(frames, { recursive: true });
}
