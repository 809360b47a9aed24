import { Form } from '#/form/engine/Form';
import type { DayDuration } from '#/form/time/DaysDuration';
import type { LeaveCategory, User, UserWithSetting } from '#/graphql/Fragments';
import { t } from '#/i18n/I18n';

/** All dates stand on the clock of the request's zone. */
export type LeaveFormInput = {
  /** Absent for a new request. */
  leaveId: string | undefined;
  allDay: boolean;
  /** The day of a part-day leave. */
  date: Date;
  from: Date;
  to_: Date;
  days: readonly DayDuration[];
  /** The paid or the unpaid entry of a category. */
  leaveCategory: LeaveCategory | undefined;
  employee: UserWithSetting | undefined;
  /** The approver. */
  notifyManager: User | undefined;
  reason: string;
  /** That timesheets may change too. */
  showWarning: boolean;
};

const { Option } = Form.Validation;

/** The one form of the screens that create, edit and resubmit a leave request. */
export const LeaveForm = Form.Make<LeaveFormInput>()({
  leaveId: undefined,
  allDay: undefined,
  date: undefined,
  from: undefined,
  to_: undefined,
  days: undefined,
  leaveCategory: ({ leaveCategory }) => Option.nonNone(leaveCategory, t('leaves_screen.leave_category')),
  employee: ({ employee }) => Option.nonNone(employee, t('employee')),
  notifyManager: ({ notifyManager }) => Option.nonNone(notifyManager, t('manager')),
  reason: undefined,
  showWarning: undefined,
});

export type LeaveFormHandle = ReturnType<typeof LeaveForm.useForm>;
export type LeaveFormOutput = NonNullable<ReturnType<typeof LeaveForm.validateForm>['output']>;
