// Measures what must stay fast. Each file in bench/ gives its rows; ratios are taken within one run, since machines
// differ. `npm run bench -- state` runs one of them; with `--reuse` the last run's builds are measured again.
import { readdirSync } from 'node:fs';
import { join } from 'node:path';

export type Row = { name: string; value: string };

async function main(): Promise<void> {
  const wanted = process.argv.slice(2).filter((word) => word !== '--reuse');
  const folder = join(__dirname, 'bench');
  for (const file of readdirSync(folder).sort()) {
    const name = file.replace(/\.ts$/, '');
    if (!file.endsWith('.ts') || name === 'harness') continue;
    if (wanted.length > 0 && !wanted.includes(name)) continue;
    const { run } = (await import(join(folder, file))) as { run: () => Promise<Row[]> };
    try {
      for (const { name: what, value } of await run()) console.log(`${what.padEnd(72)} ${value}`);
    } catch (error) {
      // The others are still worth their figures.
      console.error(`${name} failed:`, error);
      process.exitCode = 1;
    }
  }
}

void main();
