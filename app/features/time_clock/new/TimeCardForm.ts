/*
 * Describes what is entered for a new time card; the schedule is the one field with a check, and
 * an unset one is reported under its label.
 */
import { Form } from '#/form/engine/Form';
import type { Group } from '#/graphql/fragments/groups.generated';
import type { Schedule } from '#/graphql/fragments/schedules.generated';
import { t } from '#/i18n/I18n';

type TimeCardInput = { timezone: string; group?: Group; schedule: Schedule | undefined; note: string };

export const TimeCardForm = Form.Make<TimeCardInput>()({
  timezone: undefined,
  group: undefined,
  schedule: ({ schedule }) => Form.Validation.Option.nonNone(schedule, t('schedule')),
  note: undefined,
});
