// Lets Expo write the Android project into a copy of the repository, and throws it away: proof that the
// configuration and every native package's plugin and manifest fit together.
import { spawnSync } from 'node:child_process';
import { cpSync, existsSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join } from 'node:path';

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
  'test-results',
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

const settingsIn = (manifest) => {
  const text = existsSync(manifest) ? readFileSync(manifest, 'utf8') : '';
  const tags = text.match(/<meta-data[^>]*>/g) ?? [];
  return tags.map((tag) => ({ name: /android:name\s*=\s*"([^"]*)"/.exec(tag)?.[1], tag }));
};

const manifest = join(copy, 'android/app/src/main/AndroidManifest.xml');
const isWritten = existsSync(manifest);
if (status === 0 && !isWritten) console.error('Expo wrote no Android project.');

// Gradle gives up when a package has a setting that ours has too, unless ours says that it is the one that counts.
const own = settingsIn(manifest).filter(({ tag }) => !tag.includes('tools:replace'));
const { dependencies } = JSON.parse(readFileSync(join(root, 'package.json'), 'utf8'));
const disputed = Object.keys(dependencies).flatMap((name) =>
  settingsIn(join(root, 'node_modules', name, 'android/src/main/AndroidManifest.xml'))
    .filter((setting) => own.some((other) => other.name === setting.name))
    .map((setting) => `${name} also sets ${setting.name} in its Android manifest.`),
);
for (const line of disputed) console.error(line);

// A newer template or plugin can quietly undo what the configuration asks for.
const promises = [
  [manifest, /SYSTEM_ALERT_WINDOW" tools:node="remove"/],
  [manifest, /gms\.permission\.AD_ID" tools:node="remove"/],
  ...['camera', 'location', 'wifi'].map((name) => [
    manifest,
    RegExp(`hardware\\.${name}" android:required="false"`),
  ]),
  [join(copy, 'android/gradle.properties'), /barcode-scanner-enabled=false/],
  [join(copy, 'android/app/src/main/res/values/strings.xml'), /supportsRTL"[^>]*>false/],
];
const broken = isWritten ? promises.filter(([file, line]) => !line.test(readFileSync(file, 'utf8'))) : [];
for (const [file, line] of broken) console.error(`${basename(file)} lacks ${line.source}`);

rmSync(copy, { recursive: true, force: true });
process.exit(status === 0 && isWritten && disputed.length + broken.length === 0 ? 0 : 1);
