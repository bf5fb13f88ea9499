const { readdirSync } = require('node:fs');

// Where phones and browsers differ, knip follows the phone's file: the browser's stands for itself.
const browserFiles = readdirSync('src', { recursive: true })
  .filter((name) => /\.native\.tsx?$/.test(name))
  .map((name) => `src/${name.replaceAll('\\', '/').replace(/\.native\.tsx?$/, '.{ts,tsx}')}`);

module.exports = {
  entry: [
    // Doors offer more than the screens of today need.
    'src/*/index.ts',
    'src/api/*/index.{ts,tsx}',
    'src/{components,features}/*/*/index.{ts,tsx}',
    'src/store/form/index.ts',
    // Stands for the vector toolkit when bitmaps are drawn.
    'src/assets/images/source/pageSvg.ts',
    ...browserFiles,
    'backend/main.ts',
    'e2e/*.journey.ts',
    'scripts/*.{ts,mjs}',
    'config/*.js',
  ],
  project: ['{src,backend,scripts,e2e,config}/**/*.{ts,tsx,js,mjs}'],
  // Types are exported for whoever needs them next.
  exclude: ['types'],
  // They come with Jest and Expo.
  ignoreDependencies: ['babel-jest', '@expo/metro', '@expo/metro-config'],
  ignoreBinaries: ['apt-get', 'ffmpeg', 'lame'],
};
