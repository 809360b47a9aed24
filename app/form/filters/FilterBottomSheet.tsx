/*
 * Draws a filter in a sheet that has a single snap point, `height`. It holds no state: the caller
 * owns `isOpen`, and the header buttons just call back.
 */
import type { ReactElement } from 'react';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_BottomSheet } from '#/ui/overlays/Nork__UI_BottomSheet';

type Props = {
  isOpen: boolean;
  close: () => void;
  /**
   * The button calls this alone, so the sheet stays open unless the caller also closes it.
   */
  onReset: () => void;
  height: number;
  /**
   * For content that needs another height than the snap point; otherwise both are `height`.
   */
  contentHeight?: number;
  children: ReactElement;
};

/** A filter in a bottom sheet, under "Cancel" and "Reset". Its content scrolls, so only the header drags it. */
export function FilterBottomSheet({
  isOpen,
  close,
  onReset,
  height,
  contentHeight = height,
  children,
}: Props) {
  return (
    <Nork__UI_BottomSheet
      isOpen={isOpen}
      close={close}
      snapPoints={[height]}
      contentHeight={contentHeight}
      rowPadding={false}
      enableContentPanningGesture={false}
      renderHeader={() => (
        <Nork__UI_BottomSheet.Header
          title={t('filter')}
          headerLeft={<Nork__UI_Button.CancelButton onPress={close} />}
          headerRight={<Nork__UI_Button.ResetButton onPress={onReset} />}
        />
      )}
      renderContent={() => children}
    />
  );
}
