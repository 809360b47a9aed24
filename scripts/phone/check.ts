// Compiles the application as a release for a phone does, and starts it: before anything else is tried on a phone.
import { spawnSync } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { bundle, compileApplication, root } from './compile';
import { startPhone } from './phone';

/** See docs/speed.md before raising it. */
const mostModules = 1100;
const onDemand = /\/Translation(De|Es|Fr|Vi)\.|richTextPage|tentap-editor/;
const parts = join(root, 'dist/phone-parts');
export const moduleList = join(parts, 'modules.txt');

/** The compiler refuses what the phone's engine can't run, such as some regular expressions. */
function compileForEngine(): void {
  const systems: Partial<Record<string, string>> = {
    'linux x64': 'linux64-bin',
    'darwin x64': 'osx-bin',
    'darwin arm64': 'osx-bin',
    'win32 x64': 'win64-bin',
  };
  const system = systems[`${process.platform} ${process.arch}`];
  if (!system) {
    // So it is on Linux with ARM. The rest is checked all the same.
    console.log(`Not compiled: there is no compiler for ${process.platform} ${process.arch}.`);
    return;
  }
  const compiler = join(root, 'node_modules/hermes-compiler/hermesc', system, 'hermesc');
  const { status, stderr } = spawnSync(compiler, [
    '-emit-binary',
    '-w',
    '-O0',
    '-out',
    join(parts, 'index.hbc'),
    bundle,
  ]);
  if (status !== 0) throw new Error(String(stderr));
}

function checkFirstModules(modules: string[]): void {
  writeFileSync(moduleList, modules.join('\n'));
  const early = modules.find((file) => onDemand.test(file));
  if (early)
    throw new Error(`${early} runs before the first screen: ${moduleList} shows what has loaded it.`);
  if (modules.length > mostModules)
    throw new Error(
      `${modules.length} modules run before the first screen, ${mostModules} may: see ${moduleList}.`,
    );
}

const isEnciphered = (text: string) =>
  Buffer.from(text, 'base64').subarray(0, 8).equals(Buffer.from('Salted__'));

async function main(): Promise<void> {
  mkdirSync(parts, { recursive: true });
  compileApplication();
  compileForEngine();
  // Nothing answers there: the first screen needs no server.
  const phone = await startPhone({ server: 'server.invalid' });
  try {
    await phone.waitFor('Sign In');
    const faults = await phone.takeFaults();
    if (faults.length > 0) throw new Error(faults.join('\n'));
    const saved = await phone.storedTexts();
    if (saved.length === 0) throw new Error('The application saves nothing.');
    if (!saved.every(isEnciphered)) throw new Error('What is saved on the phone can be read by others.');
    checkFirstModules(await phone.firstModules());
  } finally {
    phone.discard();
  }
}

main().catch((error) => {
  console.error(error.message);
  process.exitCode = 1;
});
