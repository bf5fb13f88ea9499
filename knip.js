const { readdirSync } = require('node:fs');

// Where phones and browsers differ, knip follows the phone's file: the browser's stands for itself.
const browserFiles = readdirSync('src', { recursive: true })
  .filter((name) => /\.native\.tsx?$/.test(name))
  .map((name) => `src/${name.replaceAll('\\', '/').replace('.native', '')}`);

module.exports = {
  entry: [
    'index.ts',
    // The doors of the layers offer more than one screen needs.
    'src/*/index.ts',
    'src/store/form/index.ts',
    ...browserFiles,
    'backend/main.ts',
    'e2e/*.journey.ts',
    'scripts/*.{ts,mjs}',
    'config/*.js',
  ],
  project: ['{src,backend,scripts,e2e,config}/**/*.{ts,tsx,js,mjs}'],
  // Types are exported for whoever needs them next.
  exclude: ['types'],
  ignoreBinaries: ['apt-get'],
};
