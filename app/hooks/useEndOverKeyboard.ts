import { useEffect, useRef, useState } from 'react';
import { keyboard } from '#/platform/keyboard';
import type { ScrolledPage } from '#/ui/keyboard/PageScroll';

function showEnd(page: ScrolledPage): void {
  const field = keyboard.getField();
  const content = page.getInnerViewRef();
  // No further than to the field: on a small phone it would go out of sight. Nothing scrolls beyond the end.
  if (field && content) field.measureLayout(content, (_left, top) => page.scrollTo({ y: top }));
  else page.scrollToEnd();
}

/** The ref of a scroll view whose end, where its button is, comes into view once the keyboard is open. */
export function useEndOverKeyboard(delay = 350) {
  const scrollView = useRef<ScrolledPage>(null);
  const [isKeyboardUp, setKeyboardUp] = useState(false);
  useEffect(
    () => keyboard.subscribe({ onShow: () => setKeyboardUp(true), onHide: () => setKeyboardUp(false) }),
    [],
  );
  useEffect(() => {
    if (!isKeyboardUp) return;
    const timer = setTimeout(() => scrollView.current && showEnd(scrollView.current), delay);
    return () => clearTimeout(timer);
  }, [isKeyboardUp, delay]);
  return scrollView;
}
