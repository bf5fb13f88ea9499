import { createReadStream, existsSync, statSync } from 'node:fs';
import path from 'node:path';
import type { FastifyReply, FastifyRequest } from 'fastify';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css',
  '.json': 'application/json',
  '.map': 'application/json',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.svg': 'image/svg+xml',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.wasm': 'application/wasm',
  '.pdf': 'application/pdf',
  '.mp4': 'video/mp4',
  '.webm': 'video/webm',
};

/** No other site shows the application in a frame of its own, where somebody could be led to press on it unseen. */
export const unframed = { 'content-security-policy': "frame-ancestors 'self'" };

/** A file of the exported application; its page for every other address. */
export function serveFolder(folder: string, request: FastifyRequest, reply: FastifyReply) {
  const asked = path.join(folder, path.normalize(decodeURIComponent(request.url.split(/[?#]/)[0] ?? '/')));
  const isFile = asked.startsWith(folder) && existsSync(asked) && statSync(asked).isFile();
  const file = isFile ? asked : path.join(folder, 'index.html');
  // A script of a former version is gone: the page in its place would pass for it.
  if (!isFile && asked.includes('_expo')) return reply.code(404).send();
  reply.type(types[path.extname(file)] ?? 'application/octet-stream');
  // The names of scripts and pictures change with what is in them.
  reply.header('cache-control', isFile && asked.includes('_expo') ? 'public, max-age=31536000, immutable' : 'no-cache');
  return reply.headers(unframed).send(createReadStream(file));
}
