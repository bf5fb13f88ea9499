import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { Content } from './api.ts';

const folder = path.resolve('backend/pictures');

/** What stands for a coin or a shop: phones draw no SVG where a picture is expected. */
export function picture(kind: 'coins' | 'shops', file = ''): Content | undefined {
  const at = path.join(folder, kind, path.basename(file));
  if (!file.endsWith('.png') || !existsSync(at)) return undefined;
  return new Content(readFileSync(at), 'image/png', { 'cache-control': 'public, max-age=86400' });
}
