import { CurrentTimeCard } from '#/features/home/time_card/CurrentTimeCard';
import { NoShift } from '#/features/home/time_card/NoShift';
import { UpcomingShift } from '#/features/home/time_card/UpcomingShift';
import { useShift } from '#/features/shifts/useShift';
import { useCurrentState } from '#/features/time_clock/useCurrentState';
import type { FullShift, Shift } from '#/graphql/fragments/shifts.generated';
import type { FullTimeCard } from '#/graphql/fragments/time_cards.generated';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';

const withClock: FullShift['state'][] = ['READY', 'LATE', 'ON_SHIFT', 'ON_BREAK'];

function TodayShift({ shift }: { shift: FullShift }) {
  const { timeCard } = shift;
  if (!timeCard || timeCard.state === 'FINISHED') return null;
  return <CurrentTimeCard timeCard={timeCard} shift={shift} />;
}

function LoadedShift({ shift }: { shift: FullShift }) {
  const byClock = useCurrentState(shift);
  // Without a time card there is nothing to clock in to, whatever the clock says.
  const state = shift.timeCard ? byClock : shift.state;
  if (withClock.includes(state)) return <TodayShift shift={{ ...shift, state }} />;
  return state === 'FINISHED' || state === 'PROCESSED' ? null : <UpcomingShift shift={shift} />;
}

/** `listed` is the shift as the home's list has it: without a connection there may be no more. */
function NextShift({ shiftId, listed }: { shiftId: string; listed?: Shift | null }) {
  const { item: shift, failed } = useShift(shiftId, { refreshes: true });
  if (shift) return <LoadedShift shift={shift} />;
  return failed && listed ? <UpcomingShift shift={listed} /> : null;
}

type Props = { timeCard?: FullTimeCard | null; shift?: Shift | null };

/** The first card of the home screen: what to do about work now. It follows the cache, and sends nothing itself. */
export function Nork__HomeScreen_CurrentTimeCard({ timeCard, shift }: Props) {
  if (!CurrentWorkspaceHooks.useMobileAttendanceEnabled()) return null;
  if (timeCard && !timeCard.shiftId) return <CurrentTimeCard key={timeCard.id} timeCard={timeCard} />;
  const shiftId = timeCard?.shiftId ?? shift?.id;
  return shiftId ? <NextShift key={shiftId} shiftId={shiftId} listed={shift} /> : <NoShift />;
}
