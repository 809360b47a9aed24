import type { CSSProperties } from 'react';
import { StyleSheet } from 'react-native';

/** In the browser the module is also the function that turns styles into classes and an inline style. */
const resolve = StyleSheet as unknown as (styles: unknown[]) => [string, CSSProperties | null];

type DomStyle = { className: string; style: CSSProperties | undefined };

const known = new WeakMap<object, DomStyle & { base: object }>();

/** The props that give a bare element React Native styles. A style that is kept between renders is resolved once. */
export function toDomStyle(base: object, own?: unknown): DomStyle {
  const key = (own || base) as object;
  let entry = known.get(key);
  if (entry?.base !== base) {
    const [className, style] = resolve([base, own]);
    entry = { base, className, style: style ?? undefined };
    known.set(key, entry);
  }
  return { className: entry.className, style: entry.style };
}
