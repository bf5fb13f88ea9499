const load = require('expo/internal/async-require-module');

/**
 * Stands behind every `import()`. In a browser, what late screens share lies in scripts of its own: those that a module
 * needs come with it, at the same time. See lateScripts.js.
 */
function asyncRequire(moduleId, paths, name) {
  const { scripts = [], wanted = {} } = globalThis.late ?? {};
  const needed = wanted[moduleId];
  if (!needed) return load(moduleId, paths, name);
  if (paths?.[moduleId]) load.prefetch(moduleId, paths);
  return Promise.all(needed.map((at) => globalThis.__loadBundleAsync(scripts[at]))).then(() =>
    load(moduleId, paths, name),
  );
}

module.exports = Object.assign(asyncRequire, load);
