import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';

const versions = (file) =>
  Object.entries(JSON.parse(readFileSync(file, 'utf8')).packages).filter(([name]) => name.startsWith('node_modules/'));

/** Packages that package-lock.json names and this machine lacks; those of other systems are optional there. */
function isComplete() {
  const installed = 'node_modules/.package-lock.json';
  if (!existsSync(installed)) return false;
  const here = Object.fromEntries(versions(installed));
  return versions('package-lock.json').every(
    ([name, { version, optional, devOptional }]) => optional || devOptional || here[name]?.version === version,
  );
}

/** The first step of `npm start` and `npm test`: needs nothing but Node and npm. */
export function installPackages() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    console.error(`This needs Node 20.19 or newer; here runs ${process.versions.node}.`);
    process.exit(1);
  }
  if (isComplete()) return;
  const isNew = !existsSync('node_modules');
  console.log(
    isNew ? 'Installing the packages. This takes a minute.' : 'The list of packages has changed: installing.',
  );
  const command = isNew ? ['ci'] : ['install', '--no-save'];
  const { status } = spawnSync('npm', [...command, '--no-audit', '--no-fund', '--loglevel=error'], {
    stdio: ['ignore', 'inherit', 'inherit'],
    shell: process.platform === 'win32',
  });
  if (status !== 0) {
    console.error('The packages could not be installed: what npm says is above.');
    process.exit(1);
  }
}
