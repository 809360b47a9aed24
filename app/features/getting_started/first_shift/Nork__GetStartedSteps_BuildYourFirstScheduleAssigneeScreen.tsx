/*
 * Lets the owner choose who works the drafted shift, under a subtitle that spells out its date,
 * times and position. The draft arrives in the route's parameters and goes on unchanged to the
 * publish screen, together with the chosen member and the step's id. Nothing is saved here; the
 * choice lives in this screen's state.
 */
import { useState } from 'react';
import { DateFormat } from '#/core/time/DateFormat';
import { TimeFormatHooks } from '#/core/time/TimeFormatHooks';
import { ZonedTime } from '#/core/time/ZonedTime';
import { assigneesOf, firstShiftTexts } from '#/features/getting_started/first_shift/firstShift';
import { StepPage } from '#/features/getting_started/steps/StepPage';
import { SelectRow } from '#/form/pickers/SelectRow';
import { UsersNorkQuery } from '#/graphql/SharedOperations';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_UserRow } from '#/ui/lists/Nork__UI_UserRow';
import { QueryView } from '#/ui/status/QueryView';

export function Nork__GetStartedSteps_BuildYourFirstScheduleAssigneeScreen() {
  const { shiftData, getStartedStepId } = useRouteParams<'BUILD_YOUR_FIRST_SCHEDULE_ASSIGNEE_SCREEN'>();
  const { id: ownId } = CurrentUserHooks.useCurrentUser();
  const { timezone } = CurrentWorkspaceHooks.useCurrentWorkspace();
  const formatTime = TimeFormatHooks.useFormatHourMin();
  const query = UsersNorkQuery.use({});
  const [chosenId, setChosenId] = useState<string>();
  const members = assigneesOf(query.items, ownId);
  // Only the id is kept, and the member is looked up on each render. The details passed on are
  // thus those of the latest list, and a member who drops out of it disables the button again.
  const assignee = members.find(({ id }) => id === chosenId);

  // The draft holds points in time, which are shown on the workspace's clock and not the phone's:
  // 12:00 UTC reads 14:00 for a workspace two hours ahead.
  const onClock = (time: string) => ZonedTime.utcToZonedTime(new Date(time), timezone);
  // The date is that of the start, so a shift from 22:00 to 06:00 is named after the day it
  // begins.
  const when = {
    date: DateFormat.formatDate(onClock(shiftData.startTime)),
    startTime: formatTime(onClock(shiftData.startTime)),
    endTime: formatTime(onClock(shiftData.endTime)),
  };
  // The position is optional in the draft, and the text without one is a sentence of its own, not
  // the same one with a gap.
  const subtitle = shiftData.position
    ? t(`${firstShiftTexts}.assignee_subtitle`, { ...when, position: shiftData.position.name })
    : t(`${firstShiftTexts}.assignee_subtitle_without_position`, when);

  // The button is disabled without an assignee; the check in the handler also narrows the type for
  // the next screen's parameters.
  const select = (
    <Nork__UI_Button.PrimaryButton
      text={t('select')}
      disabled={!assignee}
      onPress={() =>
        assignee &&
        navigate('BUILD_YOUR_FIRST_SCHEDULE_PUBLISH_SCREEN', { assignee, shiftData, getStartedStepId })
      }
    />
  );
  // The rows act as radio buttons, so choosing one replaces the earlier choice. The owner's own
  // row is marked as such.
  return (
    <StepPage title={t(`${firstShiftTexts}.title`)} subtitle={subtitle} footer={select}>
      <QueryView query={query} showsBar={false}>
        {members.map(({ id, name, avatarUrl }) => (
          <SelectRow key={id} role="radio" isChecked={id === chosenId} onPress={() => setChosenId(id)}>
            <Nork__UI_UserRow
              fluid
              name={id === ownId ? `${name} (${t('you')})` : name}
              avatarUrl={avatarUrl}
              showAccessory={false}
            />
          </SelectRow>
        ))}
      </QueryView>
    </StepPage>
  );
}
