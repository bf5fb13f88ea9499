/*
 * Starts the backend with settings from the environment and prints what a person needs to sign in:
 * the address, the first customer's email and password, and the keys for second-factor codes.
 */
import path from 'node:path';
import { authenticatorsOf } from './areas/secondFactor.ts';
import { startBackend } from './server.ts';

const port = Number(process.env.PORT ?? 8000);

async function main() {
  const { METRO: metro, APP_FOLDER = 'dist-web' } = process.env;
  const { url, world } = await startBackend({ port, metro, folder: path.resolve(APP_FOLDER) });
  const [customer] = world.customers;
  console.log(`Open ${url} and sign in as ${customer?.Email} with the password ${customer?.password}`);
  const authenticators = [...authenticatorsOf(world)];
  // Customers can share a key, so each different one is printed once, with the emails of those who
  // have it.
  for (const key of new Set(authenticators.map(([, one]) => one))) {
    const emails = authenticators.filter(([, one]) => one === key).map(([ID]) => world.customer(ID)?.Email);
    console.log(`Some are asked for a code as well: ${emails.join(', ')}. The key for an authenticator: ${key}`);
  }
}

main().catch((error: NodeJS.ErrnoException) => {
  console.error(
    error.code === 'EADDRINUSE' ? `Port ${port} is in use: take another one, such as PORT=${port + 1}.` : error,
  );
  process.exitCode = 1;
});
