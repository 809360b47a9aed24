/*
 * Compares starts of the application's phone bundle with starts of a floor application, each in a
 * process of its own that runs `phone/start.ts`. `run` builds both bundles and that program, then
 * has `use` fill two homes with saved data from a server in this process. `compare` starts the
 * bundles by turns and reports medians and their ratio. The homes must be complete before they are
 * compared, because `start` works on copies of them.
 */
import { spawn, spawnSync } from 'node:child_process';
import { cpSync, mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { buildSync } from 'esbuild';
import type { Company } from '#server/core/company';
import { startServer } from '#server/start';
import type { Row } from '../bench';
import { bundle, bundleForPhone, compileApplication, compileParts } from '../phone/compile';
import { generate } from './grid';
import { median, root } from './harness';
import type { Rows, Start, StartOptions } from './phone/start';

const folder = mkdtempSync(join(tmpdir(), 'norvik-bench-phone-'));
process.on('exit', () => rmSync(folder, { recursive: true, force: true }));

const runs = 5;

/** V8 without its compilers, and with all its work on one thread. */
const interpreted = ['--jitless', '--single-threaded'];

/** A copy, which no other run replaces. */
function takeApplication(): string {
  compileApplication();
  // The start program keeps its compiled code beside the script. In this new folder there is none
  // yet, so the first start for each text makes it and the later ones load it.
  cpSync(dirname(bundle), join(folder, 'app'), { recursive: true });
  return join(folder, 'app/index.js');
}

/** The floor application, compiled as the application is. */
function compileFloor(): string {
  const made = join(folder, 'floor');
  mkdirSync(made);
  bundleForPhone(join(__dirname, 'floor'), 'index.js', made);
  return join(made, 'index.js');
}

/** Beside the packages that it needs. */
function compileStart(): string {
  // The process id in the name keeps two benchmarks at the same time from overwriting each other's
  // program.
  const outfile = join(root, `dist/phone-parts/start-${process.pid}.cjs`);
  const entryPoints = [join(__dirname, 'phone/start.ts')];
  buildSync({ entryPoints, outfile, bundle: true, platform: 'node', format: 'cjs', packages: 'external' });
  process.on('exit', () => rmSync(outfile, { force: true }));
  return outfile;
}

type Given = Omit<StartOptions, 'nativeSide' | 'home'>;

export async function run(): Promise<Row[]> {
  const { nativeSide } = compileParts();
  const program = compileStart();
  const [app, floor] = [takeApplication(), compileFloor()];

  /** The phone of somebody who has seen a screen. */
  async function use(sample: string, until: string, prepare?: (company: Company) => void): Promise<string> {
    const home = mkdtempSync(join(folder, 'home-'));
    const dataDir = mkdtempSync(join(folder, 'data-'));
    const { url, company, stop } = await startServer({ port: 0, fresh: true, dataDir });
    company.store.allOrNothing(() => prepare?.(company));
    const server = new URL(url).host.replace('localhost', '127.0.0.1');
    const options: StartOptions = { script: app, nativeSide, home, until, sample, server };
    // Not in step, since the server answers from this process.
    await new Promise((resolve) =>
      spawn(process.execPath, [program, JSON.stringify(options)], { timeout: 60_000 }).on('exit', resolve),
    );
    // Not before the child has exited, since it loads from this server what it saves in `home`.
    await stop();
    return home;
  }

  function start(given: Given, savedIn?: string): Start[] {
    // It changes what is stored.
    const home = join(folder, 'home');
    // Each start gets the same saved data again, or an empty phone if there is none to copy.
    rmSync(home, { recursive: true, force: true });
    if (savedIn) cpSync(savedIn, home, { recursive: true });
    const options: StartOptions = { ...given, nativeSide, home };
    const { stdout, stderr } = spawnSync(
      process.execPath,
      [...interpreted, program, JSON.stringify(options)],
      { encoding: 'utf8', timeout: 60_000 },
    );
    // The program prints only after it has measured everything, so empty output means that it
    // failed or ran out of time.
    if (!stdout) throw new Error(`"${given.until}" doesn't show.\n${stderr}`);
    return JSON.parse(stdout);
  }

  /** By turns, so that other work on the machine slows both alike. */
  function compare(names: string[], given: Omit<Given, 'script'>, savedIn?: string, floorRows?: Rows): Row[] {
    const own: Start[][] = [];
    const least: Start[][] = [];
    // Six starts of each, of which the first is dropped, so that the median is taken over five.
    for (let run = 0; run <= runs; run++) {
      own.push(start({ ...given, script: app }, savedIn));
      least.push(start({ script: floor, until: 'Sign In', rows: floorRows }));
    }
    // `part` is the place in what one start returns: a single entry for a plain start, and with
    // `rows` the opening, the longest task and the scrolled row, in that order. The names must
    // follow it.
    return names.map((name, part) => {
      // The first start of each has compiled.
      const middle = (starts: Start[][], kind: keyof Start) =>
        median(starts.slice(1).map((each) => each[part]![kind]));
      const [cpu, floorCpu] = [middle(own, 'cpu'), middle(least, 'cpu')];
      // Views per scrolled row are an average over 20 rows and can be fractions.
      const [views, floorViews] = [middle(own, 'views'), middle(least, 'views')].map(Math.round);
      const say = (time: number) => `${time.toFixed(time < 10 ? 1 : 0)} ms`;
      return {
        name,
        value: `${say(cpu)}, ${(cpu / floorCpu).toFixed(2)} × the floor application's ${say(floorCpu)}; ${views} native views instead of ${floorViews}`,
      };
    });
  }

  const home = await use('home/HOME_SCREEN-employee', "Today's Tasks");
  const grid = await use('week/SHIFTS_SCHEDULE_SCREEN-owner', 'W0', generate(60));
  // The floor gets the same text and row height, so both lists are scrolled by equal distances:
  // row 20 lies at 1680.
  const gridRows = { route: 'SHIFTS_SCHEDULE_SCREEN', until: 'W0', height: 84 };
  return [
    ...compare(["The phone's script, to the first screen"], { until: 'Sign In' }),
    ...compare(['The same, to the home of an employee, from saved data'], { until: "Today's Tasks" }, home),
    ...compare(
      [
        'The week grid, from saved data to the first rows',
        '  the longest that a press waits after that',
        '  a row that scrolls in',
      ],
      { until: 'Scheduler', rows: gridRows },
      grid,
      { ...gridRows, route: 'Rows' },
    ),
  ];
}
