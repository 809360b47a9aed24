/*
 * Says that the week has no shifts, in words that fit the states asked for.
 */
import { EmptySchedule } from '#/features/shifts/EmptySchedule';
import type { ShiftState } from '#/graphql/schema.generated';
import { t } from '#/i18n/I18n';

/**
 * Keyed by the joined states. No states, several, or one not listed here get the 'all' text.
 */
const bodies: Partial<Record<string, 'open' | 'awaiting_to_confirm'>> = {
  OPENING: 'open',
  ASSIGNED: 'awaiting_to_confirm',
};

export function Nork__ShiftsWeekDetailsScreen_Empty({ states = [] }: { states?: readonly ShiftState[] }) {
  return (
    <EmptySchedule
      headline={t('shifts_week_details_screen.empty.headline')}
      body={t(`shifts_week_details_screen.empty.body.${bodies[states.join()] ?? 'all'}`)}
    />
  );
}
