/*
 * Draws its own bar with the schedule picker and the filter above the shared TeamShifts body. The
 * `member` kind goes to both the picker and the body, which must agree on the schedules they list.
 */
import { StyleSheet, View } from 'react-native';
import { FilterButton, ScheduleSelectButton } from '#/features/team_schedule/SchedulerButtons';
import { TeamShifts } from '#/features/team_schedule/TeamShifts';
import { t } from '#/i18n/I18n';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

/** The schedules that one belongs to. They can be changed only by somebody who also manages them. */
export function Nork__TeamScheduleScreen() {
  // The bar is part of the screen's own layout and not set through `useHeader`, as the managers'
  // scheduler does. The outer flex style lets the weeks fill the height that is left.
  return (
    <View style={NorkStyles.flex}>
      <GridLayout.Row style={styles.bar}>
        <View style={styles.title}>
          <Nork__UI_Text.Title2Regular>{t('schedule')}</Nork__UI_Text.Title2Regular>
          <Nork__UI_Text.Title2>{' • '}</Nork__UI_Text.Title2>
          <ScheduleSelectButton type_="member" />
        </View>
        <FilterButton />
      </GridLayout.Row>
      <TeamShifts type_="member" />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'center', gap: Spacing.s2, paddingVertical: Spacing.s1 },
  title: { ...NorkStyles.flexRow, alignItems: 'center' },
});
