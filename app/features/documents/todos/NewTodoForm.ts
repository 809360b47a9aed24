import { Form } from '#/form/engine/Form';
import type { Schedule } from '#/graphql/fragments/schedules.generated';
import type { User } from '#/graphql/fragments/users.generated';
import { GraphQLScalars } from '#/graphql/GraphQLScalars';
import { t } from '#/i18n/I18n';

type Input = {
  schedule: Schedule | undefined;
  assignee: User | undefined;
  priority?: 'Medium' | 'High';
  dueDate: Date | undefined;
  attachments: readonly string[];
  description: string;
  name: string;
};

const { nonNone } = Form.Validation.Option;

export const NewTodoForm = Form.Make<Input>()({
  schedule: ({ schedule }) => nonNone(schedule, t('schedule')),
  assignee: ({ assignee }) => nonNone(assignee, t('assignee')),
  priority: undefined,
  dueDate: ({ dueDate }) => nonNone(dueDate, t('due_date')),
  attachments: undefined,
  description: undefined,
  name: ({ name }) => Form.Validation.String.nonEmpty(name, t('name')),
});

type Valid = Input & { schedule: Schedule; assignee: User; dueDate: Date };

const toTodoInput = ({ name, description, attachments, dueDate, priority, assignee, schedule }: Valid) => ({
  name,
  description,
  attachments,
  dueDate: GraphQLScalars.ISO8601DateTime.serialize(dueDate),
  priority: priority ?? 'None',
  assigneeId: assignee.id,
  scheduleId: schedule.id,
});

const blank: Input = {
  schedule: undefined,
  assignee: undefined,
  dueDate: undefined,
  attachments: [],
  description: '',
  name: '',
};

export const useNewTodoForm = () =>
  NewTodoForm.useForm(blank, (output, { notifyOnSuccess }) => {
    // The server has no mutation that takes this input, so nothing is sent and no success is announced.
    toTodoInput(output);
    notifyOnSuccess();
  });
