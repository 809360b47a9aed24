// Compiles the application as the release build for a phone does, and starts it.
import { spawnSync } from 'node:child_process';
import { mkdirSync } from 'node:fs';

const folder = 'dist/android';
const script = `${folder}/index.js`;
const systems = { linux: 'linux64-bin', darwin: 'osx-bin', win32: 'win64-bin' };
const compiler = `node_modules/hermes-compiler/hermesc/${systems[process.platform]}/hermesc`;

// A release isn't made without a server. Nothing is sent to this one.
const env = {
  ...process.env,
  EXPO_PUBLIC_API_ENDPOINT: 'https://server.invalid/graphql',
  EXPO_PUBLIC_API_ENDPOINT_ANDROID: 'https://server.invalid/graphql',
  EXPO_PUBLIC_SOCKET_ENDPOINT_ANDROID: 'wss://server.invalid/cable',
};

mkdirSync(folder, { recursive: true });
for (const [command, ...options] of [
  [
    'npx expo export:embed --platform android --dev false --minify false --bytecode false --entry-file index.ts',
    `--bundle-output ${script} --sourcemap-output ${script}.map --assets-dest ${folder}`,
  ],
  // It refuses what the phone's engine can't run, such as some regular expressions.
  [compiler, `-emit-binary -w -O0 -out ${folder}/index.hbc ${script}`],
  ['node scripts/phone/start.mjs', script],
]) {
  const { status } = spawnSync([command, ...options].join(' '), { shell: true, stdio: 'inherit', env });
  if (status !== 0) process.exit(1);
}
