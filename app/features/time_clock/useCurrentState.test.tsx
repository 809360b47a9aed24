import { screen } from '@testing-library/react-native';
import { useShift } from '#/features/shifts/useShift';
import { openTimeCardsVariables, TimeCardsNorkQuery } from '#/features/time_clock/TimeCardsOperations';
import { useCurrentState } from '#/features/time_clock/useCurrentState';
import type { FullShift } from '#/graphql/fragments/shifts.generated';
import { clockedShift } from '#/testing/clockedShift';
import { mount } from '#/testing/mount';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { addPunches } from '#server/rules/addPunches';
import { newTimeCard } from '#server/rules/newTimeCard';

const State = ({ shift }: { shift: FullShift }) => (
  <Nork__UI_Text.Body>{useCurrentState(shift)}</Nork__UI_Text.Body>
);

function Page({ id, userId }: { id: string; userId: string }) {
  const cards = TimeCardsNorkQuery.use(openTimeCardsVariables(userId));
  const { item } = useShift(id);
  return item && !cards.initialLoading ? <State shift={item} /> : null;
}

const hoursAgo = (hours: number) => new Date(Date.now() - hours * 3_600_000).toISOString();

test.each([
  ['late', [], 'LATE'],
  ['ready for who is still at work elsewhere', ['CLOCK_IN'], 'READY'],
  ['late for who has left that', ['CLOCK_IN', 'CLOCK_OUT'], 'LATE'],
] as const)('a confirmed shift that has begun without a connection is %s', async (_, punchTypes, state) => {
  const { company, db, shift } = clockedShift({ shift: { startTime: hoursAgo(1) } });
  const { assigneeId: creatorId, timezone, groupId, scheduleId } = shift;
  const other = newTimeCard(db, { shiftId: null, creatorId: creatorId!, timezone, groupId, scheduleId });
  const punches = punchTypes.map((punchType, index) => ({
    timeCardId: other.id,
    atTime: hoursAgo(5 - index),
    punchType,
    note: null,
  }));
  if (punches.length > 0) addPunches(company.in(shift.workspaceId!), other, punches);
  db.Shift.update(shift, { state: 'CONFIRMED' });
  await mount(<Page id={shift.id} userId={creatorId!} />, { as: 'employee', company });
  await screen.findByText(state);
});
