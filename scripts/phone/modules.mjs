// Notes which modules of the phone's bundle run.
import { readFileSync } from 'node:fs';

/**
 * Call it before the script runs in this context. Gives a function that lists the files that have run so far, by the
 * names that the source map beside the script has for them.
 */
export function followModules(context, script) {
  const { sources } = JSON.parse(readFileSync(`${script}.map`, 'utf8'));
  const ran = [];
  let defined = 0;
  let define;
  function defineAndNote(factory, ...rest) {
    const index = defined++;
    const run = (...args) => {
      ran.push(index);
      factory(...args);
    };
    define(run, ...rest);
  }
  // Metro's runtime puts its function for defining a module here.
  Object.defineProperty(context, '__d', {
    get: () => defineAndNote,
    set: (value) => {
      define = value;
    },
  });
  // The map lists the polyfills first, then the modules in the order in which they are defined.
  return () => ran.map((index) => sources.at(index - defined).replace(/^[/\0]/, ''));
}
