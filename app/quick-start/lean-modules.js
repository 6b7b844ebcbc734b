const { readFileSync } = require('node:fs');
const path = require('node:path');

/** Names that the bundler gives to every module: they load another one and answer its default, or all of it. */
const IMPORT_DEFAULT = '_$$_IMPORT_DEFAULT';
const IMPORT_ALL = '_$$_IMPORT_ALL';

/**
 * The bundler runs a module when something first uses it. This keeps each of them short and quick: every import
 * of a file waits for its first use, and what never changes is exported as a value, not as a function that reads it.
 */
module.exports = ({ types: t, template }) => {
  const markAsModule = template.statement(`Object.defineProperty(exports, '__esModule', { value: true });`);
  const exportValue = template.statement('exports.%%name%% = %%value%%;');

  function shorten(program) {
    // What the other plugins wrote is not in the scope yet.
    program.scope.crawl();
    const imports = [];
    const exported = [];
    const statements = program.node.body.flatMap(fromSharedFiles);
    const body = statements.flatMap((statement) => {
      if (t.isImportDeclaration(statement)) return takeImports(statement, imports);
      if (t.isExportNamedDeclaration(statement) && statement.source)
        return takeReexports(statement, imports, program.scope);
      if (t.isExportNamedDeclaration(statement)) return takeValues(statement, exported, program.scope);
      if (t.isExportDefaultDeclaration(statement)) return takeDefault(statement, exported, program.scope);
      return statement;
    });
    program.node.body = [...imports, ...addExports(body, exported)];
    replaceHelpers(program);
  }

  /** The shared package's list of all its names is long, and whoever runs it waits. */
  const fromSharedFiles = (statement) =>
    statement.source?.value === SHARED_PACKAGE && statement.specifiers
      ? statement.specifiers.map((specifier) => ({
          ...statement,
          specifiers: [specifier],
          source: t.stringLiteral(
            sharedFiles.get((specifier.imported ?? specifier.local).name) ?? SHARED_PACKAGE,
          ),
        }))
      : statement;

  /** `import a from './a'` and `import * as a from './a'` */
  function takeImports(statement, imports) {
    const { source, specifiers } = statement;
    if (!isSameForRequire(source.value)) return statement;
    const [taken, kept] = split(specifiers, (specifier) => isDefault(specifier) || isAll(specifier));
    imports.push(...taken.map((specifier) => declareImport(specifier.local, specifier, source)));
    return withSpecifiers(statement, taken, kept);
  }

  /** `export { default as a } from './a'` */
  function takeReexports(statement, imports, scope) {
    const { source, specifiers } = statement;
    if (!isSameForRequire(source.value)) return statement;
    const [taken, kept] = split(specifiers, (specifier) => isDefault(specifier) || isAll(specifier));
    const locals = taken.map(({ exported }) => scope.generateUidIdentifier(exported.name));
    imports.push(...taken.map((specifier, index) => declareImport(locals[index], specifier, source)));
    const reexports = taken.map(({ exported }, index) =>
      t.exportSpecifier(t.cloneNode(locals[index]), exported),
    );
    return [
      ...withSpecifiers(statement, taken, kept),
      ...(taken.length > 0 ? [t.exportNamedDeclaration(null, reexports)] : []),
    ];
  }

  const declareImport = (name, specifier, source) =>
    t.variableDeclaration('const', [
      t.variableDeclarator(
        t.cloneNode(name),
        t.callExpression(t.identifier(isAll(specifier) ? IMPORT_ALL : IMPORT_DEFAULT), [t.cloneNode(source)]),
      ),
    ]);

  /** `export const a = 1`, or `export { a }` of what stands elsewhere in the module. */
  function takeValues(statement, exported, scope) {
    const { declaration, specifiers } = statement;
    if (declaration) {
      const names = declaredNames(declaration);
      if (!names.every((name) => neverChanges(scope, name))) return statement;
      exported.push(...names.map((name) => ({ local: name, name })));
      return declaration;
    }
    const [taken, kept] = split(specifiers, ({ local }) => neverChanges(scope, local.name));
    exported.push(...taken.map(({ local, exported: { name } }) => ({ local: local.name, name })));
    return withSpecifiers(statement, taken, kept);
  }

  function takeDefault(statement, exported, scope) {
    const { declaration } = statement;
    if (t.isDeclaration(declaration)) declaration.id ??= scope.generateUidIdentifier('default');
    exported.push({ local: declaration.id?.name, name: 'default' });
    return t.isDeclaration(declaration) ? declaration : exportValue({ name: 'default', value: declaration });
  }

  /** Functions first: others may ask for them while the module still runs. */
  function addExports(body, exported) {
    if (exported.length === 0) return body;
    const functions = [];
    const rest = body.flatMap((statement) => {
      const names = declaredNames(statement);
      const exports = exported
        .filter(({ local }) => names.includes(local))
        .map(({ local, name }) => exportValue({ name, value: t.identifier(local) }));
      if (!t.isFunctionDeclaration(statement)) return [statement, ...exports];
      functions.push(...exports);
      return statement;
    });
    return [markAsModule(), ...functions, ...rest];
  }

  /** Packages that were compiled to `require` bring helpers in every file, which the bundler has, too. */
  function replaceHelpers(program) {
    program.scope.crawl();
    for (const helper of ['__importStar', '__importDefault']) {
      const binding = program.scope.getOwnBinding(helper);
      const calls = binding?.referencePaths.map(({ parent }) => parent) ?? [];
      const isRequire = (call) => t.isCallExpression(call) && isRequireCall(call.arguments[0]);
      if (calls.length === 0 || !calls.every(isRequire)) continue;
      for (const call of calls) {
        call.callee = t.identifier(IMPORT_ALL);
        call.arguments = call.arguments[0].arguments;
      }
      binding.path.remove();
    }
    for (const helper of ['__setModuleDefault', '__createBinding']) {
      program.scope.crawl();
      const binding = program.scope.getOwnBinding(helper);
      if (binding && !binding.referenced) binding.path.remove();
    }
  }

  const isRequireCall = (node) =>
    t.isCallExpression(node) && t.isIdentifier(node.callee, { name: 'require' });

  const declaredNames = (statement) =>
    t.isDeclaration(statement) && !t.isImportOrExportDeclaration(statement)
      ? Object.keys(t.getBindingIdentifiers(statement, false, true))
      : [];

  /**
   * `a.localeCompare(b) !== 0`, as the router asks for each of its routes: whether two texts differ needs no alphabet,
   * which takes a browser long to load.
   */
  function compareAsTexts({ node }, { filename }) {
    if (!ROUTER_ADDRESSES.test(filename)) return;
    const { operator, left, right } = node;
    const isComparison =
      t.isCallExpression(left) &&
      left.arguments.length === 1 &&
      t.isMemberExpression(left.callee) &&
      t.isIdentifier(left.callee.property, { name: 'localeCompare' });
    if (!isComparison || !['===', '!=='].includes(operator) || !t.isNumericLiteral(right, { value: 0 }))
      return;
    node.left = left.callee.object;
    node.right = left.arguments[0];
  }

  return { visitor: { BinaryExpression: compareAsTexts, Program: { exit: shorten } } };
};

