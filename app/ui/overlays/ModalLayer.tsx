import { Fragment, type ReactNode, useState } from 'react';
import { Modal } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardArea } from '#/ui/keyboard/KeyboardArea';
import { type ModalKeys, useModalKeys } from '#/ui/overlays/useModalKeys';
import { NorkFlashMessage } from '#/ui/status/NorkFlashMessage';
import { NorkStyles } from '#/ui/theme/NorkStyles';

type Props = ModalKeys & {
  children: ReactNode;
  animation?: 'none' | 'fade' | 'slide';
  /** Still to be seen, but on its way out. */
  isClosing?: boolean;
};

/**
 * What covers the whole screen, its headers and tabs included. It stands in its place of the tree, so that its content
 * can navigate as the screen can.
 */
export function ModalLayer({
  isShown,
  isClosing = false,
  onBack,
  onEscape,
  animation = 'none',
  children,
}: Props) {
  // What fades away can be opened again before it is gone, and then starts anew.
  const [opening, setOpening] = useState({ isShown, count: 0 });
  if (isShown !== opening.isShown) setOpening({ isShown, count: opening.count + (isShown ? 1 : 0) });

  return (
    <Modal
      visible={isShown}
      transparent
      animationType={animation}
      statusBarTranslucent
      navigationBarTranslucent
      {...useModalKeys({ isShown, onBack, onEscape })}
    >
      <GestureHandlerRootView style={NorkStyles.flex}>
        <KeyboardArea>
          <Fragment key={opening.count}>{children}</Fragment>
          {/* Must not be taken along by a modal that leaves. */}
          {isShown && !isClosing && <NorkFlashMessage />}
        </KeyboardArea>
      </GestureHandlerRootView>
    </Modal>
  );
}
