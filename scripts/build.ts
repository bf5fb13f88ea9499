/** Bundles the application for the platforms named, unless nothing changed since: `tsx scripts/build.ts web android`. */
import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { textOf } from '../config/keepText.js';

const platforms = ['web', 'android', 'ios'];
/** Whatever ends up in a bundle; settings come from the environment as well. */
const sources = ['src', 'config', 'assets', 'public', 'index.ts', 'app.json', 'package-lock.json'];
const settings = /^(\.env.*|(app|babel|metro)\.config\.js)$/;

function filesUnder(name: string): string[] {
  if (!existsSync(name)) return [];
  if (!statSync(name).isDirectory()) return [name];
  return readdirSync(name).flatMap((inner) => filesUnder(path.join(name, inner)));
}

function fingerprint(): string {
  const hash = createHash('sha1');
  const files = [...sources, ...readdirSync('.').filter((name) => settings.test(name))].flatMap(filesUnder);
  for (const file of files.filter((name) => !/\.test\.[jt]sx?$/.test(name)).sort()) {
    hash.update(`\0${file}\0`).update(readFileSync(file));
  }
  const given = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  return hash.update(JSON.stringify(given.sort())).digest('hex');
}

async function build(platform: string, made: string) {
  const folder = `dist-${platform}`;
  const stamp = path.join(folder, 'built-from');
  // What is in the folder may go to customers: the text of a phone's bytecode stays here.
  const isWhole = platform === 'web' || existsSync(textOf(platform));
  if (isWhole && existsSync(stamp) && readFileSync(stamp, 'utf8') === made) {
    console.log(`${platform}: nothing changed since the last build.`);
    return;
  }
  console.log(`${platform}: building.`);
  rmSync(stamp, { force: true });
  const expo = path.resolve('node_modules/expo/bin/cli');
  const exporting = spawn(process.execPath, [expo, 'export', '-p', platform, '--output-dir', folder], {
    stdio: ['ignore', 'pipe', 'pipe'],
    env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', NODE_ENV: 'production' },
  });
  let said = '';
  for (const stream of [exporting.stdout, exporting.stderr]) stream.on('data', (text) => (said += text));
  const code = await new Promise((resolve) => exporting.on('close', resolve));
  if (code !== 0) throw new Error(`The ${platform} build failed.\n${said}`);
  // Phones run bytecode; a bundle that is left as text was not compiled.
  const bytecode = filesUnder(folder).filter((file) => file.endsWith('.hbc'));
  if (platform !== 'web' && !bytecode.length) throw new Error(`The ${platform} bundle holds no bytecode.\n${said}`);
  // Whatever Metro understands is gone by now.
  if (bytecode.some((file) => readFileSync(file).includes('_$$_IMPORT_DEFAULT')))
    throw new Error(
      `Metro no longer knows how config/leanModules.js writes imports: the ${platform} bundle can't start.`,
    );
  if (platform === 'web') renameSync('.build/parts.json', path.join(folder, 'parts.json'));
  writeFileSync(stamp, made);
}

/** A setting that is missing or malformed is told here, by name, and not by a blank page. */
async function checkSettings() {
  // In the order in which Expo reads them: the first word counts.
  const files = ['.env.production.local', '.env.local', '.env.production', '.env'].filter(existsSync);
  for (const file of files) process.loadEnvFile(file);
  await import('../src/settings/index.ts');
}

async function main() {
  const asked = process.argv.slice(2);
  const unknown = asked.filter((name) => !platforms.includes(name));
  if (unknown.length || !asked.length) throw new Error(`Name one or more of ${platforms.join(', ')}.`);
  await checkSettings();
  const made = fingerprint();
  await Promise.all(asked.map((platform) => build(platform, made)));
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
