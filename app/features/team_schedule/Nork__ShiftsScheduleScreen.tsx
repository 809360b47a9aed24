/*
 * Puts the schedule picker, the filter and the more menu into the navigation header, and leaves
 * the body to TeamShifts. The picker and the body get the same `manager` kind, so both work on the
 * same set of schedules.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Nork__ShiftsScheduleScreen_UploadSchedule } from '#/features/schedule_views/photo_upload/Nork__ShiftsScheduleScreen_UploadSchedule';
import { Nork__ShiftsScheduleScreen_TopMenu } from '#/features/team_schedule/menu/Nork__ShiftsScheduleScreen_TopMenu';
import { FilterButton, ScheduleSelectButton } from '#/features/team_schedule/SchedulerButtons';
import { TeamShifts } from '#/features/team_schedule/TeamShifts';
import { t } from '#/i18n/I18n';
import { useHeader } from '#/navigation/api/useHeader';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';

/**
 * The upload component supplies `open`, and the menu only receives it, so a menu entry can start
 * the upload without holding any state here.
 */
function RightMoreButton() {
  return (
    <Nork__ShiftsScheduleScreen_UploadSchedule
      render={(open) => <Nork__ShiftsScheduleScreen_TopMenu openUploadScheduleBottomSheet={open} />}
    />
  );
}

/** The managers' scheduler. */
export const Nork__ShiftsScheduleScreen = memo(function ShiftsScheduleScreen() {
  useHeader({
    left: (
      <View style={styles.title}>
        <Nork__UI_Text.Title2 accessibilityRole="header">{t('planning')}</Nork__UI_Text.Title2>
        <Nork__UI_Text.Title2>{' • '}</Nork__UI_Text.Title2>
        <ScheduleSelectButton type_="manager" />
      </View>
    ),
    right: (
      <>
        <FilterButton />
        <RightMoreButton />
      </>
    ),
  });
  return <TeamShifts type_="manager" />;
});

/** What the two buttons at the right take of the header, with the margins. */
const buttonsWidth = 78 + 2 * GridMetrics.marginSize;

/**
 * The title's width is computed once, when the module loads. It leaves room for the buttons, so a
 * long schedule name shrinks instead of pushing them out.
 */
const styles = StyleSheet.create({
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: GridMetrics.currentScreenWidth - buttonsWidth,
  },
});
