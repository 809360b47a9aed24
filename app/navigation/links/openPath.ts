import { PageHold } from '#/core/PageHold';

/** Patterns and what they open. A part that begins with a colon stands for any text, which the action gets. */
export type PathTable = readonly (readonly [pattern: string, open: (value: string) => void])[];

/** Runs what the path opens. False when no pattern fits it. */
export function openPath(table: PathTable, path: string): boolean {
  const parts = path.split('/');
  for (const [pattern, open] of table) {
    const wanted = pattern.split('/');
    const isOpen = (part: string) => part.startsWith(':');
    if (
      wanted.length !== parts.length ||
      !wanted.every((part, index) => isOpen(part) || part === parts[index])
    )
      continue;
    PageHold.whenFree(() => open(parts[wanted.findIndex(isOpen)] ?? ''));
    return true;
  }
  return false;
}
