// Follows which modules of the phone's bundle run, and puts something in the place of what one of them exports.
import { existsSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import type { Context } from 'node:vm';

type Exports = Record<string, unknown>;
type Factory = (...args: unknown[]) => void;
type Define = (factory: Factory, id: number, ...rest: unknown[]) => void;

export interface Modules {
  /** The files that have run so far, by the names that the source map beside the script has for them. */
  listRan: () => string[];
  /** What a file exports; it runs if it hasn't yet. */
  load: (file: string) => Exports;
}

/** The map is large, and its names alone are kept beside it. */
function readSources(script: string): string[] {
  const names = `${script}.names`;
  if (!existsSync(names)) {
    const { sources } = JSON.parse(readFileSync(`${script}.map`, 'utf8')) as { sources: string[] };
    writeFileSync(`${names}-${process.pid}`, JSON.stringify(sources));
    renameSync(`${names}-${process.pid}`, names);
  }
  return JSON.parse(readFileSync(names, 'utf8'));
}

/**
 * Call it before the script runs in this context. `replacements` are what a file exports instead of its own, by the end
 * of its name.
 */
export function followModules(
  context: Context,
  script: string,
  replacements: Record<string, Exports> = {},
): Modules {
  const sources = readSources(script);
  const ran: number[] = [];
  let defined = 0;
  let define: Define;
  const ids: number[] = [];
  // The map lists the polyfills first, then the modules in the order in which they are defined.
  const nameOf = (index: number) => sources.at(index - defined)!.replace(/^[/\0]/, '');
  let replaced: Map<number, [string, unknown][]> | undefined;
  const findReplaced = () =>
    new Map(
      Object.entries(replacements).map(([file, exports]) => {
        const index = sources.findIndex((source) => source.endsWith(file));
        return [index - sources.length + defined, Object.entries(exports)];
      }),
    );
  function defineAndNote(factory: Factory, id: number, ...rest: unknown[]) {
    const index = defined++;
    ids.push(id);
    define(
      (...args) => {
        ran.push(index);
        // All are defined when the first one runs.
        replaced ??= findReplaced();
        // Metro hands over: global, require, importDefault, importAll, module, exports.
        for (const [name, value] of replaced.get(index) ?? [])
          Object.defineProperty(args[5], name, { get: () => value, set() {} });
        factory(...args);
      },
      id,
      ...rest,
    );
  }
  // Metro's runtime puts its function for defining a module here.
  Object.defineProperty(context, '__d', {
    get: () => defineAndNote,
    set: (value: Define) => {
      define = value;
    },
  });
  return {
    listRan: () => ran.map(nameOf),
    load(file) {
      const index = sources.findIndex((source) => source.endsWith(file)) - sources.length + defined;
      if (ids[index] === undefined) throw new Error(`The bundle has no ${file}.`);
      return context.__r(ids[index]);
    },
  };
}
