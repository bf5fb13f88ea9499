/** `npm run dev`: the backend in front of Metro, so that a change shows at once. */
import { spawn } from 'node:child_process';
import { installPackages } from './install.mjs';
import { onEnd } from './onEnd.mjs';

installPackages();
const { METRO_PORT: metroPort = '8081' } = process.env;
const env = { ...process.env, METRO: `http://localhost:${metroPort}`, EXPO_NO_TELEMETRY: '1' };
const commands = [
  ['node_modules/expo/bin/cli', 'start', '--port', metroPort, ...process.argv.slice(2)],
  ['--import', 'tsx', '--watch', '--watch-preserve-output', 'backend/main.ts'],
].map((args) => spawn(process.execPath, args, { stdio: 'inherit', env }));

function stop() {
  for (const command of commands) command.kill();
}
for (const command of commands) command.on('exit', stop);
onEnd(stop);
