import { Duration } from '#/core/time/Duration';
import { DetailRow } from '#/features/shifts/details/DetailRow';
import { StatusIcon } from '#/features/shifts/StatusIcon';
import { useAwaitedFrom } from '#/features/shifts/useAwaitedFrom';
import type { FullShift } from '#/graphql/fragments/shifts.generated';
import { t } from '#/i18n/I18n';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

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

function describe({ state, assignee }: FullShift, awaited: Date): string {
  if (!Object.hasOwn(descriptions, state)) return '';
  // The phone's clock may be behind the server's, which has found the person late.
  const seconds = Math.max(Math.trunc((Date.now() - +awaited) / 1000), 1);
  return t(`shift_details_screen.status_description.${descriptions[state as keyof typeof descriptions]}`, {
    employeeName: assignee?.name.trim().split(' ')[0] ?? t('employee'),
    distance: Duration.durationToFullString(0, 0, 0, seconds, seconds < 60 ? 'ms' : 'hm'),
  });
}

export function StatusIndicator({ shift }: { shift: FullShift }) {
  const awaited = useAwaitedFrom(shift);
  if (shift.state === 'PROCESSED') return null;
  return (
    <DetailRow icon={<StatusIcon state={shift.state} />}>
      <Nork__UI_Text.Body color="secondaryLabel">{describe(shift, awaited)}</Nork__UI_Text.Body>
    </DetailRow>
  );
}
