const load = require('expo/internal/async-require-module');

/**
 * Stands behind every `import()`. In a browser, what late screens share lies in a script of its own, which is not
 * loaded with the first screen: it comes before the first script that needs it. See lateScripts.js.
 */
function asyncRequire(moduleId, paths, name) {
  const { late } = globalThis;
  const script = paths?.[moduleId];
  if (!late || late.alone.includes(script)) return load(moduleId, paths, name);
  if (script) load.prefetch(moduleId, paths);
  else {
    // Part of the first script, or of the shared one.
    try {
      return load(moduleId, paths, name);
    } catch {}
  }
  return globalThis.__loadBundleAsync(late.shared).then(() => load(moduleId, paths, name));
}

module.exports = Object.assign(asyncRequire, load);
