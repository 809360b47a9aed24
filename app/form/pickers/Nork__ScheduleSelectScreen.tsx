/*
 * Chooses one schedule from a list that may be limited to an employee or to given ids. The field,
 * the row renderer and the list props are exported with the screen, because the picker of several
 * schedules is built from the same parts. Both turn their restriction into a filter through
 * getListProps, and makeVariables hands that filter to the query. The header offers a new schedule
 * only to someone whom the policy lets create one.
 */
import { StyleSheet, View } from 'react-native';
import { Nork__Form_RemoteDataSelectField } from '#/form/pickers/Nork__Form_RemoteDataSelectField';
import type { Pickers } from '#/form/pickers/Pickers';
import { Selectable } from '#/form/pickers/Selectable';
import { scheduleAddress } from '#/form/pickers/scheduleAddress';
import { usePickerHeader } from '#/form/pickers/usePickerHeader';
import { usePickerScreen } from '#/form/pickers/usePickerScreen';
import type { Schedule } from '#/graphql/fragments/schedules.generated';
import { SchedulesNorkableQuery } from '#/graphql/SharedOperations';
import type { ScheduleFilter } from '#/graphql/schema.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Routes } from '#/navigation/api/Routes';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_InfoGuidelineRow } from '#/ui/lists/Nork__UI_InfoGuidelineRow';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Spacing } from '#/ui/theme/Spacing';

const { Body, Footnote } = Nork__UI_Text;

const Styles = StyleSheet.create({
  scheduleContainer: { height: 92, justifyContent: 'center' },
  scheduleAddress: { marginTop: Spacing.s1 },
});

const ScheduleSelectableQuery = {
  ...SchedulesNorkableQuery,
  // The keyword comes first by position and is dropped, since the query does not search; only the
  // filter reaches the server.
  makeVariables: (_keyword?: string, filter?: ScheduleFilter) => ({ filter }),
  Item: Selectable.ofRecords<Schedule>(({ name }) => name),
};

const ScheduleSelectField = Nork__Form_RemoteDataSelectField.Make(ScheduleSelectableQuery);

/**
 * An absent schedule is the "none" option: it shows the label and no address. The container has a
 * fixed height, so both texts are cut at two lines.
 */
function renderItem(noneLabel: string, schedule: Schedule | undefined) {
  return (
    <View style={Styles.scheduleContainer}>
      <Body numberOfLines={2}>{schedule ? schedule.name : noneLabel}</Body>
      {schedule && (
        <Footnote color="secondaryLabel" numberOfLines={2} style={Styles.scheduleAddress}>
          {scheduleAddress(schedule)}
        </Footnote>
      )}
    </View>
  );
}

/**
 * Taken from the inputs of the picker of several, so the types here follow any change there.
 */
type Restriction = Pick<Pickers['SCHEDULES_SELECT_SCREEN']['inputs'], 'employee' | 'scheduleIds'>;

/** What the pickers of schedules have in common: whose schedules are listed, and what is said about it. */
function getListProps({ employee, scheduleIds }: Restriction) {
  // The ids are copied because the inputs hold a readonly array. Employee "12" alone gives userIds
  // ["12"] and scheduleIds undefined.
  const filter = { userIds: employee && [employee.id], scheduleIds: scheduleIds && [...scheduleIds] };
  // With neither restriction there are no extra variables at all. An empty scheduleIds list is
  // still a restriction, because an empty array is truthy: the filter is then sent with no ids in
  // it.
  return {
    extraVariables: employee || scheduleIds ? filter : undefined,
    note: employee && t('form.schedule_select.of_employee', { employeeName: employee.name }),
    guidelineComponent: <Nork__UI_InfoGuidelineRow.Schedule />,
    // They come whole, and the server does not search them.
    searchable: false,
  };
}

/** Chooses one schedule for a form. */
function ScheduleSelectScreen() {
  const { inputs, select } = usePickerScreen('SCHEDULE_SELECT_SCREEN');
  const { title, value, employee, scheduleIds, allowNone, noneLabel = t('none') } = inputs;
  // Asked about creating in general, so no schedule is passed.
  const mayCreate = PolicyHooks.useNorkSchedulePolicy()('create');
  const create = () => navigate(Routes.companyManagementNewScheduleScreen);
  usePickerHeader(title, { onAdd: mayCreate ? create : undefined });
  // The renderer needs the label for "none", which is bound here because the field hands over only
  // the schedule.
  return (
    <ScheduleSelectField.SingleSelect
      {...getListProps({ employee, scheduleIds })}
      value={value}
      allowNone={allowNone}
      renderItem={(schedule) => renderItem(noneLabel, schedule)}
      onSelect={select}
      emptyComponent={
        <Nork__Form_RemoteDataSelectField.DefaultEmptyComponent
          title={t('form.schedule_select.empty.title')}
          message={t('form.schedule_select.empty.body')}
        />
      }
    />
  );
}

export const Nork__ScheduleSelectScreen = Object.assign(ScheduleSelectScreen, {
  ScheduleSelectField,
  ScheduleSelectableQuery,
  renderItem,
  getListProps,
  Styles,
});
