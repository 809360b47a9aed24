/*
 * Describes the current state of a shift in one sentence beside its icon. The sentence is a
 * translation chosen by state and filled with the employee's first name and the lateness text.
 */
import { DetailRow } from '#/features/shifts/details/DetailRow';
import { StatusIcon } from '#/features/shifts/StatusIcon';
import { useLateness } from '#/features/shifts/useLateness';
import type { FullShift } from '#/graphql/fragments/shifts.generated';
import { t } from '#/i18n/I18n';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

/**
 * READY and CONFIRMED share one description.
 */
const descriptions = {
  OPENING: 'opening',
  READY: 'confirmed',
  CONFIRMED: 'confirmed',
  ON_SHIFT: 'on_shift',
  DRAFT: 'draft',
  ASSIGNED: 'assigned',
  FINISHED: 'finished',
  ON_BREAK: 'on_break',
  REJECTED: 'rejected',
  LATE: 'late',
  ABSENT: 'absent',
} as const;

/**
 * A state missing from the table gives an empty text. "Emma Castillo" is shortened to "Emma", and
 * an unassigned shift uses the general word for employee.
 */
function describe({ state, assignee }: FullShift, distance: string): string {
  if (!Object.hasOwn(descriptions, state)) return '';
  return t(`shift_details_screen.status_description.${descriptions[state as keyof typeof descriptions]}`, {
    employeeName: assignee?.name.trim().split(' ')[0] ?? t('employee'),
    distance,
  });
}

export function StatusIndicator({ shift }: { shift: FullShift }) {
  const lateness = useLateness(shift);
  // A processed shift has no status row; the hook above must still run first.
  if (shift.state === 'PROCESSED') return null;
  return (
    <DetailRow icon={<StatusIcon state={shift.state} />}>
      <Nork__UI_Text.Body color="secondaryLabel">{describe(shift, lateness)}</Nork__UI_Text.Body>
    </DetailRow>
  );
}