const ROUTER_ADDRESSES = /expo-router.build.(fork|react-navigation.core).getStateFromPath\.js$/;

const SHARED_PACKAGE = '@wendle/common';

/** In which file each name of the package stands, by its lines `export { a, b } from './file'`. */
const sharedFiles = (() => {
  const folder = path.join(__dirname, '../../common/src');
  const exported = readFileSync(path.join(folder, 'index.ts'), 'utf8').matchAll(
    /^export \{([^}]*)\} from '(.*)';$/gm,
  );
  return new Map(
    [...exported].flatMap(([, names, file]) =>
      names.split(',').map((name) => [name.trim(), path.join(folder, file)]),
    ),
  );
})();

/** Packages may have other files for `require` than for `import`. These have not. */
const isSameForRequire = (source) =>
  source.startsWith('.') || /^(react$|react-native-web\/dist\/|@babel\/runtime\/helpers\/)/.test(source);

const isDefault = ({ type, imported, local }) =>
  type === 'ImportDefaultSpecifier' ||
  (type === 'ImportSpecifier' && imported.name === 'default') ||
  (type === 'ExportSpecifier' && local.name === 'default');

const isAll = ({ type }) => type === 'ImportNamespaceSpecifier' || type === 'ExportNamespaceSpecifier';

function neverChanges(scope, name) {
  const binding = scope.getOwnBinding(name);
  return binding?.constant && binding.kind !== 'module' && isTopLevel(binding.path);
}

function isTopLevel(path) {
  const { parentPath } = path.getStatementParent();
  return parentPath.isProgram() || parentPath.isExportDeclaration();
}

const split = (list, isTaken) => [list.filter(isTaken), list.filter((item) => !isTaken(item))];

/** An import without specifiers would run the other module at once. */
const withSpecifiers = (statement, taken, kept) =>
  taken.length > 0 && kept.length === 0 ? [] : [{ ...statement, specifiers: kept }];
