// A `.graphql` file that was renamed or removed leaves its types behind, and they no longer compile.
import { existsSync, readdirSync, rmSync } from 'node:fs';
import { resolve } from 'node:path';

const app = resolve(import.meta.dirname, '../../app');
const withoutDocument = /(schema|scalars|richTextPage)\.generated\.ts$/;

for (const name of readdirSync(app, { recursive: true })) {
  if (!name.endsWith('.generated.ts') || withoutDocument.test(name)) continue;
  const file = resolve(app, name);
  if (!existsSync(file.replace(/generated\.ts$/, 'graphql'))) rmSync(file);
}
