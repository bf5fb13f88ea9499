/** `npm start`: the whole system on one port. */
import { spawn, spawnSync } from 'node:child_process';
import net from 'node:net';
import { installPackages } from './install.mjs';
import { onEnd } from './onEnd.mjs';

const port = Number(process.env.PORT ?? 8000);
// Text such as "abc" becomes NaN and fails the first test. 0 is refused too: the system would take
// it as any free port.
if (!Number.isInteger(port) || port < 1 || port > 65_535) {
  console.error(`PORT must be a number up to 65535, not "${process.env.PORT}".`);
  process.exit(1);
}

/** Better known before the first build than after it. */
const isFree = () =>
  new Promise((resolve) => {
    const probe = net.createServer();
    probe.once('error', () => resolve(false));
    // It answers only once the probe has closed, or the probe itself would still hold the port.
    probe.listen(port, process.env.HOST ?? '127.0.0.1', () => probe.close(() => resolve(true)));
  });

if (!(await isFree())) {
  console.error(`Port ${port} is in use: take another one, such as PORT=${port + 1} npm start.`);
  process.exit(1);
}

installPackages();
const run = ['--import', 'tsx'];
const built = spawnSync(process.execPath, [...run, 'scripts/build.ts', 'web'], { stdio: 'inherit' });
if (built.status !== 0) process.exit(1);
const backend = spawn(process.execPath, [...run, 'backend/main.ts'], { stdio: 'inherit' });
onEnd(() => backend.kill());
// A backend that ends by a signal has no exit code (null), and this process then ends with 0.
backend.on('exit', (code) => process.exit(code ?? 0));
