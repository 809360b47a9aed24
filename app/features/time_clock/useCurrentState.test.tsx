/*
 * Checks that the state shown for a shift follows the clock while the app gets no news from the
 * server. Each case prepares a shift and perhaps punches on another time card, mounts a small
 * page, waits for READY, moves the clock and reads the state again.
 */
import { screen } from '@testing-library/react-native';
import { useShift } from '#/features/shifts/useShift';
import { openTimeCardsVariables, TimeCardsNorkQuery } from '#/features/time_clock/TimeCardsOperations';
import { useCurrentState } from '#/features/time_clock/useCurrentState';
import type { FullShift } from '#/graphql/fragments/shifts.generated';
import { clockedShift } from '#/testing/clockedShift';
import { mount } from '#/testing/mount';
import { moveClock } from '#/testing/moveClock';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { addPunches } from '#server/rules/addPunches';
import { newTimeCard } from '#server/rules/newTimeCard';

const State = ({ shift }: { shift: FullShift }) => (
  <Nork__UI_Text.Body>{useCurrentState(shift)}</Nork__UI_Text.Body>
);

/**
 * `useCurrentState` reads the open cards from the cache only, so this page loads them first and
 * shows no state until they are there.
 */
function Page({ id, userId }: { id: string; userId: string }) {
  const cards = TimeCardsNorkQuery.use(openTimeCardsVariables(userId));
  const { item } = useShift(id);
  return item && !cards.initialLoading ? <State shift={item} /> : null;
}

const fromNow = (minutes: number) => new Date(Date.now() + minutes * 60_000).toISOString();

afterEach(() => {
  jest.useRealTimers();
});

// The numbers are minutes from now, negative for the past. `[-300]` is a clock-in five hours ago
// that is still open, and a second number closes it. In the last case the shift began 120 minutes
// ago and the other card closed 30 minutes ago, so they overlap by 90.
test.each([
  ['late', 30, [], 'LATE'],
  ['ready for who is still at work elsewhere', 30, [-300], 'READY'],
  ['late for who has left that', 30, [-300, -240], 'LATE'],
  ['ready for who has worked a part of it elsewhere', -120, [-300, -30], 'READY'],
])('a shift that begins while nobody asks the server is %s', async (_, start, times, state) => {
  const { company, db, shift } = clockedShift({ shift: { startTime: fromNow(start) } });
  const { assigneeId: creatorId, timezone, groupId, scheduleId } = shift;
  const other = newTimeCard(db, { shiftId: null, creatorId: creatorId!, timezone, groupId, scheduleId });
  const punches = times.map((minutes, index) => ({
    timeCardId: other.id,
    atTime: fromNow(minutes),
    punchType: index === 0 ? ('CLOCK_IN' as const) : ('CLOCK_OUT' as const),
    note: null,
  }));
  if (punches.length > 0) addPunches(company.in(shift.workspaceId!), other, punches);
  await mount(<Page id={shift.id} userId={creatorId!} />, { as: 'employee', company });
  await screen.findByText('READY');
  moveClock(45);
  await screen.findByText(state);
});
