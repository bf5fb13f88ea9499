/**
 * Metro bundles whole modules: a screen that takes one button from the kit's index would bring in the whole kit, and one
 * icon would bring in all pictures. This plugin lets an import go through the door and straight to the file behind it:
 *
 * - `import { Text } from '../../components'` imports Text's own module, as the door's `export ... from` lines say;
 * - `Images.icBell` imports the module `icBell` of the registry's `items` folder.
 *
 * Whatever it can't follow (a computed key) keeps its import as written.
 */
const { createHash } = require('node:crypto');
const fs = require('node:fs');
const path = require('node:path');

const source = path.join(__dirname, '..', 'src');
const doors = ['components', 'tables'].map((name) => path.join(source, name));
const registries = {
  Images: path.join(source, 'assets', 'images'),
  Animations: path.join(source, 'assets', 'animations'),
};

const fileOf = (module) =>
  ['.ts', '.tsx', '/index.ts', '/index.tsx'].map((ending) => module + ending).find((one) => fs.existsSync(one));

/** name -> { file, imported } of a door's `export ... from './file'` lines; read again when the door changes. */
const tables = new Map();
function namesOf(door) {
  const file = fileOf(door);
  if (!file) return {};
  const { mtimeMs } = fs.statSync(file);
  const known = tables.get(file);
  if (known?.mtimeMs === mtimeMs) return known.names;
  const names = Object.create(null);
  for (const [, from] of fs.readFileSync(file, 'utf8').matchAll(/export \* from '(\.[^']*)'/g)) {
    const behind = fileOf(path.join(door, from));
    const declared = behind ? fs.readFileSync(behind, 'utf8') : '';
    for (const [, name] of declared.matchAll(/^export (?:async )?(?:const|function|class|enum) (\w+)/gm)) {
      names[name] = { imported: name, file: path.join(door, from) };
    }
  }
  for (const [, type, list, from] of fs
    .readFileSync(file, 'utf8')
    .matchAll(/export (type )?\{([^}]*)\} from '(\.[^']*)'/g)) {
    if (type) continue;
    for (const entry of list.split(',').map((one) => one.trim())) {
      if (!entry || entry.startsWith('type ')) continue;
      const [imported, exported = imported] = entry.split(/\s+as\s+/);
      names[exported] = { imported, file: path.join(door, from) };
    }
  }
  tables.set(file, { mtimeMs, names });
  return names;
}

const itemOf = (registry, key) => {
  const file = path.join(registry, 'items', key);
  return ['.tsx', '.ts', '.json'].some((ending) => fs.existsSync(file + ending)) ? file : undefined;
};

module.exports = ({ types: t }) => {
  const relative = (from, to) => {
    const way = path.relative(path.dirname(from), to).replaceAll(path.sep, '/');
    return way.startsWith('.') ? way : `./${way}`;
  };

  function throughDoor(statement, door, filename) {
    const names = namesOf(door);
    for (const specifier of statement.get('specifiers')) {
      if (!specifier.isImportSpecifier() || specifier.node.importKind === 'type') continue;
      const target = names[specifier.node.imported.name];
      if (!target) continue;
      const imported = t.importSpecifier(specifier.node.local, t.identifier(target.imported));
      statement.insertAfter(t.importDeclaration([imported], t.stringLiteral(relative(filename, target.file))));
      specifier.remove();
    }
  }

  function throughRegistry(statement, name, registry, filename) {
    const specifier = statement
      .get('specifiers')
      .find((one) => one.isImportSpecifier() && one.node.imported.name === name);
    const binding = specifier && statement.scope.getBinding(specifier.node.local.name);
    if (!binding) return;
    let left = false;
    const items = new Map();
    for (const reference of binding.referencePaths) {
      const member = reference.parentPath;
      const isMember = member.isMemberExpression({ computed: false }) || member.isJSXMemberExpression();
      const key = isMember && member.node.object === reference.node && member.node.property.name;
      const file = key && itemOf(registry, key);
      if (!file) {
        left = true;
        continue;
      }
      if (!items.has(key)) items.set(key, { file, id: statement.scope.generateUidIdentifier(key) });
      const { id } = items.get(key);
      member.replaceWith(member.isJSXMemberExpression() ? t.jsxIdentifier(id.name) : t.cloneNode(id));
    }
    for (const { file, id } of items.values()) {
      statement.insertAfter(
        t.importDeclaration([t.importDefaultSpecifier(id)], t.stringLiteral(relative(filename, file))),
      );
    }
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
          if (doors.includes(target)) throughDoor(statement, target, filename);
          for (const [name, registry] of Object.entries(registries)) {
            if (target === registry) throughRegistry(statement, name, registry, filename);
          }
          if (statement.node.specifiers.length === 0) statement.remove();
        }
        program.scope.crawl();
      },
    },
  };
};

/** Changes whenever an import may lead elsewhere: what was compiled before is then out of date. */
module.exports.version = () => {
  const items = Object.values(registries).map((registry) => path.join(registry, 'items'));
  const places = [...doors.map(namesOf), ...items.filter(fs.existsSync).map((folder) => fs.readdirSync(folder))];
  return createHash('sha1').update(JSON.stringify(places).replaceAll(source, '')).digest('hex');
};
