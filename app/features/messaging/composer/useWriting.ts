import { type RefObject, useEffect, useRef, useState } from 'react';
import { DeviceHooks } from '#/core/DeviceHooks';
import type { TextFieldHandle } from '#/form/fields/TextField';
import { keyboard } from '#/platform/keyboard';

/** Android shows no keyboard for a focus that comes while the photo library is still closing. */
const pickerClosingTime = 750;

/**
 * Whether somebody is writing: the soft keyboard is up or, as with a hardware keyboard, the focus is in the composer.
 * `focusEvents` go on the composer and on its input.
 */
export function useWriting(input: RefObject<TextFieldHandle | null>) {
  const isKeyboardShown = DeviceHooks.useKeyboardListener();
  const [hasFocus, setHasFocus] = useState(false);
  const [isBackFromPicker, setBackFromPicker] = useState(false);
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);

  // Android's back hides the keyboard and leaves the focus where it is.
  useEffect(() => keyboard.subscribe({ onShow: () => {}, onHide: () => input.current?.blur() }), [input]);
  useEffect(() => () => clearTimeout(leaving.current), []);

  useEffect(() => {
    if (!isBackFromPicker) return;
    if (isKeyboardShown) return setBackFromPicker(false);
    const timer = setTimeout(() => {
      setBackFromPicker(false);
      keyboard.dismiss();
      input.current?.focus();
    }, pickerClosingTime);
    return () => clearTimeout(timer);
  }, [isBackFromPicker, isKeyboardShown, input]);

  return {
    isWriting: isKeyboardShown || hasFocus,
    resumeAfterPicker() {
      input.current?.focus();
      setBackFromPicker(true);
    },
    focusEvents: {
      onFocus() {
        clearTimeout(leaving.current);
        setHasFocus(true);
      },
      // The focus may be on its way to one of the buttons, which must still be there then.
      onBlur() {
        clearTimeout(leaving.current);
        leaving.current = setTimeout(() => setHasFocus(false));
      },
    },
  };
}
