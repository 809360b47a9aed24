/*
 * Draws a schedule as a card that opens its edit screen, with a map of the default job site and,
 * where allowed, a delete button. The card is built in layers: the map at the bottom, a touchable
 * with the texts over all of it, and the delete button last, so that it gets its own presses. A
 * strip of fixed height at the top holds the texts, and the map begins below it.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { DeviceHooks } from '#/core/DeviceHooks';
import { FlashMessage } from '#/core/FlashMessage';
import { SharedUtils } from '#/core/SharedUtils';
import { useDeleteSchedule } from '#/features/company/ScheduleOperations';
import { scheduleAddress } from '#/form/pickers/scheduleAddress';
import type { FullSchedule, JobSite } from '#/graphql/fragments/schedules.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { reach } from '#/ui/controls/reach';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { MapView } from '#/ui/map/MapView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Headline, Body, Caption1 } = Nork__UI_Text;
const { truncate } = SharedUtils.StringEx;

/**
 * Degrees of latitude and longitude in view, ten times the span of the map in the schedule form.
 */
const span = 0.01;
/**
 * Used for the strip of texts, the top margin of the map and the height of a card without a map,
 * which have to agree. A card with a map is 212 high, so about 212 - 92 = 120 is left for the map.
 */
const textsHeight = 92;
/**
 * Also the margin that keeps a long name from running under the button.
 */
const deleteButtonSize = 24;

/**
 * memo compares the props shallowly, so a card that renders again with the same job site object
 * and name leaves its native map alone. Dragging and zooming are off, as the map serves as a
 * picture.
 */
const CardMap = memo(function CardMap({ jobSite, name }: { jobSite: JobSite; name: string }) {
  const coordinate = { latitude: jobSite.geoLat, longitude: jobSite.geoLong };
  return (
    <View {...reach.only(false)} style={styles.map}>
      <MapView
        region={{ ...coordinate, latitudeDelta: span, longitudeDelta: span }}
        scrollEnabled={false}
        zoomEnabled={false}
        style={NorkStyles.flex}
      >
        <MapView.Marker coordinate={coordinate} title={name} description={name} />
      </MapView>
    </View>
  );
});

/**
 * A component of its own, so each card tracks its own deletion and the spinner shows on the card
 * concerned.
 */
function DeleteButton({ schedule: { id, name } }: { schedule: FullSchedule }) {
  const [destroy, deleting] = useDeleteSchedule();
  const confirmDeletion = DeviceHooks.useDeleteConfirmation();
  const ask = () =>
    confirmDeletion({
      message: t('company_management_schedules_screen.delete_confirmation', { scheduleName: name }),
      // The mutation starts here, after the person has confirmed, and not on the first press.
      onConfirm: () =>
        destroy({
          variables: { input: { scheduleId: id } },
          // Completion alone does not mean success: a falsy value shows the error message.
          // Otherwise the message names the schedule, as in "Schedule Market Hall deleted".
          onCompleted(deleted) {
            if (deleted) FlashMessage.showSuccessMessage('deleted', 1, `${t('schedule')} ${name}`);
            else FlashMessage.showDefaultError();
          },
        }),
    });
  // Faint at rest, at 0.4 opacity, and fully visible while the deletion runs.
  return (
    <View style={[styles.delete, !deleting && styles.faint]}>
      <Nork__UI_Button.RoundButton
        size={deleteButtonSize}
        accessibilityLabel={`${t('delete')}: ${name}`}
        loading={deleting}
        onPress={ask}
      >
        <Nork__UI_Icon.Trash width={16} height={16} fill="label" stroke="none" />
      </Nork__UI_Button.RoundButton>
    </View>
  );
}

/**
 * Without renderMap the card keeps its size and leaves the place of the map empty.
 */
type Props = { schedule: FullSchedule; renderMap?: boolean };

/** A schedule's card. What is pressed lies over the map, which would take the touches itself. */
export function Nork__SchedulesScreen_ScheduleItem({ schedule, renderMap = false }: Props) {
  const { id, name, defaultJobSite, schedulesUsers } = schedule;
  // These colours depend on the theme and are known at render time, so they are added to the
  // static styles in the style array.
  const { separator, black, secondarySystemGroupedBackground: backgroundColor } = Theme.useColors();
  // The default schedule cannot be deleted, whatever the policy says. The hook has to stay on the
  // left of &&; on the right it would be skipped for the default schedule, and the order of hooks
  // would change between renders.
  const canDelete = PolicyHooks.useNorkSchedulePolicy()('destroy') && !schedule.default;
  // The count also goes to the translation. A default schedule puts its mark in front, as in
  // "Default • 3 employees".
  const members = t('employeeWithCount', { count: schedulesUsers.length });
  // The height depends on the job site and not on renderMap, so the cards do not jump when the
  // maps appear.
  return (
    <View
      style={[
        styles.card,
        !defaultJobSite && styles.withoutMap,
        NorkStyles.boxBorder(black),
        { backgroundColor, borderColor: separator },
      ]}
    >
      <View style={styles.content}>
        {renderMap && defaultJobSite && <CardMap jobSite={defaultJobSite} name={name} />}
        <Nork__UI_TouchableContainer
          style={StyleSheet.absoluteFill}
          onPress={() => navigate('COMPANY_MANAGEMENT_EDIT_SCHEDULE_SCREEN', { scheduleId: id })}
        >
          <View style={styles.texts}>
            <Headline numberOfLines={1} style={canDelete && styles.beforeButton}>
              {truncate(name, 36)}
            </Headline>
            <Body numberOfLines={1}>{truncate(scheduleAddress(schedule), 40)}</Body>
            <Caption1 color="secondaryLabel">
              {schedule.default ? `${t('default')} • ${members}` : members}
            </Caption1>
          </View>
        </Nork__UI_TouchableContainer>
      </View>
      {canDelete && <DeleteButton schedule={schedule} />}
    </View>
  );
}

/**
 * Shared by the card and its content. The content clips the map, so with another radius the map's
 * corners would not follow the border.
 */
const borderRadius = 12;

/**
 * withoutMap comes after card in the style array, so its height of 92 replaces 212. The delete
 * button is placed absolutely and takes no room from the texts, which is why the name needs
 * beforeButton.
 */
const styles = StyleSheet.create({
  card: {
    height: 212,
    marginHorizontal: GridMetrics.marginSize,
    marginBottom: Spacing.s6,
    borderRadius,
    borderWidth: StyleSheet.hairlineWidth,
  },
  withoutMap: { height: textsHeight },
  content: { flex: 1, borderRadius, overflow: 'hidden' },
  texts: { height: textsHeight, justifyContent: 'center', gap: 2, paddingHorizontal: Spacing.s4 },
  beforeButton: { marginRight: deleteButtonSize },
  map: { flex: 1, marginTop: textsHeight },
  delete: { position: 'absolute', top: Spacing.s3, right: Spacing.s3 },
  faint: { opacity: 0.4 },
});
