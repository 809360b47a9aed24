import { NavigationContext } from '@react-navigation/native';
import {
  type ReactNode,
  type RefObject,
  useCallback,
  useContext,
  useState,
  useSyncExternalStore,
} from 'react';
import { Modal } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { t } from '#/i18n/I18n';
import { reach } from '#/ui/controls/reach';
import { KeyboardArea } from '#/ui/keyboard/KeyboardArea';
import { ListBoundary } from '#/ui/overlays/ListBoundary';
import { RootInput } from '#/ui/overlays/RootInput';
import { TapShield } from '#/ui/overlays/TapShield';
import { type ModalKeys, useModalKeys } from '#/ui/overlays/useModalKeys';
import { NorkFlashMessage } from '#/ui/status/NorkFlashMessage';
import { NorkStyles } from '#/ui/theme/NorkStyles';

type Props = ModalKeys & {
  children: ReactNode;
  animation?: 'none' | 'fade' | 'slide';
  /** Still to be seen, but on its way out. */
  isClosing?: boolean;
  /** Where its header ends, if not where a page's would: error banners stand below it. */
  headerEnd?: RefObject<number | undefined>;
};

/** Whether the screen around is the one in front. Outside of any screen it always is. */
function useIsInFront(): boolean {
  const navigation = useContext(NavigationContext);
  const subscribe = useCallback(
    (onChange: () => void) => {
      const listeners = [
        navigation?.addListener('focus', onChange),
        navigation?.addListener('blur', onChange),
      ];
      return () => {
        for (const remove of listeners) remove?.();
      };
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}

/**
 * What covers the whole screen, its headers and tabs included. It stands in its place of the tree, so that its content
 * can navigate as the screen can. It is hidden while another screen is in front of its own.
 */
export function ModalLayer({
  isShown: isWanted,
  isClosing = false,
  onBack,
  animation = 'none',
  headerEnd,
  children,
}: Props) {
  // One that is closing has to get to the end of its animation.
  const isShown = (useIsInFront() || isClosing) && isWanted;
  TapShield.useRaise(isShown && !isClosing);

  // What fades away can be opened again before it is gone, and then starts anew.
  const [opening, setOpening] = useState({ isShown, count: 0 });
  if (isShown !== opening.isShown) setOpening({ isShown, count: opening.count + (isShown ? 1 : 0) });

  return (
    <Modal
      aria-label={t('accessibility.dialog')}
      visible={isShown}
      transparent
      animationType={animation}
      statusBarTranslucent
      navigationBarTranslucent
      {...useModalKeys({ isShown, onBack })}
    >
      <GestureHandlerRootView
        style={NorkStyles.flex}
        {...RootInput.props}
        // What fades or slides away isn't pressed any more.
        {...reach.only(isShown && !isClosing)}
      >
        <KeyboardArea>
          <ListBoundary key={opening.count}>{children}</ListBoundary>
          <TapShield />
          {/* Must not be taken along by a modal that leaves. */}
          {isShown && !isClosing && <NorkFlashMessage headerEnd={headerEnd} />}
        </KeyboardArea>
      </GestureHandlerRootView>
    </Modal>
  );
}
