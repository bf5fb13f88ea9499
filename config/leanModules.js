/**
 * Metro runs a module when something of it is first used. Two things stand against that, and this plugin mends them:
 *
 * - a module whose default export is imported runs at once. React Native is written with such imports, so that one view
 *   would start nearly all of it;
 * - each export gets a function that reads it. What never changes is exported as it is: that weighs less, and is read
 *   in less time.
 */
const importDefault = '_$$_IMPORT_DEFAULT';

const nameOf = (node) => node?.name ?? node?.value;
const isOfTypes = ({ importKind, exportKind }) => [importKind, exportKind].some((kind) => kind && kind !== 'value');

module.exports = ({ types: t, template }) => {
  const markModule = template.statement(`Object.defineProperty(exports, '__esModule', { value: true });`);
  const setExport = template.statement('exports.NAME = VALUE;');

  /** `import One from './one'` and `export { default as One } from './one'`, as Metro writes what it runs late. */
  function importLate(node, program) {
    const { source, specifiers = [], loc } = node;
    if (!source || isOfTypes(node) || source.value.startsWith('@babel/runtime/')) return node;
    const isDefault = ({ type, imported, local }) =>
      type === 'ImportDefaultSpecifier' || nameOf(type === 'ImportSpecifier' ? imported : local) === 'default';
    const late = specifiers.filter(isDefault).flatMap(({ local, exported }) => {
      const id = exported ? program.scope.generateUidIdentifier(source.value) : local;
      const call = t.callExpression(t.identifier(importDefault), [t.cloneNode(source)]);
      const declaration = t.variableDeclaration('var', [t.variableDeclarator(id, call)]);
      // By its place Metro knows that this was an import.
      call.loc = declaration.loc = loc;
      return exported
        ? [declaration, t.exportNamedDeclaration(null, [t.exportSpecifier(t.cloneNode(id), exported)])]
        : declaration;
    });
    if (!late.length) return node;
    node.specifiers = specifiers.filter((one) => !isDefault(one));
    return node.specifiers.length ? [...late, node] : late;
  }

  /** Puts the export of a value behind its declaration. */
  function exportValues({ node: program, scope }) {
    // A name of its own comes before the same one of `export *`, which looks for it first.
    if (program.body.some((node) => t.isExportAllDeclaration(node))) return;
    const exported = [];
    const set = (name, value) => {
      exported.push(name);
      return setExport({ NAME: name, VALUE: value });
    };
    const body = program.body.flatMap((node) => {
      const { declaration } = node;
      if (!declaration || isOfTypes(node) || t.isFunctionDeclaration(declaration)) return node;
      if (t.isExportNamedDeclaration(node)) {
        const names = Object.keys(t.getBindingIdentifiers(declaration, false, true));
        if (!names.every((name) => scope.getBinding(name)?.constant)) return node;
        return [declaration, ...names.map((name) => set(name, name))];
      }
      if (t.isClassDeclaration(declaration)) return node;
      const id = scope.generateUidIdentifier('default');
      return [t.variableDeclaration('var', [t.variableDeclarator(id, declaration)]), set('default', id.name)];
    });
    if (!exported.length) return;
    // Whoever asks in a circle finds every name, as with functions.
    const nothing = exported.reduce(
      (value, name) =>
        t.assignmentExpression('=', t.memberExpression(t.identifier('exports'), t.identifier(name)), value),
      t.unaryExpression('void', t.numericLiteral(0)),
    );
    program.body = [markModule(), t.expressionStatement(nothing), ...body];
  }

  return {
    name: 'lean-modules',
    // Others look for imports and exports as well: this comes after them.
    post({ path: program }) {
      program.node.body = program.node.body.flatMap((node) => importLate(node, program));
      program.scope.crawl();
      exportValues(program);
      program.scope.crawl();
    },
  };
};
