/*
 * Draws the rows of a day's details: shifts, unscheduled time cards, leave and unavailability, as
 * memoised components over one shared `Frame`. A row turns its record into an avatar, a name and a
 * time text in the record's own time zone, and a press normally opens that record's details
 * screen. Shift rows do more: where the policy lets the viewer delete the shift, presses can go to
 * the caller's handlers instead, and the row can be swiped away. The rows are exported together as
 * one object.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { FlashMessage } from '#/core/FlashMessage';
import { SharedUtils } from '#/core/SharedUtils';
import { TimeFormatHooks } from '#/core/time/TimeFormatHooks';
import { ZonedTime } from '#/core/time/ZonedTime';
import { Nork__UI_ShiftInfoRow } from '#/features/shifts/Nork__UI_ShiftInfoRow';
import { OpenShiftAvatar } from '#/features/shifts/OpenShiftAvatar';
import { ShiftFacts } from '#/features/shifts/ShiftFacts';
import { ShiftHooks } from '#/features/shifts/ShiftHooks';
import { PhotoSchedule } from '#/features/team_schedule/photos/PhotoSchedule';
import type { Availability } from '#/graphql/fragments/availability.generated';
import type { LeaveRequest } from '#/graphql/fragments/leave.generated';
import type { Shift } from '#/graphql/fragments/shifts.generated';
import type { FullTimeCard } from '#/graphql/fragments/time_cards.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { PolicyHooks } from '#/session/PolicyHooks';
import {
  Nork__UI_TouchableContainer,
  type TouchableContainerProps,
} from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { Nork__UI_RowItem } from '#/ui/lists/Nork__UI_RowItem';
import { Nork__UI_SwipeableDeleteRow } from '#/ui/lists/Nork__UI_SwipeableDeleteRow';
import { menuOnLongPress } from '#/ui/overlays/menuOnLongPress';
import { Nork__UI_Label } from '#/ui/status/Nork__UI_Label';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { ColorTools } from '#/ui/theme/ColorTools';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Headline, SubHead } = Nork__UI_Text;
const { truncate } = SharedUtils.StringEx;
const { columnSize } = GridMetrics;

/**
 * Used by `Frame` for rows with a position line and by the swipeable wrapper of a shift, so the
 * wrapper's height matches the row inside it.
 */
const shiftRowHeight = 94;

const avatarOf = ({ name, avatarUrl }: { name: string; avatarUrl?: string | null }) => (
  <Nork__UI_AvatarCircle size={columnSize} imageUrl={avatarUrl} name={name} />
);

/**
 * Gives back a formatter rather than a text, so one hook call can serve both the start and the end
 * of a period. A null time becomes '__', so a time card whose end is null reads as its start
 * followed by ' - __'.
 */
function useTimeIn(timezone: string) {
  const format = TimeFormatHooks.useFormatShortTime();
  return (time: Date | null) => (time ? format(ZonedTime.utcToZonedTime(time, timezone)) : '__');
}

/**
 * `children` is left out because `Frame` fills the touchable itself. The other touchable props
 * pass straight through.
 */
type FrameProps = Omit<TouchableContainerProps, 'children'> & {
  icon: ReactNode;
  /**
   * Its presence also picks the row's height: 94 with it, for three lines of text, and 76 without
   * it, for two.
   */
  position?: ReactNode;
  name: string;
  time: string;
  /** At the right edge. */
  mark?: ReactNode;
};

/**
 * The caller's props are spread after `touchableType`, so a caller can replace the highlight with
 * another kind of touch.
 */
function Frame({ icon, position, name, time, mark, ...touchable }: FrameProps) {
  return (
    <Nork__UI_TouchableContainer touchableType="highlight" {...touchable}>
      <Nork__UI_RowItem
        hasSeparator={false}
        containerStyle={{ alignItems: 'center', height: position ? shiftRowHeight : 76 }}
        renderLeftIcon={() => icon}
        renderBody={() => (
          <View style={styles.body}>
            <View style={styles.lines}>
              {position}
              <Headline numberOfLines={1} style={styles.name}>
                {name}
              </Headline>
              <SubHead color="secondaryLabel" numberOfLines={1}>
                {time}
              </SubHead>
            </View>
            {mark}
          </View>
        )}
      />
    </Nork__UI_TouchableContainer>
  );
}

