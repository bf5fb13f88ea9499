/** Runs the journeys named, or all: `npm run journeys -- start`. */
import { readdirSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import path from 'node:path';
import { run } from 'node:test';
import { haveChromium } from './chromium.ts';

const names = process.argv.slice(2);
const files = readdirSync('e2e')
  .filter((file) => file.endsWith('.journey.ts') && (!names.length || names.some((name) => file.includes(name))))
  .map((file) => path.resolve('e2e', file));

const seconds = (milliseconds: number) => `${(milliseconds / 1000).toFixed(1)} s`;
/** The runner wraps what a journey threw. */
const reason = (error: Error) => (error.cause instanceof Error ? error.cause : error).message.replace(/^/gm, '  ');

/** Those that passed, by name. */
const passed = new Set<string>();

/** Walks the journeys of some files. Gives the files in which one failed. */
function walk(paths: string[], concurrency: number): Promise<Set<string>> {
  const failed = new Set<string>();
  const events = run({ files: paths, concurrency });
  events.on('test:pass', ({ name, details }) => {
    // A file without journeys counts as a test of its own.
    if (files.includes(path.resolve(name))) return;
    passed.add(name);
    console.log(`✔ ${name} (${seconds(details.duration_ms)})`);
  });
  events.on('test:fail', ({ name, details }) => {
    const why = reason(details.error);
    // The runner knows only where all journeys begin.
    failed.add(/\S+\.journey\.ts(?=:\d)/.exec(why)?.[0] ?? name);
    console.log(`✖ ${name}\n${why}`);
  });
  // What a journey prints, and why a file can't be run.
  events.on('test:stdout', ({ message }) => process.stdout.write(message));
  events.on('test:stderr', ({ message }) => process.stderr.write(message));
  return new Promise((resolve) => {
    events.on('end', () => resolve(failed));
    events.resume();
  });
}

async function main() {
  if (!files.length) throw new Error(`No journey is called ${names.join(' or ')}.`);
  process.env.CHROMIUM = haveChromium();
  let failed = await walk(files, Math.max(1, Math.floor(availableParallelism() / 2)));
  if (failed.size > 0 && failed.size <= 2 && [...failed].every((file) => files.includes(file))) {
    // Side by side they can be in each other's way, which no customer is: what fails alone as well is a fault.
    console.log('Once more, alone:');
    failed = await walk([...failed], 1);
  }
  console.log(`${passed.size} passed, ${failed.size} failed`);
  process.exitCode = failed.size || !passed.size ? 1 : 0;
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
