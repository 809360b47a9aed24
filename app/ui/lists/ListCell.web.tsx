import { InteractionManager, type LayoutChangeEvent, View, type ViewProps } from 'react-native';

// Without a deadline, lists render further rows only when the browser reports idle time, and after a turn of the wheel
// it may report none for minutes: the list would end after its first rows.
InteractionManager.setDeadline(50);

/** A sticky row is measured inside its wrapper here, so the list would take every section header to lie at its top. */
function withPlaceInList(event: LayoutChangeEvent): LayoutChangeEvent {
  const wrapper = (event.nativeEvent as { target?: HTMLElement }).target?.parentElement;
  if (!wrapper || getComputedStyle(wrapper).position !== 'sticky') return event;
  const above = wrapper.previousElementSibling as HTMLElement | null;
  const y = above ? above.offsetTop + above.offsetHeight : 0;
  return { ...event, nativeEvent: { layout: { ...event.nativeEvent.layout, y } } };
}

export function ListCell({ style, onLayout, children }: ViewProps) {
  return (
    <View style={style} onLayout={onLayout && ((event) => onLayout(withPlaceInList(event)))}>
      {children}
    </View>
  );
}
