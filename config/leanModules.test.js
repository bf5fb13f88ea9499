/** @jest-environment node */
const { transformFromAstSync, transformSync } = require('@babel/core');
const { importExportLiveBindingsPlugin } = require('@expo/metro-config/build/transform-plugins/index');
const { inlineRequiresPlugin } = require('@expo/metro/metro-transform-plugins');

const names = { importDefault: '_$$_IMPORT_DEFAULT', importAll: '_$$_IMPORT_ALL' };
const quiet = { babelrc: false, configFile: false, ast: true };

/** As Metro compiles a module of a phone. */
function compile(code) {
  const { ast } = transformSync(code, { ...quiet, plugins: [require.resolve('./leanModules.js')] });
  const options = { ...names, inlineableCalls: Object.values(names) };
  const plugins = [importExportLiveBindingsPlugin, inlineRequiresPlugin].map((plugin) => [plugin, options]);
  return transformFromAstSync(ast, code, { ...quiet, plugins }).code;
}

/** Runs `main`. Gives what it exports, and the list of all that has run. */
function start(files) {
  const known = {};
  const load = (name) => {
    if (known[name]) return known[name].exports;
    known[name] = { exports: {} };
    const run = new Function('require', 'module', 'exports', ...Object.values(names), compile(files[name]));
    const loadDefault = (from) => (load(from).__esModule ? load(from).default : load(from));
    run(load, known[name], known[name].exports, loadDefault, load);
    return known[name].exports;
  };
  return { main: load('main'), ran: () => Object.keys(known) };
}

test('a module runs when something of it is first used, however it was imported', () => {
  const { main, ran } = start({
    main: `import One from 'one'; import { default as Two, three } from 'two'; export { default as Four } from 'four';
      export const read = () => [One, Two, three];`,
    one: `const One = 1; export default One;`,
    two: `export default 2; export const three = 3;`,
    four: `module.exports = 4;`,
  });
  expect(ran()).toEqual(['main']);
  expect(main.read()).toEqual([1, 2, 3]);
  expect(ran()).toEqual(['main', 'one', 'two']);
  expect(main.Four).toBe(4);
});

test.each([
  ['what changes is read anew', `export let count = 1; export const grow = () => { count += 1; };`, 2],
  [
    'a name of its own comes before that of another module',
    `export * from 'other'; export const count = 2; export const grow = () => {};`,
    2,
  ],
  ['each of several in one declaration', `export const { count, grow } = { count: 2, grow() {} };`, 2],
])('%s', (_case, counter, count) => {
  const { main } = start({
    main: `import { count, grow } from 'counter'; grow(); export const read = () => count;`,
    counter,
    other: `export const count = 0;`,
  });
  expect(main.read()).toBe(count);
});

test('modules that need each other find each other', () => {
  const { main } = start({
    main: `import { even } from 'even'; export const read = () => [even(4), even(7)];`,
    even: `import { odd } from 'odd'; export const even = (n) => n === 0 || odd(n - 1);`,
    odd: `import { even } from 'even'; export const odd = (n) => n !== 0 && even(n - 1);`,
  });
  expect(main.read()).toEqual([true, false]);
});
