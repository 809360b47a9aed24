import { InteractionManager, type LayoutChangeEvent, View, type ViewProps } from 'react-native';

// Without a deadline, lists render further rows only when the browser reports idle time, and after a turn of the wheel
// it may report none for minutes: the list would end after its first rows.
InteractionManager.setDeadline(50);

type Measured = LayoutChangeEvent['nativeEvent'] & { target: HTMLElement };

/** A sticky row stands in a wrapper that moves, so its place in the list is where the row above ends. */
function correctPlace({ layout, target }: Measured) {
  const wrapper = target.parentElement;
  if (!wrapper || getComputedStyle(wrapper).position !== 'sticky') return;
  const above = wrapper.previousElementSibling as HTMLElement | null;
  layout.y = above ? above.offsetTop + above.offsetHeight : 0;
}

export function ListCell({ onLayout, ...props }: ViewProps) {
  function tell(event: LayoutChangeEvent) {
    const measured = event.nativeEvent as Measured;
    correctPlace(measured);
    // The list may render at once, which the browser calls an error while it tells of sizes.
    setTimeout(() => measured.target.isConnected && onLayout?.(event));
  }
  return <View {...props} onLayout={onLayout && tell} />;
}
