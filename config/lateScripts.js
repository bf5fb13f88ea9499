const { createHash } = require('node:crypto');
const { mkdirSync, writeFileSync } = require('node:fs');
const path = require('node:path');

const root = path.join(__dirname, '..');
const entry = path.join(root, 'index.ts');
const folder = '_expo/static/js/web';

const sizeOf = (module) => module.output.reduce((sum, { data }) => sum + (data.code?.length ?? 0), 0);

/** For `npm run size`: which files went into which script, with the length of their code. */
function noteParts(scripts, graph) {
  const partsOf = ({ metadata }) =>
    metadata.modulePaths.flatMap((file) => {
      const module = graph.dependencies.get(file);
      return module ? [[path.relative(root, file), sizeOf(module)]] : [];
    });
  mkdirSync(path.join(root, '.build'), { recursive: true });
  writeFileSync(
    path.join(root, '.build/parts.json'),
    JSON.stringify(Object.fromEntries(scripts.map((script) => [script.filename, partsOf(script)]))),
  );
}

/**
 * Metro puts everything that two late screens share into one script, and the page loads that with the first screen.
 * This takes it out of the page, and tells asyncRequire.js where it is and which scripts do without it.
 */
function sharedLater(scripts, graph) {
  const shared = scripts.find(({ originFilename }) => originFilename.endsWith('__common.js'));
  if (!shared) return [];
  const within = new Set(shared.metadata.modulePaths);
  const needsIt = (file) =>
    [...(graph.dependencies.get(file)?.dependencies.values() ?? [])].some(
      ({ absolutePath, data }) => !data.data.asyncType && within.has(absolutePath),
    );
  const alone = scripts.filter(({ metadata }) => metadata.isAsync && !metadata.modulePaths.some(needsIt));
  const address = ({ filename }) => `/${filename}`;

  shared.metadata.isAsync = true;
  for (const { metadata } of scripts) metadata.requires = metadata.requires.filter((name) => name !== shared.filename);
  const source = `globalThis.late=${JSON.stringify({ shared: address(shared), alone: alone.map(address) })}`;
  const name = `late-${createHash('md5').update(source).digest('hex')}.js`;
  const metadata = { isAsync: false, requires: [], modulePaths: [] };
  return [{ type: 'js', filename: `${folder}/${name}`, originFilename: 'late.js', metadata, source }];
}

/** Changes how the browser's scripts are cut; phones have everything in one. */
module.exports = (config) => {
  const serialize = config.serializer.customSerializer;
  const cut = async (entryPoint, preModules, graph, options) => {
    const bundle = await serialize(entryPoint, preModules, graph, options);
    if (entryPoint !== entry || graph.transformOptions.platform !== 'web' || !bundle.artifacts) return bundle;
    const scripts = bundle.artifacts.filter(({ type }) => type === 'js');
    noteParts(scripts, graph);
    return { ...bundle, artifacts: [...sharedLater(scripts, graph), ...bundle.artifacts] };
  };
  config.serializer.customSerializer = Object.assign(cut, serialize);
  config.transformer.asyncRequireModulePath = './config/asyncRequire.js';
  return config;
};
