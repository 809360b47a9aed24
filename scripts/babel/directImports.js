// Turns `import { addDays } from 'date-fns'` into an import of that function's own file, in our code and in packages.
// Metro doesn't shake trees: one import of a barrel file brings all that it lists into the bundle.
const { existsSync, readFileSync } = require('node:fs');
const { dirname, join, relative, resolve, sep } = require('node:path');

const packages = resolve(__dirname, '../../node_modules');

/** By the name under which a barrel is imported: its file, and what its neighbours' import paths begin with. */
const barrels = {
  'date-fns': { file: 'date-fns/index.js', prefix: 'date-fns' },
  'date-fns/locale': { file: 'date-fns/locale.js', prefix: 'date-fns' },
  graphql: { file: 'graphql/index.mjs', prefix: 'graphql' },
  'phosphor-react-native': {
    file: 'phosphor-react-native/src/index.tsx',
    prefix: 'phosphor-react-native/src',
  },
  rxjs: { file: 'rxjs/dist/esm5/index.js', prefix: 'rxjs' },
};

module.exports = function directImports({ types: t, parseSync }) {
  /** What a file exports: for each name, the file that has it and its name there. */
  function readExports(file) {
    const { program } = parseSync(readFileSync(file, 'utf8'), {
      configFile: false,
      babelrc: false,
      parserOpts: { plugins: ['typescript', 'jsx'] },
    });
    const found = new Map();
    for (const node of program.body) {
      const from = node.source && !t.isImportDeclaration(node) ? findFile(file, node.source.value) : file;
      if (!from) continue;
      if (t.isExportAllDeclaration(node)) for (const entry of readExports(from)) found.set(...entry);
      if (!t.isExportNamedDeclaration(node)) continue;
      const inner = from !== file && /\bindex\.\w+$/.test(from) ? readExports(from) : undefined;
      for (const { local, exported } of node.specifiers) {
        const { name } = from === file ? exported : local;
        found.set(exported.name, inner?.get(name) ?? { file: from, name });
      }
      for (const name of Object.keys(t.getOuterBindingIdentifiers(node))) {
        if (!found.has(name)) found.set(name, { file, name });
      }
    }
    return found;
  }

  const known = new Map();
  function locate(source, name) {
    const barrel = join(packages, barrels[source].file);
    if (!known.has(source)) known.set(source, readExports(barrel));
    const target = known.get(source).get(name);
    if (!target) return undefined;
    const path = relative(dirname(barrel), target.file).replaceAll(sep, '/');
    return { source: `${barrels[source].prefix}/${path.replace(/\.\w+$/, '')}`, name: target.name };
  }

  function split(path, { filename }) {
    const { node } = path;
    const source = node.source?.value;
    if (!Object.hasOwn(barrels, source ?? '') || isType(node)) return;
    const specifiers = node.specifiers ?? [];
    const isNamed = (specifier) => t.isImportSpecifier(specifier) || t.isExportSpecifier(specifier);
    if (specifiers.length === 0 || !specifiers.every(isNamed)) {
      if (filename?.includes('node_modules')) return;
      throw path.buildCodeFrameError(`This would bundle all of ${source}: import what you need by name.`);
    }
    const declarations = specifiers
      .filter((specifier) => !isType(specifier))
      .map((specifier) => {
        const key = t.isImportSpecifier(specifier) ? 'imported' : 'local';
        const target = locate(source, specifier[key].name);
        // Metro tells `import` from `require` by the place in the source, and picks the package's build by that.
        return {
          ...node,
          specifiers: [target ? { ...specifier, [key]: t.identifier(target.name) } : specifier],
          source: target ? t.inherits(t.stringLiteral(target.source), node.source) : node.source,
        };
      });
    if (declarations.every((each) => each.source === node.source)) return;
    path.replaceWithMultiple(declarations);
  }

  return {
    name: 'direct-imports',
    visitor: { 'ImportDeclaration|ExportNamedDeclaration|ExportAllDeclaration': split },
  };
};

const isType = (node) => node.importKind === 'type' || node.exportKind === 'type';

const findFile = (importer, path) =>
  ['', '.js', '.tsx']
    .map((ending) => join(dirname(importer), path + ending))
    .find((file) => /\.\w+$/.test(file) && existsSync(file));
