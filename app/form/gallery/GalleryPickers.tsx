/*
 * Shows the form rows that open a separate screen to choose people, groups, schedules, job sites
 * or a leave category. Each group of rows keeps its choices in local state; a chosen value comes
 * back through the row's onSelect, or through the callback given to usePicker where a plain row is
 * wired by hand. The whole page is handed to WithPickers, which sees to it that the screens can be
 * reached.
 */
import { useState } from 'react';
import { Nork__Form_RowItem } from '#/form/fields/Nork__Form_RowItem';
import { TextInput } from '#/form/fields/TextInput';
import { WithPickers } from '#/form/gallery/WithPickers';
import { Nork__Form_EmployeeSelect } from '#/form/pickers/Nork__Form_EmployeeSelect';
import { Nork__Form_EmployeesSelect } from '#/form/pickers/Nork__Form_EmployeesSelect';
import { Nork__Form_EmployeeWithSettingSelect } from '#/form/pickers/Nork__Form_EmployeeWithSettingSelect';
import { Nork__Form_GroupSelect } from '#/form/pickers/Nork__Form_GroupSelect';
import { Nork__Form_GroupsSelect } from '#/form/pickers/Nork__Form_GroupsSelect';
import { Nork__Form_JobSiteSelect } from '#/form/pickers/Nork__Form_JobSiteSelect';
import { Nork__Form_ScheduleSelect } from '#/form/pickers/Nork__Form_ScheduleSelect';
import { Nork__Form_SchedulesSelect } from '#/form/pickers/Nork__Form_SchedulesSelect';
import { usePicker } from '#/form/pickers/usePicker';
import type { Group, JobSite, LeaveCategory, Schedule, User, UserWithSetting } from '#/graphql/Fragments';
import { Block } from '#/ui/gallery/Blocks';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { PageScrollView } from '#/ui/lists/PageScrollView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

const { Section } = Nork__UI_TableView;
/**
 * Rows for choosing people. The type_ prop is left out on the disabled row and is "all" on the
 * others.
 */
function People() {
  // Shared by the first three rows, so a choice made in the first also appears in the one labelled
  // "In full" and in the disabled one. The error on the second is constant and stays after a
  // choice.
  const [employee, setEmployee] = useState<User>();
  // A list that starts empty rather than undefined, so the row for several people gets an array
  // from the first render on.
  const [employees, setEmployees] = useState<readonly User[]>([]);
  // Kept apart from employee because its type is UserWithSetting, not User.
  const [withSetting, setWithSetting] = useState<UserWithSetting>();
  return (
    <Section>
      <Nork__Form_EmployeeSelect value={employee} onSelect={setEmployee} allowNone type_="all" />
      <Nork__Form_EmployeeSelect
        label="In full"
        value={employee}
        onSelect={setEmployee}
        nameOnly
        type_="all"
        error="Please select an employee"
      />
      <Nork__Form_EmployeeSelect label="Disabled" value={employee} onSelect={setEmployee} disabled />
      <Nork__Form_EmployeesSelect value={employees} onSelect={setEmployees} type_="all" />
      <Nork__Form_EmployeeWithSettingSelect
        label="With settings"
        value={withSetting}
        onSelect={setWithSetting}
        type_="all"
      />
    </Section>
  );
}

/**
 * Rows for schedules and job sites, linked through the chosen schedule.
 */
function Places() {
  // Read by three rows: the two single schedule rows, one of them in its loading state, and the
  // job site row, which takes it as its schedule prop. Until a schedule is chosen, the job site
  // row gets undefined there.
  const [schedule, setSchedule] = useState<Schedule>();
  const [schedules, setSchedules] = useState<readonly Schedule[]>([]);
  const [jobSite, setJobSite] = useState<JobSite>();
  return (
    <Section>
      <Nork__Form_ScheduleSelect value={schedule} onSelect={setSchedule} type_="all" />
      <Nork__Form_ScheduleSelect value={schedule} onSelect={setSchedule} loading />
      <Nork__Form_SchedulesSelect value={schedules} onSelect={setSchedules} allowNone type_="all" />
      <Nork__Form_JobSiteSelect value={jobSite} onSelect={setJobSite} schedule={schedule} />
    </Section>
  );
}

/**
 * Wires a picker to a plain row by hand, without a ready-made select row.
 */
function LeaveRow() {
  const [category, setCategory] = useState<LeaveCategory>();
  // The hook ties the screen's name to the setter and returns the function that opens it. Each
  // press sends the current category along as value. Before the first choice category is
  // undefined, and category?.name draws an empty text instead of failing.
  const open = usePicker('LEAVE_CATEGORY_SELECT_SCREEN', setCategory);
  return (
    <Nork__Form_RowItem
      label="Leave category"
      renderValue={() => <Nork__UI_Text.Body color="secondaryLabel">{category?.name}</Nork__UI_Text.Body>}
      onPress={() => open({ title: 'Leave category', value: category })}
    />
  );
}

/**
 * Same wiring as LeaveRow with another screen, plus allowNone in the parameters.
 */
function ApproverRow() {
  const [approver, setApprover] = useState<User>();
  // The state behind the setter admits undefined, so a cleared choice fits it and the row goes
  // back to an empty value.
  const open = usePicker('LR_APPROVER_SELECT_SCREEN', setApprover);
  return (
    <Nork__Form_RowItem
      label="Manager to notify"
      renderValue={() => <Nork__UI_Text.Body color="secondaryLabel">{approver?.name}</Nork__UI_Text.Body>}
      onPress={() => open({ title: 'Notify manager', value: approver, allowNone: true })}
    />
  );
}

/**
 * The page given to WithPickers. It is a module-level component because it may be registered as a
 * screen: a function made anew on each render would be a new component type and would lose the
 * choices. Handled taps persist, so pressing a row while the note's keyboard is up reaches the row
 * instead of just closing the keyboard. The row for several groups stands outside the Section.
 */
function Rows() {
  const [group, setGroup] = useState<Group>();
  const [groups, setGroups] = useState<readonly Group[]>([]);
  const [note, setNote] = useState('');
  return (
    <PageScrollView keyboardShouldPersistTaps="handled">
      <TextInput placeholder="Note" value={note} onChangeText={setNote} />
      <Block title="People" wide>
        <People />
      </Block>
      <Block title="Schedules and job sites" wide>
        <Places />
      </Block>
      <Block title="Leave, positions" wide>
        <Section>
          <LeaveRow />
          <ApproverRow />
          <Nork__Form_GroupSelect value={group} onSelect={setGroup} />
        </Section>
        <Nork__Form_GroupsSelect value={groups} onSelect={setGroups} />
      </Block>
    </PageScrollView>
  );
}

/** The rows that open a screen of their own. Somebody has to be signed in. */
export const GalleryPickers = () => <WithPickers page={Rows} />;
