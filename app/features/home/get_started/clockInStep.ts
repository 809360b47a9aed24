/*
 * Turns a press on the clock-in step into a navigation, with a flash message first where there is
 * no shift to clock in for yet.
 */
import { addMinutes } from 'date-fns';
import { FlashMessage } from '#/core/FlashMessage';
import { HomeSections } from '#/features/home/list/HomeSections';
import type { Shift } from '#/graphql/fragments/shifts.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';

const messages = 'home_screen.employee_get_started_steps.clock_in_messages';
const clockableStates: readonly Shift['state'][] = ['CONFIRMED', 'READY', 'ON_SHIFT', 'ON_BREAK', 'LATE'];

const openShift = ({ id }: Shift) => navigate('SHIFT_DETAILS_SCREEN', { id, headerBackTitle: t('home') });

/** Leads to the shift to clock in for, else to one that has to be confirmed first, else to an unscheduled shift. */
export function openFirstClockIn(myShifts: readonly Shift[], allowsUnscheduled: boolean) {
  const now = new Date();
  // Both limits are strict: at 9:00 an assigned shift that starts at 9:29 counts, but one that
  // starts at 9:30 doesn't, nor does one that ends at 9:00.
  const unconfirmed = myShifts.find(
    ({ state, startTime, endTime }) =>
      state === 'ASSIGNED' && startTime < addMinutes(now, 30) && endTime > now,
  );
  // At most one assigned shift gets in, compared by identity, so a later unconfirmed one can't be
  // picked below.
  const due = myShifts.filter((shift) => clockableStates.includes(shift.state) || shift === unconfirmed);
  // The one that the home's card shows.
  const shown = HomeSections.upcomingShift(due, [], now);
  // If the pick is the unconfirmed shift itself, it falls through to the message that explains
  // why.
  if (shown && shown !== unconfirmed) return openShift(shown);

  if (unconfirmed) {
    FlashMessage.showCustomMessage({
      type: 'info',
      message: t(`${messages}.pending_shift.title`),
      description: t(`${messages}.pending_shift.message`),
    });
    return openShift(unconfirmed);
  }

  FlashMessage.showCustomMessage({
    type: 'warning',
    message: t(`${messages}.no_scheduled_shift.title`),
    description: t(`${messages}.no_scheduled_shift.${allowsUnscheduled ? 'message' : 'short_message'}`),
    duration: 3000,
  });
  // Otherwise the employee stays where they are, with the shorter message.
  if (allowsUnscheduled) navigate('NEW_TIMECARD_SCREEN');
}
