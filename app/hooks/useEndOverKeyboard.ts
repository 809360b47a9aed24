import { useEffect } from 'react';
import { DeviceHooks } from '#/core/DeviceHooks';

/** The ref of a scroll view whose end, where its button is, comes into view once the keyboard is open. */
export function useEndOverKeyboard(delay = 350) {
  const [scrollView, scrollToEnd] = DeviceHooks.useScrollViewScrollToEnd();
  const isKeyboardShown = DeviceHooks.useKeyboardListener();
  useEffect(() => {
    if (!isKeyboardShown) return;
    const timer = setTimeout(scrollToEnd, delay);
    return () => clearTimeout(timer);
  }, [isKeyboardShown, scrollToEnd, delay]);
  return scrollView;
}
