import type { ReactNode } from 'react';
import { t } from '#/i18n/I18n';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { Nork__UI_InfoRow } from '#/ui/lists/Nork__UI_InfoRow';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_Label } from '#/ui/status/Nork__UI_Label';
import { Theme } from '#/ui/theme/Theme';

function Table({ children }: { children: ReactNode }) {
  const { systemBackground: backgroundColor } = Theme.useColors();
  return (
    <Nork__UI_TableView.Section
      showHeaderSeparator={false}
      separatorMarginLeft={0}
      containerStyle={{ backgroundColor }}
    >
      {children}
    </Nork__UI_TableView.Section>
  );
}

type StatusProps = {
  record: { __typename: 'Timesheet' | 'LeaveRequest'; state: string; employee: { id: string } };
};

/** What is "Pending" for others is "Awaiting Approval" for the person whom it is about. */
function Status({ record: { __typename, state, employee } }: StatusProps) {
  const me = CurrentUserHooks.useCurrentUser();
  const Label = Nork__UI_Label[__typename === 'Timesheet' ? 'TimesheetStateLabel' : 'LeaveStateLabel'];
  const text = state === 'SUBMITTED' && employee.id === me.id ? t('awaiting_approval') : undefined;
  return (
    <Nork__UI_InfoRow label={t('status')} value="" renderValue={() => <Label state={state} text={text} />} />
  );
}

/** The facts at the top of the page of a timesheet or a leave request: `Nork__UI_InfoRow`s in a `Table`. */
export const DetailsRows = { Table, Status };
