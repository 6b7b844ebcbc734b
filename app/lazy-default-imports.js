/**
 * The bundler runs a module when something first uses it, but only what is imported by name: a default import
 * runs with its importer. Here default imports of files wait for their first use, too. The bundler's cache
 * doesn't see changes to this file: build with `--clear` after one.
 */
module.exports = ({ types: t, template }) => {
  const helper = template.statement(
    'function NAME(module) { return module && module.__esModule ? module.default : module; }',
  );
  const reexport = template.statements(`
    Object.defineProperty(exports, '__esModule', { value: true });
    Object.defineProperty(exports, NAME, { enumerable: true, get: function () { return VALUE; } });
  `);

  function runLate(program) {
    // What the other plugins wrote is not in the scope yet.
    program.scope.crawl();
    const name = program.scope.generateUidIdentifier('readDefault');
    const read = (source) =>
      t.callExpression(t.cloneNode(name), [t.callExpression(t.identifier('require'), [t.cloneNode(source)])]);
    const reexports = [];
    let used = false;

    for (const statement of program.get('body')) {
      const { source, specifiers } = statement.node;
      if (!source || !specifiers || !isFile(source.value)) continue;
      const rest = specifiers.filter((specifier) => {
        if (!isDefault(specifier)) return true;
        if (statement.isImportDeclaration())
          return !replaceUses(program, specifier.local.name, () => read(source));
        reexports.push(...reexport({ NAME: t.stringLiteral(specifier.exported.name), VALUE: read(source) }));
        return false;
      });
      if (rest.length === specifiers.length) continue;
      used = true;
      // Without specifiers an import would run the module at once.
      if (rest.length === 0) statement.remove();
      else statement.node.specifiers = rest;
    }
    if (used) program.unshiftContainer('body', [helper({ NAME: t.cloneNode(name) }), ...reexports]);
  }

  function replaceUses(program, name, read) {
    const uses = program.scope.getBinding(name)?.referencePaths ?? [];
    if (uses.length === 0 || !uses.every((use) => use.isIdentifier() && !use.parentPath.isExportSpecifier()))
      return false;
    for (const use of uses) {
      if (use.parentPath.isObjectProperty({ shorthand: true })) use.parent.shorthand = false;
      use.replaceWith(read());
    }
    return true;
  }

  return { visitor: { Program: { exit: runLate } } };
};

/** Packages may have other files for `require` than for `import`. A file's own path names the same one for both. */
const isFile = (source) => source.startsWith('.') || source.startsWith('react-native-web/dist/');

const isDefault = ({ type, imported, local }) =>
  type === 'ImportDefaultSpecifier' ||
  (type === 'ImportSpecifier' && imported.name === 'default') ||
  (type === 'ExportSpecifier' && local.name === 'default');
