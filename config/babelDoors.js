/**
 * Metro bundles whole modules: a screen that takes one button from the kit's index would bring in the whole kit, and one
 * icon would bring in all pictures. This plugin lets an import go through the door and straight to the file behind it:
 *
 * - `import { Text } from '../../components'` imports Text's own module, as the door's `export ... from` lines say;
 * - `Images.icBell` imports the module `icBell` of the registry's `items` folder;
 * - `Utils.formatDate` imports `formatDate` from the one file of the utilities that has it;
 * - `NavigationEnumTypes.HOME` is the route's name itself: the table is long.
 *
 * Whatever it can't follow (a computed key) keeps its import as written.
 */
const { createHash } = require('node:crypto');
const fs = require('node:fs');
const path = require('node:path');

const source = path.join(__dirname, '..', 'src');
const doors = ['api', 'components', 'features', 'tables', 'utils'].map((name) => path.join(source, name));
const utils = path.join(source, 'utils');
const tables = path.join(source, 'tables');
const images = path.join(source, 'assets', 'images');
const animations = path.join(source, 'assets', 'animations');

const fileOf = (module) =>
  ['.ts', '.tsx', '/index.ts', '/index.tsx'].map((ending) => module + ending).find((one) => fs.existsSync(one));

/** name -> { module, imported } of all that a module exports; read again when its file changes. */
const known = new Map();
function namesOf(module) {
  const file = fileOf(module);
  if (!file) return {};
  const { mtimeMs } = fs.statSync(file);
  const before = known.get(file);
  if (before?.mtimeMs === mtimeMs) return before.names;
  const text = fs.readFileSync(file, 'utf8');
  const behind = (from) => path.join(path.dirname(file), from);
  const names = Object.create(null);
  for (const [, name] of text.matchAll(/^export (?:async )?(?:const|function|class|enum) (\w+)/gm)) {
    names[name] = { imported: name, module };
  }
  for (const [, from] of text.matchAll(/^export \* from '(\.[^']*)'/gm)) {
    for (const name in namesOf(behind(from))) names[name] = { imported: name, module: behind(from) };
  }
  for (const [, list, from] of text.matchAll(/^export \{([^}]*)\} from '(\.[^']*)'/gm)) {
    for (const entry of list.split(',').map((one) => one.trim())) {
      if (!entry || entry.startsWith('type ')) continue;
      const [imported, exported = imported] = entry.split(/\s+as\s+/);
      names[exported] = { imported, module: behind(from) };
    }
  }
  known.set(file, { mtimeMs, names });
  return names;
}

/** Behind a door stands the door of a piece's own folder, and behind that the piece. */
function behindAll(target) {
  const next = target && namesOf(target.module)[target.imported];
  return next && next.module !== target.module ? behindAll(next) : target;
}

/** The members of `Utils`, which joins whole files. */
function utilities() {
  const joined = fs.readFileSync(fileOf(utils), 'utf8').matchAll(/^import \* as \w+ from '(\.[^']*)'/gm);
  return Object.assign({}, ...[...joined].map(([, from]) => namesOf(path.join(utils, from))));
}

/** The names of the routes, by their key. */
function routes() {
  const entries = fs.readFileSync(path.join(tables, 'routes.ts'), 'utf8').matchAll(/^ {2}(\w+): '(\w+)',$/gm);
  return Object.fromEntries([...entries].map(([, key, text]) => [key, { text }]));
}

const item = (registry) => (key) => {
  const module = path.join(registry, 'items', key);
  const exists = ['.tsx', '.ts', '.json'].some((ending) => fs.existsSync(module + ending));
  return exists ? { imported: 'default', module } : undefined;
};

/** Objects whose members stand in files of their own, or are texts. */
const registries = [
  { name: 'Images', door: images, find: item(images) },
  { name: 'Animations', door: animations, find: item(animations) },
  { name: 'Utils', door: utils, find: (key) => utilities()[key] },
  { name: 'NavigationEnumTypes', door: tables, find: (key) => routes()[key] },
];

module.exports = ({ types: t }) => {
  const importOf = (local, { imported, module }, filename) => {
    const way = path.relative(path.dirname(filename), module).replaceAll(path.sep, '/');
    return t.importDeclaration(
      [t.importSpecifier(local, t.identifier(imported))],
      t.stringLiteral(way.startsWith('.') ? way : `./${way}`),
    );
  };

  function throughDoor(statement, door, filename) {
    const names = namesOf(door);
    for (const specifier of statement.get('specifiers')) {
      if (!specifier.isImportSpecifier() || specifier.node.importKind === 'type') continue;
      const target = behindAll(names[specifier.node.imported.name]);
      // What the door declares itself is behind no other file.
      if (!target || target.module === door) continue;
      statement.insertAfter(importOf(specifier.node.local, target, filename));
      specifier.remove();
    }
  }

  function throughRegistry(statement, { name, find }, filename) {
    const specifier = statement
      .get('specifiers')
      .find((one) => one.isImportSpecifier() && one.node.imported.name === name);
    const binding = specifier && statement.scope.getBinding(specifier.node.local.name);
    if (!binding) return;
    let left = false;
    const members = new Map();
    for (const reference of binding.referencePaths) {
      const member = reference.parentPath;
      const isMember = member.isMemberExpression({ computed: false }) || member.isJSXMemberExpression();
      const key = isMember && member.node.object === reference.node && member.node.property.name;
      const target = key && find(key);
      if (!target) {
        left = true;
        continue;
      }
      if (target.text) {
        member.replaceWith(t.stringLiteral(target.text));
        continue;
      }
      if (!members.has(key)) members.set(key, { target, id: statement.scope.generateUidIdentifier(key) });
      const { id } = members.get(key);
      member.replaceWith(member.isJSXMemberExpression() ? t.jsxIdentifier(id.name) : t.cloneNode(id));
    }
    for (const { target, id } of members.values()) statement.insertAfter(importOf(id, target, filename));
    if (!left) specifier.remove();
  }

  return {
    name: 'doors',
    visitor: {
      Program(program, state) {
        const filename = state.filename;
        if (!filename?.startsWith(source)) return;
        for (const statement of program.get('body')) {
          if (!statement.isImportDeclaration() || statement.node.importKind === 'type') continue;
          const from = statement.node.source.value;
          if (!from.startsWith('.') || statement.node.specifiers.length === 0) continue;
          const target = path.join(path.dirname(filename), from).replace(/\/index$/, '');
          if (filename.startsWith(target + path.sep)) continue;
          for (const registry of registries) {
            if (target === registry.door) throughRegistry(statement, registry, filename);
          }
          if (doors.includes(target)) throughDoor(statement, target, filename);
          if (statement.node.specifiers.length === 0) statement.remove();
        }
        program.scope.crawl();
      },
    },
  };
};

/** Changes whenever an import may lead elsewhere: what was compiled before is then out of date. */
module.exports.version = () => {
  const items = [images, animations].map((registry) => path.join(registry, 'items'));
  const places = [
    ...doors.map(namesOf),
    utilities(),
    routes(),
    ...items.filter(fs.existsSync).map((folder) => fs.readdirSync(folder)),
  ];
  return createHash('sha1')
    .update(fs.readFileSync(__filename))
    .update(JSON.stringify(places).replaceAll(source, ''))
    .digest('hex');
};
