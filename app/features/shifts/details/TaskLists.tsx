/*
 * Shows how many of a shift's tasks are done and leads to the list of them. The counts decide
 * everything: with tasks the row shows the progress and can be pressed, without any it shows
 * "none" and is inert.
 */
import { SharedUtils } from '#/core/SharedUtils';
import { DetailRow } from '#/features/shifts/details/DetailRow';
import { ShiftFacts } from '#/features/shifts/ShiftFacts';
import type { FullShift } from '#/graphql/fragments/shifts.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

const { Body, Headline } = Nork__UI_Text;

type Props = { shiftId: string; checklistAssignments: FullShift['checklistAssignments'] };

export function TaskLists({ shiftId, checklistAssignments }: Props) {
  const { done, total } = ShiftFacts.countTasks(checklistAssignments);
  // The filter limits the tasks screen to those assigned to this one shift.
  const open = () =>
    navigate('TODAY_TASKS_SCREEN', {
      title: t('today_tasks_screen.shift_tasks'),
      filter: { assignableType: 'SHIFT', assignableId: shiftId },
    });
  return (
    <DetailRow
      line="below"
      icon={<Nork__UI_Icon.Checklist width={28} height={28} fill="tertiaryLabel" stroke="none" />}
      onPress={total > 0 ? open : undefined}
      value={
        total > 0 ? (
          <Headline>{`${done} / ${total}`}</Headline>
        ) : (
          <Body color="secondaryLabel">{SharedUtils.StringEx.capitalize(t('none'))}</Body>
        )
      }
    >
      <Body>{t('task_lists_screen.title')}</Body>
    </DetailRow>
  );
}
