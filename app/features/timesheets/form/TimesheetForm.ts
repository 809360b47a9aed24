import { Form } from '#/form/engine/Form';
import type { Group, Schedule, UserWithSetting } from '#/graphql/Fragments';
import { t } from '#/i18n/I18n';

export type BreakEntry = {
  /** Of a break that the server has. */
  id?: string;
  duration: number;
  /** A stored break that was removed stays in the list, so that the server is told. */
  _destroy: boolean;
  /** Keeps the row of a new break, and its open editor, with its entry when an earlier one goes. */
  key: number;
};

/** The dates are on the clock of the timesheet's zone, for a new one the workspace's. */
export type TimesheetInput = {
  timesheetId?: string;
  date: Date;
  from: Date;
  to_: Date;
  breaks: readonly BreakEntry[];
  employee: UserWithSetting | undefined;
  schedule: Schedule | undefined;
  group?: Group;
};

export const TimesheetForm = Form.Make<TimesheetInput>()({
  timesheetId: undefined,
  date: undefined,
  from: undefined,
  to_: undefined,
  breaks: {
    entry: 'break',
    fields: {
      id: undefined,
      duration: ({ breaks }, index) =>
        Form.Validation.Int.greaterThan(
          breaks[index]?.duration ?? 0,
          -1,
          undefined,
          t('new_timesheet_screen.break_duration_error'),
        ),
      _destroy: undefined,
      key: undefined,
    },
  },
  employee: ({ employee }) => Form.Validation.Option.nonNone(employee, t('employee')),
  schedule: ({ schedule }) => Form.Validation.Option.nonNone(schedule, t('schedule')),
  group: undefined,
});

export type TimesheetFormHandle = ReturnType<typeof TimesheetForm.useForm>;
export type TimesheetOutput = NonNullable<ReturnType<typeof TimesheetForm.validateForm>['output']>;
