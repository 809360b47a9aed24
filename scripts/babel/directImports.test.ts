/**
 * Runs the import-rewriting plugin on single lines of code and compares the compiled text. One
 * table holds imports and re-exports that must end up at a file of their own, the other the forms
 * that must be refused.
 */
const { transformSync } = require('@babel/core');

/**
 * The file name matters: with `node_modules` in it, the plugin would leave a whole-package import
 * alone instead of throwing.
 */
const compile = (code: string): string =>
  transformSync(code, {
    filename: 'app/Example.ts',
    configFile: false,
    parserOpts: { plugins: ['typescript'] },
    plugins: [require('./directImports')],
  }).code.replaceAll('\n', ' ');

test.each([
  [
    "import { addDays, formatDate as write, type Locale } from 'date-fns'",
    'import { addDays } from "date-fns/addDays"; import { formatDate as write } from "date-fns/format";',
  ],
  ["import { enUS } from 'date-fns/locale'", 'import { enUS } from "date-fns/locale/en-US";'],
  ["import { Kind } from 'graphql'", 'import { Kind } from "graphql/language/kinds";'],
  ["export { map as change } from 'rxjs'", 'export { map as change } from "rxjs/internal/operators/map";'],
  [
    "import { BellIcon } from 'phosphor-react-native'",
    'import { BellIcon } from "phosphor-react-native/src/icons/Bell";',
  ],
])('%s goes to the files themselves', (code, compiled) => {
  expect(compile(code)).toBe(compiled);
});

test.each(["import * as dates from 'date-fns'", "export * from 'rxjs'"])('%s is refused', (code) => {
  expect(() => compile(code)).toThrow('import what you need by name');
});