const { PositionLine } = Nork__UI_ShiftInfoRow;

type ShiftProps = {
  shift: Shift;
  /** Both handlers run only for a shift that this person may delete. */
  onPress?: (shift: Shift) => void;
  onLongPress?: (shift: Shift) => void;
  /**
   * Swaps the avatar for a check mark and tints the row.
   */
  isSelected?: boolean;
  /**
   * Takes effect only if the viewer may also delete the shift.
   */
  swipeable?: boolean;
};

/**
 * `memo` compares props by identity, so the handlers should be stable functions. An inline arrow
 * from the parent would redraw the row every time the parent renders.
 */
const ShiftRowItem = memo(function ShiftRowItem(props: ShiftProps) {
  const { shift, onPress, onLongPress, isSelected = false, swipeable = false } = props;
  const { id, assignee, timezone } = shift;
  const { indigo, systemBackground } = Theme.useColors();
  // Governs everything beyond plain viewing: the two handlers, the checkbox role and the swipe.
  const canDelete = PolicyHooks.useNorkShiftPolicy(shift)('destroy');
  const [destroyShift, destroying] = ShiftHooks.useDestroyShift();
  // The start needs only the time zone. The end goes through a hook of its own that also takes
  // `endType`, so it can't simply use the same formatter.
  const start = useTimeIn(timezone)(shift.startTime);
  const end = Nork__UI_ShiftInfoRow.useDisplayShiftEndTime(
    shift.endType,
    ZonedTime.utcToZonedTime(shift.endTime, timezone),
  );

  // No assignee means an open shift, which gets its own avatar here and a translated name below.
  const person = assignee ? (
    avatarOf(assignee)
  ) : (
    <OpenShiftAvatar size={columnSize} markSize={20} borderWidth={2} />
  );
  const checkMark = (
    <View style={[styles.checkMark, { backgroundColor: indigo }]}>
      <Nork__UI_Icon.Checkmark width={20} height={20} fill="white" stroke="none" />
    </View>
  );
  // The text from `taskText` is appended with no space, so any separator must come from there. The
  // checkbox role hangs on the same condition as the call to `onPress`, so a screen reader hears
  // of a checkbox only where a press is handed to the caller; otherwise the press opens the
  // details. Spreading a false or undefined condition adds no props.
  const row = (
    <Frame
      icon={isSelected ? checkMark : person}
      position={<PositionLine shift={shift} />}
      name={assignee ? truncate(assignee.name) : t('shifts_date_details_screen.open_shift')}
      time={`${start} - ${end}${ShiftFacts.taskText(shift)}`}
      mark={
        shift.timeCard?.hasWarning && (
          <Nork__UI_Icon.ExclamationMarkTriangleIcon width={18} height={18} fill="orange" stroke="none" />
        )
      }
      style={isSelected && { backgroundColor: ColorTools.withAlpha(indigo, 0.2) }}
      onPress={() => (canDelete && onPress ? onPress(shift) : navigate('SHIFT_DETAILS_SCREEN', { id }))}
      {...(canDelete &&
        onPress && { accessibilityRole: 'checkbox', accessibilityState: { checked: isSelected } })}
      {...(canDelete && onLongPress && menuOnLongPress(() => onLongPress(shift)))}
    />
  );
  // Both ways in which the deletion can go wrong call `bringBack`, so the row isn't left hidden
  // after a failed attempt. The view around the row takes the animated style and clips its
  // content, so that the row doesn't spill out while it shrinks.
  return (
    <Nork__UI_SwipeableDeleteRow
      height={shiftRowHeight}
      swipeable={swipeable && canDelete}
      loading={destroying}
      confirmationMessage={t('shift_details_screen.delete_confirmation')}
      onConfirm={(bringBack) =>
        destroyShift({
          variables: { input: { shiftId: id } },
          onCompleted: () => FlashMessage.showSuccessMessage('deleted', 1, t('shift')),
          onError: bringBack,
          onFailure: bringBack,
        })
      }
      renderBody={(style) => (
        <Animated.View style={[style, styles.shrinking, { backgroundColor: systemBackground }]}>
          {row}
        </Animated.View>
      )}
    />
  );
});

