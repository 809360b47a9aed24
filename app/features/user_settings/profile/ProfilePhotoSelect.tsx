/*
 * Shows a person's photo as a button that opens a bottom sheet with two choices. Removing reports
 * "" to the caller at once. Replacing takes two steps: the row sets a flag and closes the sheet,
 * and the image picker starts from the sheet's close callback. Nothing is uploaded here; the
 * caller receives a path and passes it back as the photo to show.
 */
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FlashMessage } from '#/core/FlashMessage';
import { ImagePicker } from '#/form/attachments/ImagePicker';
import { t } from '#/i18n/I18n';
import { crashReports } from '#/platform/crashReports';
import { PickCancelled } from '#/platform/PickCancelled';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_BottomSheet } from '#/ui/overlays/Nork__UI_BottomSheet';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

type Props = {
  userName: string;
  photo?: string;
  /** Gets the path of the picked file, or "" for no photo. */
  onPhotoPick: (photo: string) => void;
  disabled: boolean;
};

/**
 * Leaving the picker without a choice also rejects its promise, but that is no failure, so it ends
 * silently. Other errors are reported and shown.
 */
function reportUnlessCancelled(error: unknown) {
  if (error instanceof PickCancelled) return;
  crashReports.report(error);
  FlashMessage.showDefaultError();
}

/** A member's photo, with a sheet that replaces or removes it. */
export function ProfilePhotoSelect({ userName, photo, onPhotoPick, disabled }: Props) {
  const { gray5, systemBackground } = Theme.useColors();
  // Room for the two rows plus the inset at the bottom edge of the screen: an inset of 34 gives
  // 234. The sheet uses it both as its only snap point and as its content height.
  const height = 200 + useSafeAreaInsets().bottom;
  const pick = ImagePicker.useSingleImagePicker();
  const [isOpen, setOpen] = useState(false);
  // A ref and not state, so onClosed reads the newest value even if the sheet still holds the
  // callback of an earlier render.
  const picksWhenClosed = useRef(false);

  // The first name field of the form takes focus by itself, so the keyboard may be up and would
  // compete with the sheet for the bottom of the screen.
  const open = () => {
    Keyboard.dismiss();
    setOpen(true);
  };
  // Setting isOpen here as well keeps the state right when the sheet closes without one of its
  // rows being pressed.
  const onClosed = () => {
    setOpen(false);
    if (!picksWhenClosed.current) return;
    // Cleared before picking. If it stayed set, the next time the sheet closed the picker would
    // start unasked.
    picksWhenClosed.current = false;
    // As the second argument of then, the handler gets what the picker rejects with, but not an
    // error thrown by onPhotoPick.
    pick().then(({ path }) => onPhotoPick(path), reportUnlessCancelled);
  };
  const renderChoices = () => (
    <Nork__UI_TableView.Section showHeaderSeparator={false} showFooterSeparator={false}>
      <Nork__UI_TableView.Row
        imageView={
          <View style={styles.icon}>
            <Nork__UI_Icon.ImageIcon width={24} height={24} fill="label" stroke="none" />
          </View>
        }
        title={t('edit_user_profile_screen.update_avatar')}
        content="labelOnly"
        size="M"
        onPress={() => {
          // Set before the sheet is told to close, so that onClosed is sure to find it.
          picksWhenClosed.current = true;
          setOpen(false);
        }}
      />
      <Nork__UI_TableView.Row
        imageView={
          <View style={styles.icon}>
            <Nork__UI_Icon.Trash width={24} height={24} fill="red" stroke="none" />
          </View>
        }
        title={t('edit_user_profile_screen.remove_avatar')}
        content="labelOnly"
        contentColor="red"
        size="M"
        onPress={() => {
          // The flag stays unset, so closing the sheet starts no picker.
          onPhotoPick('');
          setOpen(false);
        }}
      />
    </Nork__UI_TableView.Section>
  );

  // An empty photo is passed to the circle as undefined, together with the name, so "" is never
  // used as an image address.
  return (
    <View style={styles.container}>
      <Nork__UI_TouchableContainer
        accessibilityLabel={t('edit_user_profile_screen.photo')}
        onPress={open}
        disabled={disabled}
      >
        <Nork__UI_AvatarCircle imageUrl={photo || undefined} name={userName} size={72} />
        <View style={[styles.cameraIndicator, { backgroundColor: gray5, borderColor: systemBackground }]}>
          <Nork__UI_Icon.CameraIcon width={16} height={16} fill="label" stroke="gray5" />
        </View>
      </Nork__UI_TouchableContainer>
      <Nork__UI_BottomSheet
        isOpen={isOpen}
        close={onClosed}
        snapPoints={[height]}
        contentHeight={height}
        rowPadding={false}
        renderContent={renderChoices}
      />
    </View>
  );
}

/**
 * A radius of 14 is half of 28, which makes the camera badge a circle. Its border has the colour
 * of the background and so sets it off from the photo.
 */
const styles = StyleSheet.create({
  container: { alignItems: 'center', paddingVertical: Spacing.s4 },
  cameraIndicator: {
    ...NorkStyles.center,
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 28,
    height: 28,
    borderRadius: 14,
    borderWidth: 2,
  },
  icon: { marginRight: Spacing.s3 },
});
