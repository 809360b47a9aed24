import { type NavigationAction, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { t } from '#/i18n/I18n';
import { useClosePage } from '#/navigation/api/useClosePage';
import { alert } from '#/platform/alert';
import { UnsavedInput } from '#/ui/overlays/UnsavedInput';

type LeaveGuard = {
  /** Whether there is something to lose. A function is called at the moment of leaving. */
  when: boolean | (() => boolean);
  message: string;
  /** Adds the choice "Save". The screen stays until it calls `leave`. */
  onSave?: () => void;
  /** The screen is left unsaved, asked or not. It may navigate somewhere else in place of going back. */
  onDiscard?: () => void;
};

/**
 * Asks "Keep editing", "Discard" or "Save" before the screen is left: by the header's button, by Android's back, or by
 * a `navigate` that would close it. Gives `leave`, which goes without asking, and does nothing once the screen is gone.
 *
 *     const leave = useLeaveGuard({ when: form.hasInput, message: t('save_as_draft'), onSave: saveDraft });
 *     onCompleted: () => leave()                                  // back
 *     onCompleted: ({ id }) => leave(() => navigate('…', { id })) // somewhere else
 */
export function useLeaveGuard(guard: LeaveGuard): (go?: () => void) => void {
  const navigation = useNavigation();
  const { key } = useRoute();
  const closePage = useClosePage();
  const latest = useRef(guard);
  latest.current = guard;
  const state = useRef<'guarded' | 'released' | 'gone'>('guarded');

  useEffect(() => {
    const isOpen = () => navigation.getState()?.routes.some((route) => route.key === key);
    function discard(action: NavigationAction) {
      if (state.current === 'gone') return;
      state.current = 'released';
      latest.current.onDiscard?.();
      if (state.current === 'released') navigation.dispatch(action);
      // A screen below it may have held the action back.
      state.current = isOpen() ? 'guarded' : 'gone';
    }
    state.current = 'guarded';
    const unsubscribe = navigation.addListener('beforeRemove', (event) => {
      const { action } = event.data;
      // After a reset, such as a change of workspace, there is no screen to stay on.
      if (state.current !== 'guarded' || action.type === 'RESET') {
        state.current = 'gone';
        return;
      }
      event.preventDefault();
      const { when, message, onSave } = latest.current;
      if (!(typeof when === 'function' ? when() : when))
        return UnsavedInput.leave(key, () => discard(action));
      alert.show('', message, [
        { text: t('keep_editing'), style: 'cancel' },
        { text: t('discard'), style: 'destructive', onPress: () => discard(action) },
        ...(onSave ? [{ text: t('save'), onPress: () => latest.current.onSave?.() }] : []),
      ]);
    });
    return () => {
      unsubscribe();
      state.current = 'gone';
    };
  }, [navigation, key]);

  return useCallback(
    (go) => {
      if (state.current === 'gone') return;
      state.current = 'released';
      if (go) go();
      else closePage();
    },
    [closePage],
  );
}
