import { execFileSync } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import path from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];
const macApplications = ['Google Chrome', 'Chromium'].map((name) => `/Applications/${name}.app/Contents/MacOS/${name}`);

function isProgram(file: string): boolean {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

const onPath = (name: string): string | undefined =>
  (process.env.PATH ?? '')
    .split(path.delimiter)
    .map((folder) => path.join(folder, name))
    .find(isProgram);

/** The browser that journeys run in: the setting CHROMIUM, or the first one found on this machine. */
export function findChromium(): string | undefined {
  const { CHROMIUM: named } = process.env;
  if (named) {
    const found = isProgram(named) ? named : onPath(named);
    if (!found) throw new Error(`CHROMIUM names ${named}, which is no program.`);
    return found;
  }
  return names.map(onPath).find(Boolean) ?? macApplications.find(isProgram);
}

/** Finds the browser, and installs Debian's where that is allowed: as root, on a machine that has apt-get. */
export function haveChromium(): string {
  const found = findChromium();
  if (found) return found;
  if (process.getuid?.() === 0 && onPath('apt-get')) {
    console.log('No Chromium found: installing the package chromium.');
    const apt = (...args: string[]) =>
      execFileSync('apt-get', args, {
        stdio: ['ignore', 'ignore', 'inherit'],
        env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
      });
    apt('update', '-q');
    apt('install', '-qy', '--no-install-recommends', 'chromium');
    const installed = findChromium();
    if (installed) return installed;
  }
  throw new Error('The journeys need Chromium or Chrome: install one, or name it in CHROMIUM=/path/to/chrome.');
}
