import { useEffect, useState } from 'react';
import { useLatest } from '#/core/useLatest';

/** For rows of which one at a time shows its picker, and none while the form is sent. Gives each row its properties. */
export function useOnePickerOpen<Name extends string>(
  submitting: boolean,
  onShow: { [Each in Name]?: (() => void) | undefined },
) {
  const [open, setOpen] = useState<Name>();
  useEffect(() => {
    if (submitting) setOpen(undefined);
  }, [submitting]);

  const tell = useLatest((name: Name) => onShow[name]?.());
  useEffect(() => {
    if (open) tell(open);
  }, [open]);

  return (name: Name) => ({
    showPicker: open === name,
    onPress: () => {
      if (!submitting) setOpen(open === name ? undefined : name);
    },
  });
}
