/*
 * Decides what becomes of a websocket handshake: a staged fault may delay, refuse or break it,
 * otherwise the first added path that the address begins with takes it, and what matches none is
 * logged and answered with 404. Paths are added first, handshakes then come in through `answer`,
 * and `cut` breaks the connections that are open.
 */
import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { type WebSocket, WebSocketServer } from 'ws';
import type { World } from './world.ts';

/** Talks over an open websocket. `rest` is what follows the line's path in the address. */
export type Talk = (socket: WebSocket, rest: string) => void;

/** Websockets, on the port of everything else. */
export class Lines {
  private readonly server = new WebSocketServer({ noServer: true });
  private readonly talks = new Map<string, Talk>();

  constructor(private readonly world: World) {}

  add = (path: string, talk: Talk) => this.talks.set(`/${path}`, talk);

  async answer(request: IncomingMessage, socket: Duplex, head: Buffer) {
    const { url = '' } = request;
    // Set before the first await, because an `error` event that nobody listens for is thrown.
    socket.on('error', () => socket.destroy());
    const fault = this.world.faults.take('GET', url);
    if (fault) await this.world.faults.delay(fault);
    if (fault?.kind === 'refuse') return socket.end(`HTTP/1.1 ${fault.status ?? 400} Refused\r\n\r\n`);
    if (fault?.kind === 'drop' || fault?.kind === 'lose') return socket.destroy();

    // Tried in the order they were added. With `/mqtt` added, `/mqtt?a=1` finds its talk and
    // leaves `?a=1` as the rest.
    const [path, talk] = [...this.talks].find(([begin]) => url.startsWith(begin)) ?? [];
    if (path && talk) {
      return this.server.handleUpgrade(request, socket, head, (open) => {
        open.on('error', () => open.terminate());
        talk(open, url.slice(path.length));
      });
    }
    this.world.log(`unknown: websocket ${url}`);
    return socket.end('HTTP/1.1 404 Not Found\r\n\r\n');
  }

  cut = () => {
    for (const socket of this.server.clients) socket.terminate();
  };
}
