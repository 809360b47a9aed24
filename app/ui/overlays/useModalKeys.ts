import type { ModalProps } from 'react-native';

export type ModalKeys = {
  isShown: boolean;
  /** The phone's back key. Without it the modal stays, and nothing behind it goes back either. */
  onBack?: () => void;
};

/** The platform tells a modal itself that its back key was pressed. */
export function useModalKeys({ onBack }: ModalKeys): Pick<ModalProps, 'onRequestClose'> {
  return { onRequestClose: onBack };
}
