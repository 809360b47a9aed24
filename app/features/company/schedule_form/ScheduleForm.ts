/*
 * Defines the input of the schedule form and its checks for both the new and the edit screen.
 */
import { Form } from '#/form/engine/Form';
import type { JobSite } from '#/graphql/fragments/schedules.generated';
import type { User } from '#/graphql/fragments/users.generated';
import { t } from '#/i18n/I18n';

type ScheduleFormInput = {
  /** Absent for a new schedule. */
  scheduleId?: string;
  /**
   * Starts out empty for a new schedule, which the check below refuses.
   */
  name: string;
  /**
   * Whole users; the new screen reduces them to ids when it saves.
   */
  users: readonly User[];
  /**
   * Absent when none is chosen.
   */
  defaultJobSite?: JobSite;
};

/**
 * The first, empty call fixes the input type, so TypeScript can infer the rest from the argument.
 * undefined marks a field without a check.
 */
export const ScheduleForm = Form.Make<ScheduleFormInput>()({
  scheduleId: undefined,
  // The translated label goes into the message, as in "Please enter a name".
  name: ({ name }) => Form.Validation.String.nonEmpty(name, t('name')),
  users: undefined,
  defaultJobSite: undefined,
});

/**
 * Derived from the hook, so the view's props follow the fields of the form.
 */
export type ScheduleFormHandle = ReturnType<typeof ScheduleForm.useForm>;
