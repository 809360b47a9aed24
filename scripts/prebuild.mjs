// Lets Expo write the Android project into a copy of the repository, and throws it away: proof that the
// configuration and every native package's plugin fit together.
import { spawnSync } from 'node:child_process';
import { cpSync, existsSync, mkdtempSync, readdirSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

const root = join(import.meta.dirname, '..');
const copy = mkdtempSync(join(tmpdir(), 'norvik-prebuild-'));
const left = new Set([
  'node_modules',
  'dist',
  '.git',
  '.expo',
  '.data',
  '.look',
  'scratch',
  'android',
  'ios',
]);
for (const name of readdirSync(root)) {
  if (!left.has(name)) cpSync(join(root, name), join(copy, name), { recursive: true });
}
symlinkSync(join(root, 'node_modules'), join(copy, 'node_modules'), 'junction');
const { status } = spawnSync('npx', ['expo', 'prebuild', '-p', 'android', '--no-install'], {
  cwd: copy,
  stdio: 'inherit',
  shell: true,
  env: { ...process.env, CI: '1' },
});
const isWritten = existsSync(join(copy, 'android/app/src/main/AndroidManifest.xml'));
rmSync(copy, { recursive: true, force: true });
if (status === 0 && !isWritten) console.error('Expo wrote no Android project.');
process.exit(status === 0 && isWritten ? 0 : 1);
