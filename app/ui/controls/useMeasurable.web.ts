import { type Ref, useImperativeHandle, useRef } from 'react';
import type { Measurable } from '#/ui/controls/PlainButton';

/** The ref for a bare element, which `ref` then measures as it would a `View`. */
export function useMeasurable<Tag extends HTMLElement>(ref: Ref<Measurable> | undefined) {
  const element = useRef<Tag>(null);
  useImperativeHandle(
    ref,
    () => ({
      measureInWindow(tell) {
        const box = element.current?.getBoundingClientRect();
        if (box) tell(box.x, box.y, box.width, box.height);
      },
    }),
    [],
  );
  return element;
}
