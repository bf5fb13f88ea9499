/*
 * Reads the sources as text, gathers the names they import from react-native-svg and checks that
 * config/svg exports each of them. Files ending in .native.tsx are left out of the search.
 */
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import * as shapes from '../../../config/svg';

test('a browser can draw every shape that the application draws with', () => {
  // Resolved against the working directory, so the test has to be started from the project's root.
  const src = path.resolve('src');
  const files = readdirSync(src, { recursive: true, encoding: 'utf8' }).filter(
    (file) => file.endsWith('.tsx') && !file.endsWith('.native.tsx'),
  );
  const used = files.flatMap((file) => {
    // Reads the first matching import of a file. A file without one gives an empty `names`, whose
    // single empty string the filter below drops.
    const [, names = ''] =
      /import [^;]*\{([^}]*)\} from 'react-native-svg'/.exec(readFileSync(path.join(src, file), 'utf8')) ?? [];
    // An alias is cut back to the exported name, so "Path as Line" counts as "Path"; inline type
    // imports draw nothing and are skipped.
    return names
      .split(',')
      .map((name) => name.trim().replace(/ as .*/, ''))
      .filter((name) => name && !name.startsWith('type '));
  });
  // Guards the search itself: if it found nothing, the check below would pass on an empty list.
  expect(used).toContain('Path');
  expect(used.filter((name) => !(name in shapes))).toEqual([]);
});
