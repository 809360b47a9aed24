import { useEffect, useInsertionEffect } from 'react';
import type { ModalProps } from 'react-native';
import { useLatest } from '#/core/useLatest';
import { back } from '#/platform/back';
import type { ModalKeys } from '#/ui/overlays/useModalKeys';

/** Gives the focus back to what opened the modal, unless it has gone elsewhere by then. */
function useFocusReturn(isShown: boolean) {
  // Earlier than any effect in which the content may take the focus.
  useInsertionEffect(() => {
    if (!isShown) return undefined;
    const opener = document.activeElement as HTMLElement | null;
    return () => {
      // A modal that fades keeps the focus until it is gone.
      setTimeout(() => {
        const isLost = !document.activeElement || document.activeElement === document.body;
        if (isLost && opener?.isConnected) opener.focus({ preventScroll: true });
      }, 300);
    };
  }, [isShown]);
}

/**
 * Here a modal would ask at the end of a key press, when the screen behind it has long gone back, and the modal below
 * it would ask as well.
 */
export function useModalKeys({ isShown, onBack }: ModalKeys): Pick<ModalProps, 'onRequestClose'> {
  useFocusReturn(isShown);
  const goBack = useLatest(() => {
    onBack?.();
    return true;
  });
  useEffect(() => (isShown ? back.subscribe(goBack) : undefined), [isShown]);
  return {};
}
