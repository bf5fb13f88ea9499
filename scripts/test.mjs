/** `npm test`: every check, the quick ones first. It stops at the first that fails. */
import { spawn } from 'node:child_process';
import { installPackages } from './install.mjs';
import { onEnd } from './onEnd.mjs';

/** One after the other; what stands in one row runs side by side. Each is a command of its own: npm run NAME. */
const rows = [
  ['lint', 'imports', 'texts', 'unused', 'types', 'types:web'],
  ['unit'],
  ['build:web'],
  // Journeys mostly wait.
  ['size', 'journeys', 'build:phones'],
  ['phones'],
];

const running = new Set();

function run(name) {
  const since = Date.now();
  // A group of its own, so that whatever it starts ends with it.
  const command = spawn('npm', ['run', '--silent', name], {
    stdio: ['ignore', 'pipe', 'pipe'],
    detached: process.platform !== 'win32',
    shell: process.platform === 'win32',
    // CI: nothing that was compiled for older sources is used again.
    env: { ...process.env, CI: 'true', FORCE_COLOR: '0' },
  });
  running.add(command);
  let said = '';
  for (const stream of [command.stdout, command.stderr]) stream.on('data', (text) => (said += text));
  return new Promise((resolve) =>
    command.on('close', (code) => {
      running.delete(command);
      const passed = code === 0;
      console.log(`${passed ? '✔' : '✖'} ${name} (${((Date.now() - since) / 1000).toFixed(0)} s)`);
      if (passed) resolve(said);
      else stop(`\n${said.trim()}\n\n${name} failed. Alone: npm run ${name}`);
    }),
  );
}

function stop(reason) {
  for (const { pid } of running) {
    try {
      process.kill(process.platform === 'win32' ? pid : -pid, 'SIGTERM');
    } catch {
      // It has just ended.
    }
  }
  console.log(reason);
  process.exit(1);
}
onEnd(() => stop('Stopped.'));

installPackages();
let passed = 0;
for (const row of rows) {
  console.log(`Running ${row.join(', ')}`);
  const reports = await Promise.all(row.map(run));
  // As Jest and the journeys count.
  for (const report of reports) passed += Number(/^(?:Tests:.* )?(\d+) passed,/m.exec(report)?.[1] ?? 0);
}
console.log(`${passed} passed, 0 failed`);
