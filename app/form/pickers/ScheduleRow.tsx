import type { ReactNode } from 'react';
import { Nork__Form_RowItem } from '#/form/fields/Nork__Form_RowItem';
import type { Pickers } from '#/form/pickers/Pickers';
import type { User } from '#/graphql/fragments/users.generated';
import { t } from '#/i18n/I18n';
import { CurrentUserHooks, type ScheduleKind } from '#/session/CurrentUserHooks';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

export type ScheduleRowProps = {
  allowNone?: boolean;
  noneLabel?: string;
  /** Whose schedules are offered. */
  employee?: User;
  /** Which of the signed-in person's schedules are offered. Owners are offered all. */
  type_?: ScheduleKind;
  /** What is chosen is not known yet. */
  loading?: boolean;
  disabled?: boolean;
  error?: string;
  /** Draws all of it in place of the row. */
  display?: (open: () => void) => ReactNode;
};

type Props = ScheduleRowProps & {
  title: string;
  /** The names of what is chosen. */
  text?: string;
  openPicker: (inputs: Omit<Pickers['SCHEDULES_SELECT_SCREEN']['inputs'], 'value'>) => void;
};

/** What the rows for one schedule and for several have in common. */
export function ScheduleRow({
  title,
  text,
  openPicker,
  allowNone = false,
  noneLabel = t('none'),
  employee,
  type_,
  loading = false,
  disabled = false,
  error,
  display,
}: Props) {
  const scheduleIds = CurrentUserHooks.useBuildScheduleIdsVariable()(type_);
  const open = () => openPicker({ title, noneLabel, allowNone, employee, scheduleIds });
  if (display) return display(open);
  const renderValue = () =>
    loading ? (
      <Nork__UI_LoadingSpinner />
    ) : (
      <Nork__UI_Text.Body color="secondaryLabel" style={{ textAlign: 'right' }}>
        {text || noneLabel}
      </Nork__UI_Text.Body>
    );
  return (
    <Nork__Form_RowItem
      label={title}
      renderValue={renderValue}
      onPress={open}
      touchable={!disabled}
      error={error}
    />
  );
}
