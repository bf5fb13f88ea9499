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

function main() {
  if (!files.length) throw new Error(`No journey is called ${names.join(' or ')}.`);
  process.env.CHROMIUM = haveChromium();
  let passed = 0;
  let failed = 0;
  // They mostly wait.
  const events = run({ files, concurrency: Math.max(1, availableParallelism() - 1) });
  events.on('test:pass', ({ name, details }) => {
    // A file without journeys counts as a test of its own.
    if (files.includes(path.resolve(name))) return;
    passed += 1;
    console.log(`✔ ${name} (${seconds(details.duration_ms)})`);
  });
  events.on('test:fail', ({ name, details }) => {
    failed += 1;
    console.log(`✖ ${name}\n${reason(details.error)}`);
  });
  // What a journey prints, and why a file can't be run.
  events.on('test:stdout', ({ message }) => process.stdout.write(message));
  events.on('test:stderr', ({ message }) => process.stderr.write(message));
  events.on('end', () => {
    console.log(`${passed} passed, ${failed} failed`);
    process.exitCode = failed || !passed ? 1 : 0;
  });
  events.resume();
}

try {
  main();
} catch (error) {
  console.error((error as Error).message);
  process.exitCode = 1;
}
