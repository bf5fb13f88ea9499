/** Writes the cipher that the card's page brings along: `npx tsx scripts/renderCipher.ts`. */
import { writeFileSync } from 'node:fs';
import { buildSync } from 'esbuild';

const { outputFiles } = buildSync({
  stdin: {
    contents: `import { cfb } from '@noble/ciphers/aes.js';
      globalThis.decrypt = (key, vector, sealed) => cfb(key, vector).decrypt(sealed);`,
    resolveDir: '.',
  },
  bundle: true,
  minify: true,
  format: 'iife',
  target: 'es2020',
  legalComments: 'none',
  write: false,
});
const script = outputFiles[0]?.text.trim() ?? '';

writeFileSync(
  'src/screens/debitCard/cardData/cipher.json',
  `${JSON.stringify({ source: 'scripts/renderCipher.ts', library: '@noble/ciphers 2.5.0, MIT License, (c) Paul Miller', script }, null, 2)}\n`,
);
console.log(`${(script.length / 1024).toFixed(1)} KB`);
