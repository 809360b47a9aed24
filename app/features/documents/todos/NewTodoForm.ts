/*
 * Holds the fields of the to-do form, their starting values and the checks that a submit has to
 * pass.
 */
import { Form } from '#/form/engine/Form';
import type { Schedule } from '#/graphql/fragments/schedules.generated';
import type { User } from '#/graphql/fragments/users.generated';
import { t } from '#/i18n/I18n';

type Input = {
  schedule: Schedule | undefined;
  assignee: User | undefined;
  priority?: 'Medium' | 'High';
  dueDate: Date | undefined;
  description: string;
  name: string;
};

const { nonNone } = Form.Validation.Option;

/**
 * Schedule, assignee, due date and name are required, and each check gets the label of its field
 * for the message. A field set to undefined has no check, so priority and description may stay
 * empty.
 */
const NewTodoForm = Form.Make<Input>()({
  schedule: ({ schedule }) => nonNone(schedule, t('schedule')),
  assignee: ({ assignee }) => nonNone(assignee, t('assignee')),
  priority: undefined,
  dueDate: ({ dueDate }) => nonNone(dueDate, t('due_date')),
  description: undefined,
  name: ({ name }) => Form.Validation.String.nonEmpty(name, t('name')),
});

const blank: Input = {
  schedule: undefined,
  assignee: undefined,
  dueDate: undefined,
  description: '',
  name: '',
};

/** Checks the fields and sends nothing: the server has no mutation for a to-do. */
export const useNewTodoForm = () =>
  NewTodoForm.useForm(blank, (_output, { notifyOnSuccess }) => notifyOnSuccess());
