/*
 * Relays to Metro what belongs to it: `forward` repeats a page request over HTTP, and `passOn`
 * joins a websocket handshake to a plain TCP connection, after which bytes flow both ways unread.
 */
import http from 'node:http';
import net from 'node:net';
import type { Duplex } from 'node:stream';
import type { FastifyReply, FastifyRequest } from 'fastify';
import { unframed } from './static.ts';

/** Hands a request on to Metro. */
export function forward(metro: string, request: FastifyRequest, reply: FastifyReply) {
  // From here on the raw response is written directly, so Fastify must not send a reply of its
  // own.
  reply.hijack();
  const { method, url, headers } = request;
  const asked = http.request(new URL(url, metro), { method, headers }, (answer) => {
    reply.raw.writeHead(answer.statusCode ?? 502, { ...answer.headers, ...unframed });
    answer.pipe(reply.raw);
  });
  asked.on('error', () => reply.raw.writeHead(502).end('Metro does not answer.'));
  asked.end();
}

/** Metro tells an open page of each change over websockets of its own. */
export const isMetros = ({ url = '' }: http.IncomingMessage) => /^\/(hot|message)\b/.test(url);

export function passOn(metro: string, { url, rawHeaders }: http.IncomingMessage, page: Duplex, head: Buffer) {
  const { hostname, port } = new URL(metro);
  const line = net.connect(Number(port), hostname, () => {
    // Names and values alternate in `rawHeaders`: `Host`, `a` becomes `Host: a` and a line break.
    const headers = rawHeaders.map((text, index) => text + (index % 2 ? '\r\n' : ': ')).join('');
    line.write(`GET ${url} HTTP/1.1\r\n${headers}\r\n`);
    // Bytes that were read along with the handshake go before whatever the pipe brings.
    line.write(head);
    line.pipe(page).pipe(line);
  });
  line.on('error', () => page.destroy());
  page.on('error', () => line.destroy());
}
