/*
 * Shows one task as a page: its name and description, then either its sub-tasks as checkboxes or,
 * when it has none, an action at the bottom that finishes the task and later offers to undo that.
 * Both ways of ticking use the toggles of TaskStateHooks, so the page keeps no state and follows
 * the `task` it is given. The action stands outside the scroll view and does not scroll away with
 * the texts.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SharedUtils } from '#/core/SharedUtils';
import { TimeFormatHooks } from '#/core/time/TimeFormatHooks';
import { BottomAction } from '#/features/documents/BottomAction';
import { type TaskProps, TaskRow } from '#/features/documents/tasks/TaskRow';
import { isDone, TaskStateHooks } from '#/features/documents/tasks/TaskStateHooks';
import type { Task } from '#/graphql/fragments/checklists.generated';
import { t } from '#/i18n/I18n';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { PageScrollView } from '#/ui/lists/PageScrollView';
import { AutoLinkText } from '#/ui/text/AutoLinkText';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';

const { Body, Headline, Title2 } = Nork__UI_Text;
const { capitalize } = SharedUtils.StringEx;

/**
 * A component of its own, since a hook cannot be called in a loop whose length may change. The
 * parent's id goes along so that the toggle can update the parent too: ticking the last open
 * sub-task finishes it, unticking one reopens it.
 */
function SubTaskItem({ task, parentId, assignee }: TaskProps & { parentId: string }) {
  const toggle = TaskStateHooks.useUpdateSubTaskState(parentId, task);
  return (
    <TaskRow.Checkbox task={task} onToggle={toggle}>
      <TaskRow.Content task={task} assignee={assignee} />
    </TaskRow.Checkbox>
  );
}

/**
 * Both hooks run before the early return, which keeps their order the same when the task changes
 * between open and done.
 */
function FinishTaskButton({ task }: { task: Task }) {
  const toggle = TaskStateHooks.useUpdateTaskState(task);
  const dateAndTime = TimeFormatHooks.useDateAndTime();
  if (!isDone(task)) return <BottomAction.Pill text={t('complete')} onPress={toggle} />;

  // The last entry tells of the latest change: after finishing, undoing and finishing again it is
  // the third. A task ticked for the first time has no entry until the server answers, and shows
  // the general text meanwhile.
  const entry = task.completedLog?.at(-1);
  const text = entry
    ? t('today_tasks_screen.done_info', {
        employeeName: entry.by?.name ?? t('employee'),
        ...dateAndTime(entry.at),
      })
    : t('today_tasks_screen.done_desc');
  return <BottomAction.Done text={text} onUndo={toggle} />;
}

/** A task with sub-tasks has no button of its own: it follows them. */
export function TaskDetails({ task, assignee }: TaskProps<Task>) {
  const subTasks = task.subTasks ?? [];
  const hasButton = subTasks.length === 0;
  // The extra room is there only while the pill is shown: not for a task with sub-tasks, and not
  // for a finished one, where the bar takes the pill's place.
  const paddingBottom =
    Spacing.s6 + useSafeAreaInsets().bottom + (hasButton && !isDone(task) ? BottomAction.pillRoom : 0);
  return (
    <>
      <PageScrollView contentContainerStyle={{ paddingTop: Spacing.s6, paddingBottom }}>
        <View style={styles.texts}>
          <Title2>
            <AutoLinkText.AutoLink text={capitalize(task.name)} />
          </Title2>
          {!!task.description && (
            <Body>
              <AutoLinkText.AutoLink text={capitalize(task.description)} />
            </Body>
          )}
        </View>
        {!hasButton && (
          <Headline accessibilityRole="header" style={styles.subTasks}>
            {t('sub_tasks')}
          </Headline>
        )}
        {subTasks.map((subTask, index) => (
          <Fragment key={subTask.id}>
            {index > 0 && <Nork__UI_SeparatorLine marginLeft={TaskRow.textInset} />}
            <SubTaskItem task={subTask} parentId={task.id} assignee={assignee} />
          </Fragment>
        ))}
      </PageScrollView>
      {hasButton && <FinishTaskButton task={task} />}
    </>
  );
}

const styles = StyleSheet.create({
  texts: { paddingHorizontal: GridMetrics.paddingSize, gap: Spacing.s4 },
  subTasks: { marginHorizontal: GridMetrics.paddingSize, marginTop: Spacing.s8, marginBottom: Spacing.s2 },
});
