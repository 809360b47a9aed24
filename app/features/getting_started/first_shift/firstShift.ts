import { addDays } from 'date-fns';
import { ZonedTime } from '#/core/time/ZonedTime';
import { type Offsets, ShiftDefaults } from '#/features/shift_editing/ShiftDefaults';
import type { User } from '#/graphql/fragments/users.generated';

export const firstShiftTexts = 'get_started_steps_screen.build_your_first_schedule_screen';

/** The next time that the workspace's clock shows the usual start. */
export function proposedStart(now: Date, [start]: Offsets, zone: string): Date {
  const clock = ZonedTime.utcToZonedTime(now, zone);
  const today = ShiftDefaults.atOffset(clock, start);
  return today > now ? today : ShiftDefaults.atOffset(addDays(clock, 1), start);
}

const rankOf = ({ email }: Pick<User, 'email'>) => (!email ? 0 : email.includes('sample') ? 2 : 1);

/** Those without an e-mail address first, sample employees last. The owner is offered only when alone. */
export function assigneesOf<Member extends Pick<User, 'id' | 'email'>>(
  members: readonly Member[],
  ownId: string,
) {
  if (members.length === 1) return members;
  return members.filter(({ id }) => id !== ownId).sort((one, other) => rankOf(one) - rankOf(other));
}

export const firstNameOf = (name: string) => name.split(' ')[0] ?? name;
