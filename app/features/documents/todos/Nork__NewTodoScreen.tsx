/*
 * Lays out the form for a new to-do: name and description as text inputs, and below them rows that
 * open a picker. The values live in the form from useNewTodoForm: a control shows its value from
 * `form.input` and reports a change through the matching update function, which renders the screen
 * again. The button in the header submits, and the errors of failed checks are then read from the
 * form's results.
 */
import { DateFormat } from '#/core/time/DateFormat';
import { useNewTodoForm } from '#/features/documents/todos/NewTodoForm';
import { Form } from '#/form/engine/Form';
import { Nork__Form_RowItem } from '#/form/fields/Nork__Form_RowItem';
import { Nork__Form_SelectField } from '#/form/fields/Nork__Form_SelectField';
import { TextInput } from '#/form/fields/TextInput';
import { Nork__Form_EmployeeSelect } from '#/form/pickers/Nork__Form_EmployeeSelect';
import { Nork__Form_ScheduleSelect } from '#/form/pickers/Nork__Form_ScheduleSelect';
import { Nork__Form_DateTimeField } from '#/form/time/Nork__Form_DateTimeField';
import { t } from '#/i18n/I18n';
import { useHeader } from '#/navigation/api/useHeader';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { KeyboardScrollView } from '#/ui/keyboard/KeyboardScrollView';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

const { Styles } = Nork__UI_Text.Internal;

/**
 * Gives the due date and the priority the same look. An undefined `value` reads as "none", and
 * `error` is left out for a field that has no check.
 */
function renderRow(label: string, value: string | undefined, open: () => void, error?: string) {
  return (
    <Nork__Form_RowItem
      label={label}
      error={error}
      onPress={open}
      renderValue={() => <Nork__UI_Text.Body color="secondaryLabel">{value ?? t('none')}</Nork__UI_Text.Body>}
    />
  );
}

export function Nork__NewTodoScreen() {
  const form = useNewTodoForm();
  const { name, description, assignee, dueDate, priority, schedule } = form.input;
  // The button stands in the navigation header, outside this screen's own tree, so it is handed
  // the form's submit from here.
  useHeader({ right: <Nork__UI_Button.DoneButton onPress={form.submit} /> });

  // Built during render, so the labels are translated at that moment and not once at import. `as
  // const` keeps the values as 'Medium' and 'High', where a plain string would not fit the form's
  // type.
  const priorityData = [
    { label: t('new_todo_screen.priority_medium'), value: 'Medium' as const },
    { label: t('new_todo_screen.priority_high'), value: 'High' as const },
  ];
  // The form stores the value and the row shows its label: 'High' finds the second entry. With no
  // priority nothing is found, and the undefined label makes the row read "none".
  const priorityLabel = priorityData.find(({ value }) => value === priority)?.label;

  // The pickers for employee and schedule take their error as a prop, while the due date passes it
  // on through its row. A due date that is not set skips the formatting and stays undefined.
  return (
    <KeyboardScrollView>
      <TextInput
        autoFocus
        placeholder={t('new_task')}
        value={name}
        onChangeText={form.updateName}
        style={Styles.title2}
      />
      <TextInput
        multiline
        placeholder={`+ ${t('description')}`}
        value={description}
        onChangeText={form.updateDescription}
        style={Styles.subhead}
        error={Form.getError(form.nameResult)}
      />
      <Nork__UI_SeparatorLine marginLeft={0} />
      <Nork__Form_EmployeeSelect
        type_="manager"
        value={assignee}
        onSelect={form.updateAssignee}
        error={Form.getError(form.assigneeResult)}
      />
      <Nork__UI_SeparatorLine />
      <Nork__Form_DateTimeField
        title={t('due_date')}
        onDatePick={form.updateDueDate}
        render={(open) =>
          renderRow(
            t('due_date'),
            dueDate && DateFormat.formatShortDate(dueDate),
            open,
            Form.getError(form.dueDateResult),
          )
        }
      />
      <Nork__UI_SeparatorLine />
      <Nork__Form_SelectField.DefaultSelectField.SingleSelect
        title={t('priority')}
        allowNone
        data={priorityData}
        value={priority}
        onSelect={(value) => form.updatePriority(value)}
        render={(open) => renderRow(t('priority'), priorityLabel, open)}
      />
      <Nork__UI_SeparatorLine />
      <Nork__Form_ScheduleSelect
        type_="manager"
        value={schedule}
        onSelect={form.updateSchedule}
        error={Form.getError(form.scheduleResult)}
      />
    </KeyboardScrollView>
  );
}
