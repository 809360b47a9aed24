// Measures what must stay fast. Each file in bench/ gives its rows; ratios are taken within one run, since machines
// differ. `npm run bench -- state` runs one of them; with `--reuse` the last run's builds are measured again.
import { readdirSync } from 'node:fs';
import { join } from 'node:path';

export type Row = { name: string; value: string };

async function main(): Promise<void> {
  const wanted = process.argv.slice(2).filter((word) => word !== '--reuse');
  const folder = join(__dirname, 'bench');
  const benches = readdirSync(folder)
    .filter((file) => file.endsWith('.ts') && file !== 'harness.ts')
    .map((file) => file.replace(/\.ts$/, ''))
    .sort();
  const unknown = wanted.filter((name) => !benches.includes(name));
  if (unknown.length > 0) throw new Error(`There is no ${unknown.join(', ')}, but ${benches.join(', ')}.`);
  for (const name of wanted.length > 0 ? wanted : benches) {
    const { run } = (await import(join(folder, `${name}.ts`))) as { run: () => Promise<Row[]> };
    try {
      for (const { name: what, value } of await run()) console.log(`${what.padEnd(72)} ${value}`);
    } catch (error) {
      // The others are still worth their figures.
      console.error(`${name} failed:`, error);
      process.exitCode = 1;
    }
  }
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
