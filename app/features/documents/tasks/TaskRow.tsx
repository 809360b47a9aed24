/*
 * Supplies the parts from which the rows of the list and of the details page are put together: a
 * round mark, the text beside it, and a pressable checkbox that joins the two. None of them keeps
 * state: `isDone` decides how they look, and a press calls the toggle that the caller passes in.
 * They share one height and one text inset, so rows built from different parts still line up. The
 * styles are exported too, for rows that are laid out elsewhere.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import { TimeFormatHooks } from '#/core/time/TimeFormatHooks';
import { isDone } from '#/features/documents/tasks/TaskStateHooks';
import type { SubTask } from '#/graphql/fragments/checklists.generated';
import { t } from '#/i18n/I18n';
import { Nork__UI_CircleCheckMark } from '#/ui/controls/Nork__UI_CircleCheckMark';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { AutoLinkText } from '#/ui/text/AutoLinkText';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

const { Body, Footnote } = Nork__UI_Text;
const { capitalize } = SharedUtils.StringEx;

/**
 * The list computes its item height from this, so a row must not grow with its text: name and
 * person are each held to one line.
 */
const height = 64;
/** Where the text begins, and with it the separators. */
const textInset = GridMetrics.marginSize + 40;

/** `assignee` is there only on the list of a shift. */
export type TaskProps<Record = SubTask> = { task: Record; assignee?: { name: string } };

/** The name, and below it who is to do the task or who did it. */
function TaskItemContent({ task, assignee }: TaskProps) {
  const formatTime = TimeFormatHooks.useFormatShortTime();
  const done = isDone(task);
  // The log is read only for a finished task, because a reopened one keeps its entries and would
  // go on naming whoever did it before. Without an entry the assignee's name is shown, as right
  // after a first tick, when the server has not answered yet.
  const entry = done ? task.completedLog?.at(-1) : undefined;
  return (
    <View style={NorkStyles.flex}>
      <Body numberOfLines={1} color={done ? 'secondaryLabel' : 'label'} style={done && styles.struck}>
        <AutoLinkText.AutoLink text={capitalize(task.name)} />
      </Body>
      {assignee && (
        <Footnote color="secondaryLabel" numberOfLines={1} style={styles.person}>
          {entry
            ? `${entry.by?.name ?? t('completed')} ${t('at_time')} ${formatTime(entry.at)}`
            : assignee.name}
        </Footnote>
      )}
    </View>
  );
}

function Mark({ task }: { task: SubTask }) {
  return (
    <View style={styles.markColumn}>
      <Nork__UI_CircleCheckMark checked={isDone(task)} style={styles.mark} />
    </View>
  );
}

/**
 * `label` is meant for a checkbox without children, which has no text of its own to be read out.
 * With children it can be left out, as their text names the checkbox.
 */
type CheckboxProps = { task: SubTask; onToggle: () => void; label?: string; children?: ReactNode };

/** The mark with whatever stands beside it: a press on any of it toggles the task. */
function Checkbox({ task, onToggle, label, children }: CheckboxProps) {
  return (
    <Nork__UI_TouchableContainer
      touchableType="highlight"
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isDone(task) }}
      accessibilityLabel={label}
      onPress={onToggle}
    >
      <View style={children ? styles.row : styles.markOnly}>
        <Mark task={task} />
        {children}
      </View>
    </Nork__UI_TouchableContainer>
  );
}

/**
 * `markColumn` is exactly as wide as `textInset`, so what follows the mark begins where the
 * separators do. Its left padding lies within that width and does not push the text further.
 */
const styles = StyleSheet.create({
  row: { height, flexDirection: 'row', alignItems: 'center', paddingRight: GridMetrics.paddingSize },
  markOnly: { height, justifyContent: 'center' },
  markColumn: { width: textInset, paddingLeft: GridMetrics.paddingSize },
  mark: { alignSelf: 'flex-start', marginLeft: 0 },
  struck: { textDecorationLine: 'line-through', textDecorationStyle: 'solid' },
  person: { marginTop: Spacing.s1 },
});

/** What the rows of tasks and of sub-tasks are made of. */
export const TaskRow = { height, textInset, Content: TaskItemContent, Mark, Checkbox, styles };
