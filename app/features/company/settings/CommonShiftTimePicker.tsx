/*
 * Edits the usual start and end of a shift in one row, with a button for each side and a single
 * time wheel that they share. A turn of the wheel becomes an offset, withEndAfterStart fits the
 * pair together, and both sides go out in one save. The buttons and the wheel show the wanted
 * pair, which may be ahead of the stored one, while the app store is given the stored pair.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import { TimeFormatHooks } from '#/core/time/TimeFormatHooks';
import { CommonShiftTime } from '#/features/company/CommonShiftTime';
import type { SectionProps } from '#/features/company/settings/SettingRows';
import { WorkspaceOperations } from '#/features/company/WorkspaceOperations';
import { Nork__Form_InlineContainer } from '#/form/fields/Nork__Form_InlineContainer';
import { Nork__Form_RowItem } from '#/form/fields/Nork__Form_RowItem';
import { DateTimePicker } from '#/form/time/DateTimePicker';
import { QuickChanges } from '#/graphql/QuickChanges';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

type Side = 'start' | 'end';

/**
 * Offsets are minutes from the midnight before the start, so 540 is 09:00, and an end above 1440
 * falls on the next day: 1800 is 06:00 the morning after.
 */
const { timeAt, offsetOf, withEndAfterStart } = CommonShiftTime;

/** The usual hours of a shift, which the form for a new one suggests. */
export function CommonShiftTimePicker({ workspace: { id: workspaceId, settings } }: SectionProps) {
  const dispatch = AppStore.useDispatch();
  const formatTime = TimeFormatHooks.useFormatHourMin();
  const { shiftStartTimeOffset: start, shiftEndTimeOffset: end } = settings;
  const [update] = WorkspaceOperations.useUpdateWorkspaceSettings();
  const [offsets, updateCommonShiftTime] = QuickChanges.useValue({ start, end }, (wanted) =>
    update({ input: { workspaceId, shiftStartTimeOffset: wanted.start, shiftEndTimeOffset: wanted.end } }),
  );
  // Runs on mount and again when a stored offset changes. The two numbers are separate
  // dependencies because an array built here would be new on each render and dispatch every time.
  useEffect(() => {
    dispatch(AppAction.Scheduling.SetCommonShiftTimeOffset([start, end]));
  }, [dispatch, start, end]);
  const [open, setOpen] = useState<Side>();

  // A press on the open side closes the wheel, and a press on the other side moves the wheel there
  // without closing it first.
  const renderButton = (side: Side) => (
    <Nork__UI_Button.TextButton
      accessibilityLabel={`${t(`${side}_time`)} ${formatTime(timeAt(offsets[side]))}`}
      accessibilityState={{ expanded: open === side }}
      onPress={() => setOpen(open === side ? undefined : side)}
    >
      <View style={[styles.time, open === side && styles.open]}>
        <Nork__UI_Text.Body color="secondaryLabel">{formatTime(timeAt(offsets[side]))}</Nork__UI_Text.Body>
      </View>
    </Nork__UI_Button.TextButton>
  );
  return (
    <Nork__Form_InlineContainer
      showPicker={open !== undefined}
      renderRow={() => (
        <GridLayout.Row style={styles.row}>
          <Nork__UI_Text.Body style={NorkStyles.flex}>
            {t('company_management_screen.general.common_shift_time')}
          </Nork__UI_Text.Body>
          {renderButton('start')}
          <Nork__UI_Text.Body color="secondaryLabel">-</Nork__UI_Text.Body>
          {renderButton('end')}
        </GridLayout.Row>
      )}
      renderBody={() => (
        <View style={styles.wheel}>
          <DateTimePicker
            key={open}
            mode="time"
            minuteInterval={DateTimePicker.MinuteInterval.m5}
            date={timeAt(offsets[open ?? 'start'])}
            onDateChange={(time) => {
              const picked = offsetOf(time);
              // Both sides are passed on, since moving one can move the other: with 540 to 1020
              // stored, a start of 1320 makes the end 1020 + 1440 = 2460. With no side open there
              // is nothing to assign the time to, so it is dropped.
              if (open) updateCommonShiftTime(withEndAfterStart({ ...offsets, [open]: picked }));
            }}
          />
        </View>
      )}
    />
  );
}

/**
 * The 1A appended to the indigo is a hex alpha of 26 in 255, about a tenth, which needs the colour
 * to be in the #rrggbb form.
 */
const styles = StyleSheet.create({
  row: { minHeight: Nork__Form_RowItem.rowHeight, alignItems: 'center' },
  time: { padding: Spacing.s1, borderRadius: 4 },
  open: { backgroundColor: `${Theme.privateColors.indigo}1A` },
  wheel: { alignItems: 'center' },
});
