/** Writes the sounds of the prize wheel: npx tsx scripts/renderSounds.ts. Needs `lame`, which packs them. */
import { execFileSync } from 'node:child_process';
import { fileURLToPath } from 'node:url';

const rate = 22_050;
const folder = fileURLToPath(new URL('../src/assets/sounds/', import.meta.url));

/** The same noise each time. */
let seed = 7;
function noise(): number {
  seed = (seed * 16_807) % 2_147_483_647;
  return (seed / 2_147_483_647) * 2 - 1;
}

type Sound = Float64Array;
const silence = (seconds: number): Sound => new Float64Array(Math.round(seconds * rate));

/** Something struck at a moment: it rings and fades. */
function strike(sound: Sound, at: number, length: number, wave: (time: number) => number) {
  const start = Math.round(at * rate);
  for (let index = 0; index < length * rate && start + index < sound.length; index += 1) {
    sound[start + index] = (sound[start + index] ?? 0) + wave(index / rate);
  }
}

/** How far the wheel has come, from 0 to 1: slow, fast, and slow again. */
function way(time: number): number {
  if (time > 0.5) return 1 - way(1 - time);
  // A Bezier curve through (0.42, 0) and (1, 1), at twice the time.
  let [low, high] = [0, 1];
  for (let step = 0; step < 30; step += 1) {
    const middle = (low + high) / 2;
    const x = 3 * 0.42 * middle * (1 - middle) ** 2 + 3 * middle ** 2 * (1 - middle) + middle ** 3;
    if (x < 2 * time) low = middle;
    else high = middle;
  }
  return (3 * low ** 2 * (1 - low) + low ** 3) / 2;
}

/** A tongue that ticks at each peg, as long as the wheel turns. */
function wheels(): Sound {
  const sound = silence(10);
  const pegs = 88;
  let passed = 0;
  for (let time = 0; time < 1; time += 0.0005) {
    if (way(time) * pegs < passed + 0.5) continue;
    passed += 1;
    const tone = 1500 + 90 * (passed % 3);
    strike(sound, time * 10, 0.04, (at) => {
      const body = Math.sin(2 * Math.PI * tone * at) * Math.exp(-at * 130);
      return 0.5 * body + 0.25 * noise() * Math.exp(-at * 420);
    });
  }
  return sound;
}

/** A small crowd: each pair of hands claps in its own time. */
function clap(): Sound {
  const sound = silence(3);
  for (let person = 0; person < 14; person += 1) {
    const pause = 0.2 + 0.02 * (person % 5);
    for (let at = 0.03 * person; at < 2.6; at += pause + 0.02 * noise()) {
      const loudness = 0.16 * Math.min(1, (2.8 - at) / 1.6);
      const pitch = 900 + 60 * person;
      strike(sound, Math.max(at, 0), 0.05, (time) => {
        const hollow = 0.6 + 0.4 * Math.sin(2 * Math.PI * pitch * time);
        return loudness * noise() * hollow * Math.exp(-time * 95);
      });
    }
  }
  return sound;
}

for (const [name, sound] of Object.entries({ wheels: wheels(), clap: clap() })) {
  const loudest = sound.reduce((most, value) => Math.max(most, Math.abs(value)), 0);
  const samples = Int16Array.from(sound, (value) => Math.round((value / loudest) * 30_000));
  const raw = ['-r', '-s', String(rate / 1000), '--bitwidth', '16', '--signed', '--little-endian', '-m', 'm'];
  execFileSync('lame', ['--quiet', ...raw, '-b', '40', '-', `${folder}${name}.mp3`], {
    input: Buffer.from(samples.buffer),
  });
}
