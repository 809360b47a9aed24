// Runs every check there is. What doesn't disturb each other runs side by side; of what passes only a line is shown.
import { spawn } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { parseArgs } from 'node:util';
import { findBrowser } from './browser.mjs';
import { failuresIn } from './failures.mjs';

const { values } = parseArgs({ options: { quick: { type: 'boolean' }, help: { type: 'boolean' } } });
if (values.help) {
  console.log(`npm test              everything, as before a change lands
npm test -- --quick   without the end-to-end tests and the phone build`);
  process.exit();
}

/**
 * Without a browser `isBuilt` stays false as well, so the end-to-end tests, which need both, don't
 * start.
 */
const browser = values.quick ? '' : findBrowser({ install: true });
/**
 * Jest runs beside the linter, the compiler and the builds, so it gets three quarters of the
 * cores: 6 of 8. On one core the product rounds down to 0, and the maximum keeps one worker.
 */
const workers = Math.max(1, Math.floor(availableParallelism() * 0.75));
const env = {
  ...process.env,
  CHROMIUM_PATH: browser,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  FORCE_COLOR: '0',
};
let checks = 0;
let failures = 0;

/**
 * Resolves to whether the command ended with 0. A failing command gives false instead of
 * rejecting, so `Promise.all` below still waits for the checks beside it. Entries in `settings`
 * win over the shared environment.
 */
function run(name, command, { show = false, settings = {} } = {}) {
  checks++;
  const start = Date.now();
  return new Promise((resolve) => {
    const child = spawn(command, {
      shell: true,
      env: { ...env, ...settings },
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    let output = '';
    child.stdout.on('data', (chunk) => {
      output += chunk;
    });
    child.stderr.on('data', (chunk) => {
      output += chunk;
    });
    // `close` comes only after both streams have ended, so `output` is complete here. A child
    // ended by a signal has the code null, which counts as failed.
    child.on('close', (code) => {
      const seconds = Math.round((Date.now() - start) / 1000);
      if (code !== 0) failures++;
      console.log(`${code === 0 ? '✓' : '✗'} ${name} (${seconds} s)`);
      // "format and lint" goes to `test-results/format-and-lint.log`, so two checks of one name
      // would overwrite each other.
      const log = `test-results/${name.replaceAll(' ', '-')}.log`;
      writeFileSync(log, output);
      if (code !== 0) console.log(`${failuresIn(output)}\nThe whole output: ${log}\n`);
      else if (show)
        console.log(
          output
            .split('\n')
            .filter((line) => /^(Tests:|Test Suites:|\s+\d+ (passed|failed))/.test(line))
            .join('\n'),
        );
      resolve(code === 0);
    });
  });
}

/** One after the other: they share the bundler's cache. */
async function build() {
  const isBuilt = await run('application for the browser', 'npx expo export -p web --output-dir dist/web', {
    // The end-to-end tests try forms in it.
    settings: { EXPO_PUBLIC_GALLERY: 'true' },
  });
  // The end-to-end tests open the screens on it too.
  await run('application for the phone', 'npx tsx scripts/phone/check.ts');
  // Only the browser build decides about the end-to-end tests. A failure here or in the phone
  // check still raises `failures` and thereby the exit code.
  await run('configuration of the phone build', 'node scripts/prebuild.mjs');
  return isBuilt;
}

mkdirSync('test-results', { recursive: true });
// Awaited alone, before anything starts side by side; when it fails, nothing else runs.
if (!(await run('types from the schema', 'npm run -s codegen'))) process.exit(1);
/**
 * With `--quick` the first entry is simply false.
 */
const [isBuilt] = await Promise.all([
  !values.quick && build(),
  run('format and lint', 'npx biome check --error-on-warnings --diagnostic-level=warn .'),
  run('types', 'npx tsc --noEmit'),
  run('unit and component tests', `npx jest --maxWorkers=${workers}`, { show: true }),
]);
// These have the machine to themselves.
if (isBuilt)
  await run('end-to-end tests', 'npx playwright test', { show: true, settings: { PHONE_IS_BUILT: '1' } });
// Checks that were skipped never reached `run`, so they are in neither number.
console.log(`\nChecks: ${checks - failures} passed, ${failures} failed`);
process.exit(failures === 0 ? 0 : 1);
