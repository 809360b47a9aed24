/*
 * Draws one assigned checklist as a folding block: a header with the name and a done count, and
 * below it a row for each task. A task with neither sub-tasks nor a description is a checkbox as a
 * whole, while any other gets a row that opens a modal with its details. Nothing here holds the
 * state of a task: a tick goes through TaskStateHooks, which changes the cached record, and marks
 * and counts are worked out from the `task` props at each render. The export is memoised, so a
 * parent's render reaches it only with another `checklistAssignment` object.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { TaskDetails } from '#/features/documents/tasks/TaskDetails';
import { type TaskProps, TaskRow } from '#/features/documents/tasks/TaskRow';
import { isDone, TaskStateHooks } from '#/features/documents/tasks/TaskStateHooks';
import { Nork__Form_Modal } from '#/form/fields/Nork__Form_Modal';
import type { ChecklistAssignment, SubTask, Task } from '#/graphql/fragments/checklists.generated';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_AccordionList } from '#/ui/lists/Nork__UI_AccordionList';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

const { Footnote, Headline } = Nork__UI_Text;

/**
 * One finished task of four reads "1/4", an empty list "0/0". Only the given level counts: a
 * parent with two of its three sub-tasks done still adds nothing to the count of its list.
 */
function Count({ tasks }: { tasks: readonly SubTask[] }) {
  return (
    <Footnote color="secondaryLabel" style={styles.count}>
      {`${tasks.filter(isDone).length}/${tasks.length}`}
    </Footnote>
  );
}

function TaskItem({ task, assignee }: TaskProps<Task>) {
  const toggle = TaskStateHooks.useUpdateTaskState(task);
  const subTasks = task.subTasks ?? [];
  const isParent = subTasks.length > 0;
  const content = <TaskRow.Content task={task} assignee={assignee} />;

  // A description of nothing but spaces is trimmed away and counts as none, so such a task has no
  // page to open and is ticked in place.
  if (!isParent && !task.description?.trim()) {
    return (
      <TaskRow.Checkbox task={task} onToggle={toggle}>
        {content}
      </TaskRow.Checkbox>
    );
  }
  // Checkbox and opening area stand side by side, not one inside the other, so a press on the mark
  // toggles and a press on the text opens. This checkbox has no text within it and needs the name
  // as its label. A parent gets a bare mark that cannot be ticked, because its state follows its
  // sub-tasks.
  const renderRow = (open: () => void) => (
    <View style={NorkStyles.row}>
      {!isParent && <TaskRow.Checkbox task={task} onToggle={toggle} label={task.name} />}
      <View style={NorkStyles.flex}>
        <Nork__UI_TouchableContainer touchableType="highlight" onPress={open}>
          <View style={TaskRow.styles.row}>
            {isParent && <TaskRow.Mark task={task} />}
            {content}
            {isParent && <Count tasks={subTasks} />}
            <View style={styles.count}>
              <Nork__UI_Icon.RightChevron width={8} height={14} fill="separator" stroke="none" />
            </View>
          </View>
        </Nork__UI_TouchableContainer>
      </View>
    </View>
  );
  return (
    <Nork__Form_Modal
      title={t('task_details')}
      headerLeft={() => <View style={styles.balance} />}
      headerRight={(close) => <Nork__UI_Button.DoneButton buttonText={t('close')} onPress={close} />}
      containerStyle={styles.page}
      renderInputRow={renderRow}
      renderBody={() => <TaskDetails task={task} assignee={assignee} />}
    />
  );
}

function ChecklistItem({ checklistAssignment }: { checklistAssignment: ChecklistAssignment }) {
  const { checklist, assignable, completionPercentage } = checklistAssignment;
  // Ends as undefined, not as false or null, both for an assignable that is no shift and for a
  // shift without an assignee. The rows then leave out the line with the person.
  const assignee = (assignable?.__typename === 'Shift' && assignable.assignee) || undefined;
  // `every` holds for an empty list, so a checklist without tasks has its name struck through as
  // well. The item height is that of a row plus a hairline for the separator, and has to change
  // along with them.
  return (
    <Nork__UI_AccordionList
      header={
        <View style={styles.header}>
          <Headline
            numberOfLines={1}
            style={[NorkStyles.flex, checklist.tasks.every(isDone) && TaskRow.styles.struck]}
          >
            {checklist.name}
          </Headline>
          <Count tasks={checklist.tasks} />
        </View>
      }
      items={checklist.tasks}
      keyExtractor={({ id }) => id}
      renderItem={(task) => <TaskItem task={task} assignee={assignee} />}
      itemHeight={TaskRow.height + StyleSheet.hairlineWidth}
      isOpen={completionPercentage !== 100}
      containerStyle={styles.block}
      headerContainerStyle={styles.headerRow}
      separatorStyle={styles.separator}
    />
  );
}

const styles = StyleSheet.create({
  block: { marginTop: 0 },
  headerRow: { height: 48 },
  header: { flexDirection: 'row', alignItems: 'center' },
  count: { marginLeft: Spacing.s2 },
  separator: { marginLeft: TaskRow.textInset },
  balance: { width: 44 },
  // The bar of a finished task reaches the bottom edge.
  page: { paddingBottom: 0 },
});

/** One task list, which folds away under its name. */
export const Nork__TodayTasksScreen_ChecklistItem = memo(ChecklistItem);
