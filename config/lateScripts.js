const { createHash } = require('node:crypto');
const { mkdirSync, writeFileSync } = require('node:fs');
const path = require('node:path');

const root = path.join(__dirname, '..');
const entry = path.join(root, 'index.ts');
const ground = path.join(root, 'src/platform/ground/index.ts');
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
    JSON.stringify(Object.fromEntries(scripts.map((script) => [shorten(script.filename), partsOf(script)]))),
  );
}

const near = (graph, file) =>
  [...(graph.dependencies.get(file)?.dependencies.values() ?? [])].filter(({ data }) => !data.data.asyncType);

/** A module with all that it brings in. */
function reach(graph, file) {
  const seen = new Set([file]);
  for (const found of seen) for (const { absolutePath } of near(graph, found)) if (absolutePath) seen.add(absolutePath);
  return seen;
}

/** What a script begins with, its modules by their number, and what it ends with. */
function readScript(source) {
  const [start, ...pieces] = `\n${source}`.split(/\n(?=__d\()/);
  const [last = ''] = /(\n__r\(\d+\);)+\s*$/.exec(pieces.at(-1) ?? '') ?? [];
  if (last) pieces.push(pieces.pop().slice(0, -last.length));
  const code = new Map(pieces.map((piece) => [/\},(\d+),(?:\[[\d,]*\]|\{.*\})\);\s*$/.exec(piece)?.[1], piece]));
  if (start.trim() || code.has(undefined) || code.size < pieces.length)
    throw new Error('A script is written in another way than it was: see config/lateScripts.js.');
  return { code, last };
}

/**
 * Takes the ground out of the first script, for one of its own that runs while the rest is still loading. It gives the
 * code of that, and its files.
 */
function takeGround(first, graph, idOf) {
  const { code, last } = readScript(first.source);
  const below = reach(graph, ground);
  const taken = [];
  for (const file of first.metadata.modulePaths.filter((name) => below.has(name))) {
    const id = String(idOf(file));
    if (!code.has(id)) continue;
    taken.push(code.get(id));
    code.delete(id);
  }
  first.source = [...code.values()].join('\n') + last;
  const modulePaths = first.metadata.modulePaths.filter((name) => below.has(name));
  first.metadata.modulePaths = first.metadata.modulePaths.filter((name) => !below.has(name));
  return { source: `${taken.join('\n')}\n__r(${idOf(ground)});`, modulePaths };
}

/** These come while somebody is still signing in. */
const home = /^src\/(app\/Above|navigation\/(activity|tabs\/BottomTab)|screens\/home\/Home)\.tsx?$/;
/** Shows everything, to developers only: that decides about no script. */
const gallery = /^src\/app\/gallery\//;
const areaOf = (file) => (home.test(file) ? 'home' : (/^src\/(?:screens|features)\/(\w+)/.exec(file)?.[1] ?? file));
/** Characters: for less, another request is not worth it. */
const least = 30_000;

/**
 * Metro puts everything that two late screens share into one script. This cuts it: home's part, one for each area or
 * few areas that have much of their own, and the kit with all the rest. It gives the scripts, and for each module that is the target
 * of an import() the numbers of those that have to be there.
 */
