/*
 * Puts the whole backend together on one Fastify server. One `World` holds the state, the areas
 * register their routes through `Api`, and hooks play the staged faults before a handler runs.
 * Addresses without a route go to Metro or the exported folder if they look like pages, and
 * otherwise get a logged 404. Websocket handshakes go past the routes, to Metro or to `Lines`.
 */
import type { AddressInfo } from 'node:net';
import fastify from 'fastify';
import { Api, Refusal } from './api.ts';
import { areas } from './areas/index.ts';
import { Lines } from './lines.ts';
import { forward, isMetros, passOn } from './metro.ts';
import { serveFolder } from './static.ts';
import { World } from './world.ts';

export interface BackendOptions {
  /** Any free one when nothing is said. */
  port?: number;
  /** The folder of the exported application. */
  folder?: string;
  /** The address of a running Metro, to work on the application without exporting it. */
  metro?: string;
}

export interface Backend {
  /**
   * Ends in a slash, so paths are joined to it without one of their own.
   */
  url: string;
  world: World;
  /** Breaks every open websocket, as a network does. */
  cut(): void;
  close(): Promise<void>;
}

/** The platform's servers, played on one port. */
export async function startBackend({ port = 0, folder, metro }: BackendOptions = {}): Promise<Backend> {
  const world = new World();
  const server = fastify({
    bodyLimit: 32 * 1024 * 1024,
    forceCloseConnections: true,
    routerOptions: { ignoreTrailingSlash: true },
    // A request that met a 503 comes again through this group.
    rewriteUrl: ({ url = '/' }) => url.replace(/^\/sdk-api\/(?=[\w-]*api\/)/, '/'),
  });

  server.addContentTypeParser('application/json', { parseAs: 'string' }, (_request, body, done) => {
    try {
      // A request may announce JSON and send nothing. Fastify's own parser refuses that, while
      // here the handler gets `undefined`.
      done(null, body ? JSON.parse(String(body)) : undefined);
    } catch (error) {
      done(Object.assign(error as Error, { statusCode: 400 }));
    }
  });
  // Types without a parser of their own arrive as raw bytes instead of being answered with 415.
  server.addContentTypeParser('*', { parseAs: 'buffer' }, (_request, body, done) => done(null, body));

  server.addHook('onSend', async (request, reply) => {
    await world.faults.dawdle();
    // What the platform tells somebody lies on nobody's disk.
    const isOwn = !request.url.startsWith('/outside/') && !reply.hasHeader('cache-control');
    // Answers that have set the header already, such as pictures and files of the application,
    // keep what they have.
    if (isOwn) reply.header('cache-control', 'no-store');
  });
  server.addHook('preHandler', async (request, reply) => {
    await world.faults.dawdle();
    const fault = world.faults.take(request.method, request.url);
    if (!fault) return;
    // Listened for before the delay, so that a client who gives up while waiting is noticed too.
    reply.raw.once('close', () => void world.faults.answered(fault));
    await world.faults.delay(fault);
    if (fault.kind === 'refuse') return reply.code(fault.status ?? 400).send(fault.body ?? {});
    const breakOff = () => request.raw.socket.destroy() as never;
    // The handler still runs and what it changes stays: the connection breaks only when the answer
    // would be written. With `drop` it breaks before the handler.
    if (fault.kind === 'lose') reply.raw.write = reply.raw.end = breakOff;
    if (fault.kind !== 'drop') return;
    reply.hijack();
    breakOff();
  });
  server.setErrorHandler((error: Error & { statusCode?: number }, request, reply) => {
    if (error instanceof Refusal) return reply.code(error.status).send(error.body);
    world.log(`${request.method} ${request.url} failed: ${error.stack}`);
    return reply.code(error.statusCode ?? 500).send({});
  });
  server.setNotFoundHandler((request, reply) => {
    // `/lo-api/nothing` and `/gift/x` count as calls and never get a page, while `/settings` does.
    const isApi = /^\/[\w-]*api\/|^\/(gift|pet|auth|outside)\//.test(request.url);
    const isPage = !isApi && ['GET', 'HEAD'].includes(request.method);
    if (isPage && metro) return forward(metro, request, reply);
    if (isPage && folder) return serveFolder(folder, request, reply);
    world.log(`unknown: ${request.method} ${request.url}`);
    return reply.code(404).send({ message: 'not found' });
  });

  const lines = new Lines(world);
  lines.add('mqtt', world.broker.answer);
  server.server.on('upgrade', (request, socket, head) =>
    metro && isMetros(request) ? passOn(metro, request, socket, head) : lines.answer(request, socket, head),
  );
  // A server waits for its connections to end before it is closed, so open websockets are broken
  // first.
  server.addHook('preClose', async () => {
    lines.cut();
    await world.broker.close();
  });

  // Routes have to be in place before `listen`, after which Fastify takes no more.
  const api = new Api(server, world, lines);
  for (const area of areas) area(api, world);
  server.post('/dev/faults', async (request) => void world.faults.add(request.body as never));

  await server.listen({ port, host: process.env.HOST ?? '127.0.0.1' });
  // With port 0 the system picks one, which is known only once the server listens.
  const { port: taken } = server.server.address() as AddressInfo;
  return { url: `http://localhost:${taken}/`, world, cut: lines.cut, close: () => server.close() };
}
