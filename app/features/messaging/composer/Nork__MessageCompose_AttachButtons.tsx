/*
 * Shows the button that opens the picker for photos and videos, and looks after the status bar
 * around it. The bar gets dark content just before the picker opens, and the theme's own style
 * again once files are picked or an error is reported.
 */
import { StatusBar, StyleSheet } from 'react-native';
import {
  Nork__Form_AttachmentPicker,
  type PickedImage,
} from '#/form/attachments/Nork__Form_AttachmentPicker';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Theme } from '#/ui/theme/Theme';

type Props = { onPicked: (files: readonly PickedImage[]) => void };

export function Nork__MessageCompose_AttachButtons({ onPicked }: Props) {
  const barStyle = Theme.useStatusBarStyle();
  const restoreBar = () => StatusBar.setBarStyle(barStyle, true);
  return (
    <Nork__Form_AttachmentPicker.MultipleImagesPicker
      mediaType="any"
      onPicked={(files) => {
        restoreBar();
        onPicked(files);
      }}
      onError={restoreBar}
      render={(open) => (
        <Nork__UI_Button
          borderless
          accessibilityLabel={t('accessibility.attach_media')}
          style={styles.button}
          onPress={() => {
            StatusBar.setBarStyle('dark-content', true);
            open();
          }}
        >
          <Nork__UI_Icon.ImageIcon width={28} height={28} fill="none" stroke="indigo" />
        </Nork__UI_Button>
      )}
    />
  );
}

/**
 * A 28 wide icon centred in 44 has (44 - 28) / 2 = 8 to spare on each side; the margin of -8 takes
 * that up on the left.
 */
const styles = StyleSheet.create({ button: { width: 44, height: 44, marginLeft: -8 } });
