/*
 * Shows the shift, time card or leave that a timesheet refers to, under a caption that names the
 * source. Shifts and leave are rendered straight from the reference, but a time card is loaded by
 * its id first. If that time card belongs to a shift, the shift is loaded in turn and shown in its
 * place. While a record is not there, nothing is rendered for it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RowItemContent } from '#/features/leave_requests/RowItemContent';
import { Nork__UI_ShiftInfoRow } from '#/features/shifts/Nork__UI_ShiftInfoRow';
import { ShiftNorkQuery } from '#/features/shifts/ShiftOperations';
import { Nork__UI_TimeCardInfoRow } from '#/features/timesheets/details/Nork__UI_TimeCardInfoRow';
import type { FullTimesheet, Shift } from '#/graphql/Fragments';
import { TimeCardOperations } from '#/graphql/offline/TimeCardOperations';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

function Captioned({
  source,
  children,
}: {
  /**
   * Completes the translation key: "leave" looks up timesheet_details_screen.timesheet_from_leave.
   * A new source needs its text too.
   */
  source: 'shift' | 'unscheduled_shift' | 'leave';
  children: ReactNode;
}) {
  return (
    <View style={styles.block}>
      <Nork__UI_Text.Footnote color="secondaryLabel" style={styles.caption}>
        {t(`timesheet_details_screen.timesheet_from_${source}`)}
      </Nork__UI_Text.Footnote>
      {children}
    </View>
  );
}

/**
 * Used for a shift that is the reference itself and for one found through a time card, so both get
 * the same caption and link.
 */
function ShiftReference({ shift }: { shift: Shift }) {
  return (
    <Captioned source="shift">
      <Nork__UI_ShiftInfoRow
        shift={shift}
        showDateInfo
        showState
        onPress={() => navigate('SHIFT_DETAILS_SCREEN', { id: shift.id })}
      />
    </Captioned>
  );
}

/**
 * A component of its own because its query is a hook: `TimeCardReference` learns the shift's id
 * only after an early return, where a hook may not be called.
 */
function TimeCardFromShiftReference({ shiftId }: { shiftId: string }) {
  const { item: shift } = ShiftNorkQuery.use({ id: shiftId });
  return shift && <ShiftReference shift={shift} />;
}

function TimeCardReference({ id }: { id: string }) {
  const { item: timeCard } = TimeCardOperations.TimeCardNorkQuery.use({ id });
  // The card decides between the two displays, so neither can be chosen before it is loaded.
  if (!timeCard) return null;
  // Work on a shift leads to the shift's details; only a card without one is captioned as
  // unscheduled and leads to the time card's.
  if (timeCard.shiftId) return <TimeCardFromShiftReference shiftId={timeCard.shiftId} />;
  return (
    <Captioned source="unscheduled_shift">
      <Nork__UI_TimeCardInfoRow
        timeCard={timeCard}
        onPress={() => navigate('TIMECARD_DETAILS_SCREEN', { id })}
      />
    </Captioned>
  );
}

/** What a timesheet was logged from. */
export function TimesheetReference({ reference }: { reference: FullTimesheet['referenceObject'] }) {
  // Needed for leave alone, but a hook has to be called before the switch returns.
  const { secondarySystemGroupedBackground: backgroundColor } = Theme.useColors();
  // A timesheet without a reference ends in the default case, as does an unknown type.
  switch (reference?.__typename) {
    case 'Shift':
      return <ShiftReference shift={reference} />;
    case 'TimeCard':
      return <TimeCardReference id={reference.id} />;
    case 'LeaveRequest':
      return (
        <Captioned source="leave">
          <View style={{ backgroundColor }}>
            <RowItemContent leave={reference} />
          </View>
        </Captioned>
      );
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  block: { marginBottom: Spacing.s2 },
  caption: { marginHorizontal: GridMetrics.marginSize, marginVertical: Spacing.s3 },
});