/**
 * `PositionLine` expects a shift, so the card's group is wrapped in an object of that shape, with
 * no job site.
 */
const TimeCardRowItem = memo(function TimeCardRowItem({ timeCard }: { timeCard: FullTimeCard }) {
  const { orange } = Theme.useColors();
  const timeOf = useTimeIn(timeCard.timezone);
  return (
    <Frame
      icon={avatarOf(timeCard.creator)}
      position={<PositionLine shift={{ group: timeCard.group, jobSite: null }} />}
      name={truncate(timeCard.creator.name)}
      time={`${timeOf(timeCard.startTime)} - ${timeOf(timeCard.endTime)}`}
      mark={<Nork__UI_Label.BaseLabel text={t('unscheduled')} color={orange} />}
      onPress={() => navigate('TIMECARD_DETAILS_SCREEN', { id: timeCard.id })}
    />
  );
});

/**
 * A hook, because it calls `useTimeIn`. The formatter is made even for an all-day entry, since
 * hooks can't be called under a condition.
 */
function usePeriodText({ allDay, from, to, timezone }: LeaveRequest | Availability) {
  const timeOf = useTimeIn(timezone);
  return allDay ? t('all_day') : `${timeOf(from)} - ${timeOf(to)}`;
}

/**
 * A viewer without the 'show' right still sees the name and the period; only the press is
 * disabled.
 */
const LeaveRowItem = memo(function LeaveRowItem({ leave }: { leave: LeaveRequest }) {
  const can = PolicyHooks.useNorkLeaveRequestPolicy(leave);
  return (
    <Frame
      icon={avatarOf(leave.employee)}
      name={leave.employee.name}
      time={usePeriodText(leave)}
      disabled={!can('show')}
      onPress={() => navigate('LEAVE_DETAILS_SCREEN', { id: leave.id })}
    />
  );
});

/**
 * The details screen gets its title and colour through the route params, so they are chosen here
 * along with the id.
 */
const UnavailabilityRowItem = memo(function UnavailabilityRowItem({
  unavailability,
}: {
  unavailability: Availability;
}) {
  const { gray2 } = Theme.useColors();
  const can = PolicyHooks.useNorkAvailabilityPolicy(unavailability);
  const { id, user } = unavailability;
  return (
    <Frame
      icon={avatarOf(user)}
      name={user.name}
      time={usePeriodText(unavailability)}
      disabled={!can('show')}
      onPress={() => navigate('AVAILABILITY_DETAILS_SCREEN', { id, title: t('unavailable'), color: gray2 })}
    />
  );
});

/**
 * `lines` takes all the width that is left, which pushes the mark to the right edge and lets a
 * long name be cut off before it.
 */
const styles = StyleSheet.create({
  body: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s2 },
  lines: { flex: 1, gap: 2 },
  name: { fontWeight: '600' },
  checkMark: { width: columnSize, height: columnSize, borderRadius: columnSize / 2, ...NorkStyles.center },
  shrinking: { overflow: 'hidden' },
});

/**
 * The photo row is wrapped in `memo` once, at module level. Wrapping it during a render would make
 * a new component type each time and remount the row.
 */
export const Nork__ShiftsDateDetailsScreen_RowItem = {
  ShiftRowItem,
  TimeCardRowItem,
  LeaveRowItem,
  UnavailabilityRowItem,
  SchedulePhotoRowItem: memo(PhotoSchedule),
};
