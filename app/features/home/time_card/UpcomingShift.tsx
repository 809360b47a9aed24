/*
 * Shows a coming shift as a row with its date and hours, and opens the shift's details on a press.
 * It needs no more than the plain `Shift` of the home list, so it can also stand in when the full
 * shift fails to load.
 */
import { StyleSheet, View } from 'react-native';
import { DateFormat } from '#/core/time/DateFormat';
import { ZonedTime } from '#/core/time/ZonedTime';
import { Nork__UI_ShiftInfoRow } from '#/features/shifts/Nork__UI_ShiftInfoRow';
import type { Shift } from '#/graphql/fragments/shifts.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

/**
 * Shared with the scheduled time card, so both lead to the same screen with the same back title.
 */
export const openShift = ({ id }: Shift) =>
  navigate('SHIFT_DETAILS_SCREEN', { id, headerBackTitle: t('home') });

export function UpcomingShift({ shift }: { shift: Shift }) {
  // The day is the one at the shift's place, not on the device: a start at 20:00 UTC on 29 March
  // 2024 reads "Sat, 30 Mar" for Asia/Kathmandu, where it is 01:45.
  const date = DateFormat.format(ZonedTime.utcToZonedTime(shift.startTime, shift.timezone), 'E, d MMM');
  const times = Nork__UI_ShiftInfoRow.useTimeRange(shift);
  return (
    <Nork__UI_TouchableContainer touchableType="highlight" onPress={() => openShift(shift)}>
      <GridLayout.Row style={styles.row}>
        <View style={styles.texts}>
          <Nork__UI_Text.SubHead color="secondaryLabel">
            {t('today_shift_item.next_on', { date })}
          </Nork__UI_Text.SubHead>
          <Nork__UI_Text.Title3 style={NorkStyles.textBold}>{times}</Nork__UI_Text.Title3>
        </View>
        <Nork__UI_Icon.RightChevron width={8} height={14} fill="gray" stroke="none" />
      </GridLayout.Row>
    </Nork__UI_TouchableContainer>
  );
}

/**
 * `flex: 1` on the texts pushes the chevron to the right edge.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: Spacing.s2, paddingVertical: Spacing.s4 },
  texts: { flex: 1, gap: Spacing.s1 },
});
