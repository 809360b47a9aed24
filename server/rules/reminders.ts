/*
 * Tells owners and managers once a day about birthdays and work anniversaries among the active
 * members. The work is done by tick, which returns early until it is nine o'clock in the
 * workspace's zone and again once the stored day is today's. Dates are compared as text in that
 * zone, and each match goes out through tellManagers.
 */
import { format } from 'date-fns';
import { defineRules, type WorkspaceContext, zoned } from '#server/core';
import type { Row, User } from '#server/records';
import { activeMembers, holdersOf, managersOf, membershipOf, scheduleIdsOf } from './members';
import { notify } from './messages';

/** The day for which the reminders have gone out. */
interface ReminderDay extends Row {
  day: string;
}

declare module '#server/records' {
  interface Tables {
    ReminderDay: ReminderDay;
  }
}

/** Birthdays and work anniversaries are announced at nine o'clock. */
const firstHour = 9;

function tellManagers(context: WorkspaceContext, user: User, title: string, text: string): void {
  const { db } = context;
  // Owners hear of everybody, managers of the people in their schedules. The person concerned is
  // filtered out below.
  const managers = [
    ...holdersOf(db, 'OWNER'),
    ...scheduleIdsOf(db, user.id).flatMap((id) => managersOf(db, id)),
  ].map(({ id }) => id);
  notify(
    context,
    managers.filter((id) => id !== user.id),
    { title, text, path: `users/${user.id}` },
  );
}

export const reminderRules = defineRules({
  tick(context) {
    const { db, workspace, now } = context;
    const { birthdayReminder, workAniversaryReminder } = workspace.settings;
    // This comes before the day is stored, so a reminder switched on later in the day still goes
    // out.
    if (!birthdayReminder && !workAniversaryReminder) return;
    const local = zoned(now(), workspace.timezone);
    const day = format(local, 'yyyy-MM-dd');
    const last = db.ReminderDay.list()[0];
    // Any tick from nine on will do, so one missed at nine is made up for later that day.
    if (local.getHours() < firstHour || last?.day === day) return;
    if (last) db.ReminderDay.update(last, { day });
    else db.ReminderDay.add({ day });
    for (const user of activeMembers(db)) {
      // Month and day alone are compared: 1990-05-06 gives 05-06.
      if (birthdayReminder && user.birthday?.slice(5, 10) === day.slice(5)) {
        tellManagers(context, user, 'Birthday today 🎂', `${user.name} celebrates today.`);
      }
      const joined = membershipOf(db, user.id)?.createdAt;
      const since = joined && format(zoned(joined, workspace.timezone), 'yyyy-MM-dd');
      // On the day of joining this is 0, which the check below leaves out.
      const years = since ? local.getFullYear() - Number(since.slice(0, 4)) : 0;
      if (workAniversaryReminder && since && since.slice(5) === day.slice(5) && years > 0) {
        tellManagers(
          context,
          user,
          'Work anniversary',
          `${user.name} has worked here for ${years === 1 ? 'a year' : `${years} years`}.`,
        );
      }
    }
  },
});
