// Compiles what a phone consists of: the application as a release has it, and the stand-in for the rest.

import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  readdirSync,
  renameSync,
  rmSync,
  statSync,
  utimesSync,
  writeFileSync,
} from 'node:fs';
import { join, resolve } from 'node:path';
import { type BuildOptions, buildSync } from 'esbuild';

export const root = resolve(__dirname, '../..');

const compile = (file: string, options: BuildOptions): string =>
  buildSync({
    entryPoints: [join(__dirname, file)],
    bundle: true,
    write: false,
    logLevel: 'error',
    ...options,
  }).outputFiles![0]!.text;

/** What nobody can be running any more, in `dist/`: older states, and what a run that was ended has left half done. */
function removeOld(folder: string, names: RegExp): void {
  const yesterday = Date.now() - 24 * 60 * 60_000;
  for (const name of readdirSync(folder).filter((each) => names.test(each))) {
    const changed = statSync(join(folder, name), { throwIfNoEntry: false })?.mtimeMs;
    if (changed !== undefined && changed < yesterday)
      rmSync(join(folder, name), { recursive: true, force: true });
  }
}

/** Written under a name of its own, so that several runs don't disturb each other. */
function keep(text: string, name: string): string {
  const folder = join(root, 'dist/phone-parts');
  const file = join(folder, `${name}-${createHash('sha1').update(text).digest('hex').slice(0, 10)}.cjs`);
  if (existsSync(file)) return file;
  mkdirSync(folder, { recursive: true });
  removeOld(folder, /\.cjs/);
  writeFileSync(`${file}.${process.pid}`, text);
  renameSync(`${file}.${process.pid}`, file);
  return file;
}

/** The process that runs the application, and the script that stands in for the native side within it. */
export function compileParts() {
  const program = compile('process.ts', {
    platform: 'node',
    format: 'cjs',
    packages: 'external',
    sourcemap: 'inline',
  });
  const nativeSide = compile('native/index.ts', {
    format: 'iife',
    globalName: 'nativeSide',
    sourcemap: 'inline',
  });
  return { program: keep(program, 'process'), nativeSide: keep(nativeSide, 'native') };
}

// A release isn't made without a server. This one is wherever a phone is told to look for it.
const settings = {
  EXPO_PUBLIC_GALLERY: 'true',
  EXPO_PUBLIC_API_ENDPOINT: 'http://server.invalid/graphql',
  EXPO_PUBLIC_API_ENDPOINT_ANDROID: 'http://server.invalid/graphql',
  EXPO_PUBLIC_SOCKET_ENDPOINT_ANDROID: 'ws://server.invalid/cable',
};

const folder = join(root, 'dist/phone');
export const bundle = join(folder, 'index.js');

function isCurrent(): boolean {
  if (!existsSync(bundle)) return false;
  const { mtimeMs } = statSync(bundle);
  const sources = [
    'index.ts',
    'package.json',
    'babel.config.js',
    'metro.config.js',
    '.env.local',
    'scripts/babel',
  ];
  const files = ['app', 'assets'].flatMap((name) =>
    readdirSync(join(root, name), { recursive: true, encoding: 'utf8' }).map((file) => join(name, file)),
  );
  const isTest = (file: string) => /\.(test|sample)\.tsx?$|\.web\.tsx?$|\.graphql$/.test(file);
  // A file may go while others work.
  const changed = (file: string) => statSync(join(root, file), { throwIfNoEntry: false })?.mtimeMs ?? 0;
  return [...sources, ...files].every((file) => isTest(file) || changed(file) < mtimeMs);
}

/** Bundles what lies in a folder as a release for a phone has it. */
export function bundleForPhone(source: string, entry: string, folder: string, settings = {}): void {
  const script = join(folder, 'index.js');
  const { status, stderr, stdout } = spawnSync(
    process.execPath,
    [
      join(root, 'node_modules/expo/bin/cli'),
      ...['export:embed', '--platform', 'android', '--entry-file', entry],
      ...['--dev', 'false', '--minify', 'false', '--bytecode', 'false'],
      ...['--bundle-output', script, '--sourcemap-output', `${script}.map`, '--assets-dest', folder],
    ],
    {
      cwd: source,
      encoding: 'utf8',
      env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...settings },
    },
  );
  if (status !== 0)
    throw new Error(`The application can't be compiled for a phone:\n${(stdout + stderr).slice(-3000)}`);
}

/** The application as a release for a phone has it, if it has changed since the last time. */
export function compileApplication(): void {
  // `npm test` compiles it once, and tries that to the end, whatever is edited meanwhile.
  if (process.env.PHONE_IS_BUILT || isCurrent()) return;
  // Others may be running the one that is there.
  const made = `${folder}-${process.pid}`;
  mkdirSync(made, { recursive: true });
  const start = new Date();
  try {
    bundleForPhone(root, 'index.ts', made, settings);
  } catch (error) {
    rmSync(made, { recursive: true });
    throw error;
  }
  // What was saved meanwhile isn't in it.
  utimesSync(`${made}/index.js`, start, start);
  removeOld(join(root, 'dist'), /^phone-\d+$/);
  rmSync(folder, { recursive: true, force: true });
  try {
    renameSync(made, folder);
  } catch (error) {
    // Another run was quicker, with the same application.
    rmSync(made, { recursive: true });
    if (!existsSync(bundle)) throw error;
  }
}
