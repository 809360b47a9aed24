import { useCallback, useRef } from 'react';
import { InteractionManager, type LayoutChangeEvent, StyleSheet, type ViewProps } from 'react-native';
import { toDomStyle } from '#/ui/theme/toDomStyle.web';

// Without a deadline, lists render further rows only when the browser reports idle time, and after a turn of the wheel
// it may report none for minutes: the list would end after its first rows.
InteractionManager.setDeadline(50);

/** A sticky row stands in a wrapper that moves, so its place in the list is where the row above ends. */
function topOf(cell: HTMLElement): number {
  const wrapper = cell.parentElement;
  if (!wrapper || getComputedStyle(wrapper).position !== 'sticky') return cell.offsetTop;
  const above = wrapper.previousElementSibling as HTMLElement | null;
  return above ? above.offsetTop + above.offsetHeight : 0;
}

const listeners = new WeakMap<Element, { current: ViewProps['onLayout'] }>();

// All rows are measured before the list hears of any: it may render at once, and the next would need a new layout.
const observer = new ResizeObserver((entries) =>
  setTimeout(() => {
    const cells = entries.map(({ target }) => target as HTMLElement).filter((cell) => cell.isConnected);
    const measured = cells.map((cell) => ({
      cell,
      layout: { x: cell.offsetLeft, y: topOf(cell), width: cell.offsetWidth, height: cell.offsetHeight },
    }));
    for (const { cell, layout } of measured)
      listeners.get(cell)?.current?.({ nativeEvent: { layout } } as LayoutChangeEvent);
  }),
);

/**
 * Bare elements: the list renders every cell again whenever it adds or drops one. The outer one is a block, or the
 * browser would lay out all cells for one that changes.
 */
export function ListCell({ style, onLayout, children }: ViewProps) {
  const listener = useRef(onLayout);
  listener.current = onLayout;
  const observe = useCallback((cell: HTMLDivElement) => {
    if (!listener.current) return;
    listeners.set(cell, listener);
    observer.observe(cell);
    return () => observer.unobserve(cell);
  }, []);
  return (
    <div ref={observe} {...toDomStyle(styles.cell, style)}>
      <div {...toDomStyle(styles.content)}>{children}</div>
    </div>
  );
}

const styles = StyleSheet.create({
  cell: { flexShrink: 0, minWidth: 0, minHeight: 0, position: 'relative', zIndex: 0 },
  content: { display: 'flex', flexDirection: 'column' },
});
