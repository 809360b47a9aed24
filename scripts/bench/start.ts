import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import type { Row } from '../bench';
import { compareStarts, reusesBuilds, root, type Timing, withPhone } from './harness';

/** From the address to the first screen, in a browser that has never seen it. */
const measureStart = (project: string) =>
  withPhone({ project }, ({ page, start, time }) => time(start, page.getByText('Sign In', { exact: true })));

/** The files that the phone's bundle runs before its first screen. */
function listModules(): string[] {
  const list = join(root, 'dist/phone-parts/modules.txt');
  if (!(reusesBuilds && existsSync(list))) {
    rmSync(list, { force: true });
    // It also fails over too many modules, and then the count is wanted all the more.
    const { stderr } = spawnSync('npx tsx scripts/phone/check.ts', { cwd: root, shell: true });
    if (!existsSync(list)) throw new Error(String(stderr));
  }
  return readFileSync(list, 'utf8').split('\n');
}

export async function run(): Promise<Row[]> {
  const app: Timing[] = [];
  const floor: Timing[] = [];
  // By turns, so that other work on the machine slows both alike.
  for (let run = 0; run < 9; run++) {
    app.push(await measureStart(root));
    floor.push(await measureStart(join(__dirname, 'floor')));
  }
  const modules = listModules();
  const own = modules.filter((file) => file.startsWith('app/'));
  return [
    ...compareStarts('Start in a browser, to the first screen', app, floor),
    {
      name: "Modules that the phone's bundle runs before its first screen",
      value: `${modules.length}, ${own.length} of them ours`,
    },
  ];
}
