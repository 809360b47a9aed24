/*
 * Shows a row with the number of today's tasks done out of all, which opens the task screen
 * filtered to the current user. The count is worked out from the assignments passed in, while the
 * filter comes from the user's id, so the row can be opened even before the number is known.
 */
import { StyleSheet, View } from 'react-native';
import { useOwnTasksFilter } from '#/features/home/HomeOperations';
import type { CompactChecklistAssignment } from '#/graphql/Fragments';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/** Without `checklistAssignments` the number is not known. */
type Props = { checklistAssignments?: readonly CompactChecklistAssignment[] };

/**
 * The tasks of all checklists are counted together: one with 1 of 3 done and one with 2 of 2 done
 * give "3 / 5". Without tasks the result is a plain "0" instead of "0 / 0", also when there are
 * checklists but they are empty.
 */
function countOf(assignments: readonly CompactChecklistAssignment[]): string {
  const tasks = assignments.flatMap(({ checklist }) => checklist.tasks);
  return tasks.length > 0 ? `${tasks.filter(({ state }) => state === 'DONE').length} / ${tasks.length}` : '0';
}

export function TodayTasksCount({ checklistAssignments }: Props) {
  const { id } = CurrentUserHooks.useCurrentUser();
  const filter = useOwnTasksFilter(id);
  const { secondarySystemBackground } = Theme.useColors();
  // The filter goes along as a parameter, so the screen opens on this user's tasks.
  const open = () => navigate('TODAY_TASKS_SCREEN', { filter, headerBackTitle: t('home') });
  // An empty array and a missing one differ: the first is a known count and shows "0", the second
  // shows a dash. A default of `[]` for the prop would lose that.
  return (
    <Nork__UI_TouchableContainer touchableType="highlight" onPress={open}>
      <GridLayout.Row height={72} style={styles.row}>
        <Nork__UI_Icon.Checklist width={24} height={24} fill="label" stroke="none" />
        <Nork__UI_Text.Title2 style={NorkStyles.flex}>{t('today_tasks_screen.title')}</Nork__UI_Text.Title2>
        <View style={[styles.pill, { backgroundColor: secondarySystemBackground }]}>
          <Nork__UI_Text.Headline>
            {checklistAssignments ? countOf(checklistAssignments) : '–'}
          </Nork__UI_Text.Headline>
          <Nork__UI_Icon.RightChevron width={8} height={14} fill="gray" stroke="none" />
        </View>
      </GridLayout.Row>
    </Nork__UI_TouchableContainer>
  );
}

/**
 * The pill has a minimum height, not a fixed one, so larger text can stretch it within the row of
 * 72.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: Spacing.s3 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.s2,
    minHeight: 44,
    paddingHorizontal: Spacing.s3,
    borderRadius: 8,
  },
});
