/*
 * Shows schedule photos in a full-screen viewer and adds a delete menu to its header. The viewer
 * works with plain addresses, so the header finds the photo again by its index in the same array.
 * Deleting runs from the menu through a confirmation to the mutation, and after success the menu
 * closes, then the viewer, and a message appears. The caller owns both the photo list and the
 * active index.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { DeviceHooks } from '#/core/DeviceHooks';
import { FlashMessage } from '#/core/FlashMessage';
import { SchedulingHooks } from '#/features/team_schedule/SchedulingHooks';
import type { SchedulePhoto } from '#/graphql/fragments/shifts.generated';
import { t } from '#/i18n/I18n';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__PhotosViewer } from '#/ui/images/Nork__PhotosViewer';
import { MoreMenu } from '#/ui/overlays/MoreMenu';
import { ColorTools } from '#/ui/theme/ColorTools';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Theme } from '#/ui/theme/Theme';

type HeaderRightProps = { currentPhoto: SchedulePhoto; onGoBack: () => void };

/**
 * The menu for one photo. It works by the id of the photo it is given, so it must be rendered with
 * the photo that is on view.
 */
function SchedulePhotosViewerHeaderRight({ currentPhoto, onGoBack }: HeaderRightProps) {
  const { white, indigo } = Theme.useColors();
  const can = PolicyHooks.useNorkGeneralPolicy();
  const confirmDeletion = DeviceHooks.useDeleteConfirmation();
  const [destroyPhoto, destroying] = SchedulingHooks.useDestroySchedulePhoto();
  // This return has to stay below the hooks, which React requires to run in the same order on each
  // render. The permission is asked for the photo's own schedule, not for the one selected in the
  // app.
  if (!can('Shift_Manage', currentPhoto.schedule?.id)) return null;

  // The item has `keepsOpen`, so the menu does not close by itself on a press. It is closed here,
  // either on cancelling or after a successful deletion.
  function askToDelete(closeMenu: () => void) {
    confirmDeletion({
      message: t('schedule_photos_viewer.delete_confirmation'),
      onCancel: closeMenu,
      // Nothing here closes the menu when the deletion fails, so the item stays in place and can
      // be pressed again.
      onConfirm: () =>
        destroyPhoto({
          variables: { input: { schedulePhotoId: currentPhoto.id } },
          onCompleted() {
            closeMenu();
            onGoBack();
            FlashMessage.showSuccessMessage('deleted', 1, t('photo'));
          },
        }),
    });
  }

  return (
    <View style={{ marginRight: GridMetrics.marginSize }}>
      <MoreMenu
        dotColor={white}
        style={{ backgroundColor: ColorTools.withAlpha(indigo, 0.1) }}
        items={[
          {
            type_: 'danger',
            icon: <Nork__UI_Icon.Trash width={18} height={18} fill="red" stroke="none" />,
            loading: destroying,
            title: t('schedule_photos_viewer.delete_menu_item'),
            keepsOpen: true,
            onPress: askToDelete,
          },
        ]}
      />
    </View>
  );
}

type Props = Pick<ComponentProps<typeof Nork__PhotosViewer>, 'activeIndex' | 'setActiveIndex'> & {
  schedulePhotos: readonly SchedulePhoto[];
};

/** Photos of a schedule over the whole screen. Whoever manages a photo's schedule can delete it here. */
function SchedulePhotosViewer({ schedulePhotos, ...viewer }: Props) {
  return (
    <Nork__PhotosViewer
      {...viewer}
      photoUrls={schedulePhotos.map(({ photo }) => photo)}
      headerRight={(_url, close, index) => {
        // Looked up by index because two photos can have the same address. An index past the end,
        // as after the list has shrunk, gives undefined, and then no header content is rendered.
        const photo = schedulePhotos[index];
        return photo && <SchedulePhotosViewerHeaderRight currentPhoto={photo} onGoBack={close} />;
      }}
    />
  );
}

export const Nork__ShiftsScheduleScreen_SchedulePhotosViewer = Object.assign(SchedulePhotosViewer, {
  SchedulePhotosViewerHeaderRight,
});
