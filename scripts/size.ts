/** What the browser loads before the first screen shows, part by part: `npm run size`. */
import { readFileSync } from 'node:fs';
import path from 'node:path';
import { gzipSync } from 'node:zlib';

const limit = 242;
const folder = 'dist-web';

type Part = [file: string, length: number];
const parts = JSON.parse(readFileSync(path.join(folder, 'parts.json'), 'utf8')) as Record<string, Part[]>;
const page = readFileSync(path.join(folder, 'index.html'), 'utf8');
const scripts = [...page.matchAll(/<script src="\/([^"]+)"/g)].map(([, name = '']) => name);

/** A package, or a folder of ours. */
function groupOf(file: string): string {
  const inside = file.split('node_modules/').at(-1) ?? file;
  if (inside !== file) return inside.split('/', inside.startsWith('@') ? 2 : 1).join('/');
  return file.split('/').slice(0, 3).join('/');
}

/** Behind these stands much that the first screen does without. Imports are led past them, unless one wants the whole. */
const isIndex = (file: string) => /^src\/(api|components|features|tables|utils|assets\/\w+)\/index\.tsx?$/.test(file);
const indexes: string[] = [];

const kilobytes = (bytes: number) => (bytes / 1024).toFixed(1).padStart(7);

let total = 0;
const groups = new Map<string, number>();
for (const name of scripts) {
  const code = readFileSync(path.join(folder, name));
  const weight = gzipSync(code).length;
  total += weight;
  // Parts are packed together: each gets its share of the whole.
  for (const [file, length] of parts[name] ?? []) {
    if (isIndex(file)) indexes.push(file);
    groups.set(groupOf(file), (groups.get(groupOf(file)) ?? 0) + (length * weight) / code.length);
  }
}

const heaviest = [...groups].sort(([, a], [, b]) => b - a);
for (const [group, weight] of heaviest.slice(0, 40)) console.log(`${kilobytes(weight)}  ${group}`);
const rest = heaviest.slice(40).reduce((sum, [, weight]) => sum + weight, 0);
console.log(`${kilobytes(rest)}  ${Math.max(heaviest.length - 40, 0)} smaller parts`);
console.log(`${kilobytes(total)}  KB gzipped before the first screen, of ${limit}`);
if (total > limit * 1024) {
  console.error('That is too much: reach what the first screen does without by import().');
  process.exitCode = 1;
}
/** What no screen needs whole. */
const greed: [RegExp, string][] = [
  [/^src\/assets\/(images|animations)\/index\.ts$/, 'all pictures: something takes one by a computed key'],
  [/react-native-web\/dist\/index\.js$/, 'all of react-native: something imports a name that browsers lack'],
];
for (const [name, files] of Object.entries(parts)) {
  const isOurs = !files.some(([file]) => file.startsWith('src/app/gallery/'));
  const found = greed.find(([pattern]) => isOurs && files.some(([file]) => pattern.test(file)));
  if (!found) continue;
  console.error(`${path.basename(name)} holds ${found[1]}.`);
  process.exitCode = 1;
}
if (indexes.length) {
  console.error(`Something in the first load imports all of ${indexes.join(', ')}.`);
  process.exitCode = 1;
}
