// Runs end-to-end tests on the application as it stands in the folder, without a build: the bundler of `npm start`
// serves it. Each run has a server and a results folder of its own, so several can run side by side.
import { spawnSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { resolve } from 'node:path';

const root = resolve(import.meta.dirname, '..');

async function findBundler() {
  try {
    const address = readFileSync(resolve(root, '.data/bundler'), 'utf8');
    await fetch(`${address}/status`);
    return address;
  } catch {
    console.error('The application is not running: start it with `npm start`.');
    process.exit(1);
  }
}

const { status } = spawnSync(
  process.execPath,
  ['node_modules/@playwright/test/cli.js', 'test', ...process.argv.slice(2)],
  {
    cwd: root,
    stdio: 'inherit',
    env: {
      ...process.env,
      NORVIK_BUNDLER: await findBundler(),
      NORVIK_RESULTS: `test-results/${process.pid}`,
    },
  },
);
process.exit(status ?? 1);
