import { useCallback, useEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { PageHold } from '#/core/PageHold';
import { t } from '#/i18n/I18n';
import { type AlertButton, alert } from '#/platform/alert';
import { crashReports } from '#/platform/crashReports';
import { deviceFacts } from '#/platform/deviceFacts';
import { keyboard } from '#/platform/keyboard';

type Confirmation = {
  title?: string;
  message?: string;
  confirmText?: string;
  onConfirm: () => void;
  confirmStyle?: AlertButton['style'];
  cancelText?: string;
  cancelStyle?: AlertButton['style'];
  onCancel?: () => void;
};

let endLastHold = () => {};

/**
 * The page of a push message waits for the answer. The phone's dialog would stay over it, and seem to ask about its
 * record.
 */
function confirm({ title = '', message = '', onConfirm, onCancel, ...options }: Confirmation) {
  // One that vanished with its window, as when a phone is unfolded, was never answered.
  endLastHold();
  const endHold = PageHold.take();
  endLastHold = endHold;
  const answer = (react?: () => void) => () => {
    endHold();
    react?.();
  };
  alert.show(title, message, [
    { text: options.confirmText ?? t('confirm'), style: options.confirmStyle, onPress: answer(onConfirm) },
    {
      text: options.cancelText ?? t('cancel'),
      style: options.cancelStyle ?? 'cancel',
      onPress: answer(onCancel),
    },
  ]);
}

/** Gives the function that opens the platform's own dialog with two buttons. */
const useConfirmation = () => confirm;

const confirmDeletion = (question: Omit<Confirmation, 'confirmText' | 'confirmStyle'>) =>
  confirm({ ...question, confirmText: t('delete'), confirmStyle: 'destructive' });

/** The same dialog, with a red "Delete". */
const useDeleteConfirmation = () => confirmDeletion;

const _4_GB = 4;
const gb_of_bytes = (bytes: number) => bytes / 1024 / 1024 / 1024;

/** Too weak to load again in the background; every phone is until it has told its memory. */
function useIsSlowDevice(): boolean {
  const [isSlow, setSlow] = useState(true);
  useEffect(() => {
    deviceFacts.getTotalMemory().then((bytes) => setSlow(gb_of_bytes(bytes) <= _4_GB), crashReports.report);
  }, []);
  return isSlow;
}

/** The handler of a list's pull gesture, and whether the pull's indicator shows: until what it started has ended. */
function usePullToRefresh<Result>(refetch: () => Result, loading: boolean) {
  const [isRefreshing, setRefreshing] = useState(false);
  useEffect(() => {
    if (!loading) setRefreshing(false);
  }, [loading]);
  const pullToRefresh = (): Result => {
    setRefreshing(true);
    const result = refetch();
    // A refetch that fails at once never raises the caller's flag.
    const end = () => setRefreshing(false);
    if (result instanceof Promise) result.then(end, end);
    return result;
  };
  return [pullToRefresh, isRefreshing] as const;
}

function useKeyboardHeight(): number {
  const [height, setHeight] = useState(0);
  useEffect(() => keyboard.subscribe({ onShow: setHeight, onHide: () => setHeight(0) }), []);
  return height;
}

/** From when the keyboard begins to come up: what makes way for it must not ride up on it. */
function useKeyboardListener(): boolean {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    const show = () => setShown(true);
    return keyboard.subscribe({ onRise: show, onShow: show, onHide: () => setShown(false) });
  }, []);
  return isShown;
}

function useScrollViewScrollToEnd() {
  const scrollView = useRef<ScrollView>(null);
  const scrollToEnd = useCallback(() => scrollView.current?.scrollToEnd(), []);
  return [scrollView, scrollToEnd] as const;
}

export const DeviceHooks = {
  useConfirmation,
  useDeleteConfirmation,
  useIsSlowDevice,
  _4_GB,
  gb_of_bytes,
  usePullToRefresh,
  useKeyboardHeight,
  useKeyboardListener,
  useScrollViewScrollToEnd,
  useNavigationHeaderHeight: () => 56,
};