function cut(shared, graph, idOf) {
  const within = new Set(shared.metadata.modulePaths);
  const needs = new Map();
  for (const { dependencies } of graph.dependencies.values()) {
    for (const { absolutePath: target, data } of dependencies.values()) {
      if (!data.data.asyncType || needs.has(target)) continue;
      needs.set(
        target,
        [...reach(graph, target)].filter((file) => within.has(file)),
      );
    }
  }

  const areas = new Map();
  for (const [target, files] of needs) {
    const name = path.relative(root, target).replaceAll(path.sep, '/');
    if (gallery.test(name)) continue;
    for (const file of files) areas.set(file, (areas.get(file) ?? new Set()).add(areaOf(name)));
  }
  const groupOf = (file) => {
    const users = [...(areas.get(file) ?? ['gallery'])].sort();
    return users.includes('home') ? 'home' : users.join();
  };

  const { code } = readScript(shared.source);
  const groups = new Map();
  for (const file of within) {
    const piece = code.get(String(idOf(file)));
    if (piece) groups.set(groupOf(file), [...(groups.get(groupOf(file)) ?? []), [file, piece]]);
  }
  for (const [name, members] of groups) {
    const size = members.reduce((sum, [, piece]) => sum + piece.length, 0);
    if (size >= least || name === 'home') continue;
    groups.set('kit', [...(groups.get('kit') ?? []), ...members]);
    groups.delete(name);
  }

  const place = new Map();
  const scripts = [...groups].map(([name, members], at) => {
    for (const [file] of members) place.set(file, at);
    const source = members.map(([, piece]) => piece).join('\n');
    const filename = `${folder}/${/\w+/.exec(name)}-${createHash('md5').update(source).digest('hex')}.js`;
    const metadata = { isAsync: true, requires: [], modulePaths: members.map(([file]) => file) };
    return { type: 'js', filename, originFilename: `${name}.js`, metadata, source };
  });
  const wanted = [...needs].flatMap(([target, files]) => {
    const numbers = [...new Set(files.map((file) => place.get(file)))].filter((at) => at !== undefined).sort();
    return numbers.length ? [[idOf(target), numbers]] : [];
  });
  return { scripts, wanted: Object.fromEntries(wanted) };
}

const folderOf = /(\/?_expo\/static\/js\/web\/[\w.-]+-[0-9a-f]{10})[0-9a-f]{22}(\.js)/g;
/** The first script names all late ones, and no part of a hash can be packed: less of it is as good. */
const shorten = (text) => text.replace(folderOf, '$1$2');

/** Changes how the browser's scripts are cut; phones have everything in one. */
module.exports = (config) => {
  const serialize = config.serializer.customSerializer;
  const cutting = async (entryPoint, preModules, graph, options) => {
    const bundle = await serialize(entryPoint, preModules, graph, options);
    if (entryPoint !== entry || graph.transformOptions.platform !== 'web' || !bundle.artifacts) return bundle;
    const isShared = ({ originFilename = '' }) => originFilename.endsWith('__common.js');
    const shared = bundle.artifacts.find(isShared);
    if (!shared) return bundle;

    const { scripts, wanted } = cut(shared, graph, options.createModuleId);
    const others = bundle.artifacts.filter((artifact) => artifact !== shared);
    for (const { metadata } of others) {
      if (metadata.requires) metadata.requires = metadata.requires.filter((name) => name !== shared.filename);
    }
    const isFirst = ({ type, metadata }) => type === 'js' && metadata.modulePaths?.includes(ground);
    const first = others.find(isFirst);
    const isRuntime = ({ originFilename = '' }) => originFilename.includes('metro-runtime');
    const runtime = others.find(isRuntime);
    if (!first || !runtime) throw new Error('The first script or its runtime has another name: see lateScripts.js.');
    const { source: code, modulePaths } = takeGround(first, graph, options.createModuleId);
    // For asyncRequire.js.
    const table = `globalThis.late=${JSON.stringify({ scripts: scripts.map(({ filename }) => `/${filename}`), wanted })};`;
    const source = [table, runtime.source, code].join('\n');
    const filename = `${folder}/ground-${createHash('md5').update(source).digest('hex')}.js`;
    const metadata = { ...runtime.metadata, modulePaths };
    const base = { type: 'js', filename, originFilename: 'ground.js', metadata, source };
    const rest = others.filter((artifact) => artifact !== runtime);
    for (const { metadata: { requires } = {} } of rest) {
      const at = requires?.indexOf(runtime.filename) ?? -1;
      if (at >= 0) requires[at] = filename;
    }
    noteParts([base, ...rest.filter(({ type }) => type === 'js'), ...scripts], graph);
    const artifacts = [base, ...rest, ...scripts];
    for (const artifact of artifacts.filter(({ type }) => type === 'js')) {
      artifact.filename = shorten(artifact.filename);
      artifact.source = shorten(artifact.source);
      artifact.metadata.requires = artifact.metadata.requires?.map(shorten);
    }
    return { ...bundle, artifacts };
  };
  config.serializer.customSerializer = Object.assign(cutting, serialize);
  config.transformer.asyncRequireModulePath = './config/asyncRequire.js';
  return config;
};
