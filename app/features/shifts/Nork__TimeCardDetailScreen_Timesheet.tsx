/*
 * Looks up the timesheet that belongs to a time card and renders a row that opens it. Without one,
 * a finished card that is too short for a timesheet gets a notice instead, and otherwise nothing
 * is rendered. Row and notice share the same grey band above them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Duration } from '#/core/time/Duration';
import { ShiftTimesheetNorkQuery } from '#/features/shifts/ShiftOperations';
import type { TimeCard } from '#/graphql/fragments/time_cards.generated';
import type { Timesheet } from '#/graphql/fragments/timesheets.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { shortestTimesheet } from '#/rules/shortestTimesheet';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_Label } from '#/ui/status/Nork__UI_Label';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

function UnderBand({ children }: { children: ReactNode }) {
  const { gray6, systemBackground } = Theme.useColors();
  return (
    <View style={{ backgroundColor: systemBackground }}>
      <View style={[Styles.separator, { backgroundColor: gray6 }]} />
      {children}
    </View>
  );
}

/**
 * The total is in minutes, which is the third argument of the formatter, after two zeros.
 */
function TimesheetRow({ timesheet: { id, state, totalDuration } }: { timesheet: Timesheet }) {
  return (
    <UnderBand>
      <Nork__UI_TableView.NavigationRow
        size="M"
        content="labelOnly"
        title={`${t('timesheet')} (${Nork__UI_Label.TimesheetStateLabel.stateToString(state)})`}
        value={Duration.durationToShortString(0, 0, totalDuration)}
        onPress={() => navigate('TIMESHEET_DETAILS_SCREEN', { id })}
      />
    </UnderBand>
  );
}

/** The row that leads to a time card's timesheet, or says why it has none. */
function TimeCardTimesheet({ timeCard }: { timeCard: Pick<TimeCard, 'id' | 'state' | 'totalDuration'> }) {
  const isFinished = timeCard.state === 'FINISHED';
  const { item: timesheet } = ShiftTimesheetNorkQuery.use({
    id: timeCard.id,
    referenceObjectType: 'TIME_CARD',
  });
  if (timesheet) return <TimesheetRow timesheet={timesheet} />;
  // The limit itself counts as long enough, so a card of exactly that length gets no notice. The
  // timesheet is checked before this, so an existing one shows its row whatever the card's state
  // or length.
  if (!isFinished || timeCard.totalDuration >= shortestTimesheet) return null;
  return (
    <UnderBand>
      <View style={Styles.notice}>
        <Nork__UI_Text.Body>{t('shift_details_screen.no_timesheet_submitted.headline')}</Nork__UI_Text.Body>
        <Nork__UI_Text.Footnote color="secondaryLabel">
          {t('shift_details_screen.no_timesheet_submitted.description')}
        </Nork__UI_Text.Footnote>
      </View>
    </UnderBand>
  );
}

const Styles = StyleSheet.create({
  separator: { height: 44 },
  notice: { gap: Spacing.s1, paddingVertical: Spacing.s4, paddingHorizontal: GridMetrics.marginSize },
});

/**
 * The row hangs on the component so that a page that already holds a timesheet can show it without
 * running the query.
 */
export const Nork__TimeCardDetailScreen_Timesheet = Object.assign(TimeCardTimesheet, {
  TimesheetRow,
  Styles,
});
