/*
 * Compiles a small component through `refreshQueries` and React Refresh's Babel plugin, then reads
 * the hook signature out of the generated code to see that `.use()` calls count as hooks.
 */
import { transformSync } from '@babel/core';

/**
 * Without a config file or babelrc, these two plugins alone shape the output.
 */
const compile = (hooks: string) =>
  transformSync(`export function Sites() { ${hooks} return null; }`, {
    filename: 'Sites.js',
    configFile: false,
    babelrc: false,
    plugins: [
      require.resolve('./refreshQueries'),
      [require.resolve('react-refresh/babel'), { skipEnvCheck: true }],
    ],
  })?.code ?? '';

test('one more query is one more hook, and is called by its own name', () => {
  const signature = (code: string) => /_s\(Sites, "([^"]+)"/.exec(code)?.[1];
  const [one, two] = [compile('SitesQuery.use();'), compile('SitesQuery.use(); ShiftsQuery.use();')];
  expect(signature(one)).toBeDefined();
  expect(signature(two)).not.toBe(signature(one));
  expect(two).toContain('ShiftsQuery.use();');
});
