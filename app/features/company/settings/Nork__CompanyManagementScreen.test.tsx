/*
 * Runs the whole settings screen against a sample server and checks three places after each
 * change: what the screen shows, what the session in the app store holds, and what the server has
 * stored. Most tests begin with open(), which fixes the settings they count on, then add a fault
 * to delay, refuse or lose an answer. Alert is mocked, so a question is answered by calling its
 * button through confirm().
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { Nork__CompanyManagementScreen } from '#/features/company/settings/Nork__CompanyManagementScreen';
import { t } from '#/i18n/I18n';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { turnWheel } from '#/testing/turnWheel';
import { sampleWorkspace } from '#server/sample/workspaces';
import { createServer } from '#server/start';

const operation = 'UpdateWorkspaceSettingsMutation';
/**
 * Reads the state anew on each call, so that waitFor sees changes; a value taken once would stay
 * as it was.
 */
const inSession = () => AppStoreSetup.getAppState().session.workspace!;
const switchOf = (label: string) => screen.getByLabelText(label);
const turn = (label: string, isOn: boolean) => fireEvent(switchOf(label), 'valueChange', isOn);
/**
 * Presses the first button in the list given to the latest alert. The async act lets the updates
 * that follow settle.
 */
const confirm = () => act(async () => jest.mocked(Alert.alert).mock.lastCall![2]![0]!.onPress!());

// Clearing the calls keeps confirm() from answering an alert of an earlier test, and the empty
// implementation keeps a real dialog from opening.
beforeEach(() => jest.spyOn(Alert, 'alert').mockClear().mockImplementation());

async function open() {
  const company = createServer();
  // A function, because the tests compare the record as it is after later writes.
  const stored = () => sampleWorkspace(company.db, 'restaurants');
  company.db.Workspace.update(stored(), {
    settings: {
      ...stored().settings,
      facialClockIn: false,
      wifiClockIn: false,
      weekStartsOn: 1,
      typicalWorkDuration: 480,
      shiftStartTimeOffset: 540,
      shiftEndTimeOffset: 1020,
      timesheetRoundBreakType: 'CLOSER',
      timesheetRoundBreakIncrement: 7,
    },
  });
  await mount(<Nork__CompanyManagementScreen />, { as: 'owner', in: 'restaurants', company });
  await screen.findByText('Juniper & Salt');
  return { company, stored };
}

test('only what is changed is written, and a slow answer does not undo a later change', async () => {
  const { company, stored } = await open();
  // Another owner's change, which this phone has not seen.
  company.db.Workspace.update(stored(), { settings: { ...stored().settings, typicalWorkDuration: 450 } });
  // The Photo save is held back for 200 ms, so the Wifi Network save starts while it is still
  // under way. A late answer must not switch Wifi Network off again, and 450 survives only if the
  // saves leave out the settings that were not touched.
  company.faults.add({ operation, kind: 'delay', delay: 200 });
  turn('Photo', true);
  expect(switchOf('Photo').props).toMatchObject({ on: true, enabled: false });
  turn('Wifi Network', true);

  const expected = { facialClockIn: true, wifiClockIn: true, typicalWorkDuration: 450 };
  await waitFor(() => expect(inSession().settings).toMatchObject(expected));
  expect(stored().settings).toMatchObject(expected);
  await screen.findByText('7h 30m');
});

test.each([
  ['refuse', false],
  ['drop', false],
  // The change was made, and its answer lost.
  ['cut', true],
] as const)('after "%s" a switch ends in what the server holds, and the banner shows', async (kind, isOn) => {
  // For "cut" the app reports a network error although the server has made the change. Going back
  // to the old value would then be wrong, so session and switch have to end at true, and for the
  // other two kinds at false.
  const { company, stored } = await open();
  company.faults.add({ operation, kind, message: 'Not on this plan' });
  turn('Photo', true);
  await screen.findByText(kind === 'refuse' ? 'Not on this plan' : t('network_error'));
  expect(stored().settings.facialClockIn).toBe(isOn);
  await waitFor(() => expect(inSession().settings.facialClockIn).toBe(isOn));
  await waitFor(() => expect(switchOf('Photo').props).toMatchObject({ on: isOn, enabled: true }));
});

test('a duration is saved when its edit is over, and springs back when refused', async () => {
  const { company, stored } = await open();
  // The digits are read as hours and minutes: 730 is 7h 30m, stored as 450, and 115 is 1h 15m. The
  // save belongs to the submit, not to the typing.
  const enter = async (digits: string) => {
    await press('Typical Work Hours');
    const field = screen.getByLabelText('Typical Work Hours');
    fireEvent.changeText(field, digits);
    fireEvent(field, 'submitEditing');
  };
  await enter('730');
  await waitFor(() => expect(inSession().settings.typicalWorkDuration).toBe(450));

  company.faults.add({ operation, kind: 'refuse', message: 'Too short' });
  await enter('115');
  // The new value shows before the answer is in; the refusal then brings back 7h 30m.
  expect(screen.getByText('1h 15m')).toBeOnTheScreen();
  await screen.findByText('Too short');
  await screen.findByText('7h 30m');
  expect(stored().settings.typicalWorkDuration).toBe(450);
});

test('the common shift ends within a day after its start, however fast the wheel is turned', async () => {
  const { company, stored } = await open();
  // The store is filled from the saved settings, so once it holds the pair, the server can be
  // checked without another wait.
  const expectOffsets = async (start: number, end: number) => {
    await waitFor(() =>
      expect(AppStoreSetup.getAppState().scheduling.commonShiftTimeOffset).toEqual([start, end]),
    );
    expect(stored().settings).toMatchObject({ shiftStartTimeOffset: start, shiftEndTimeOffset: end });
  };
  await press('09:00 AM');
  company.faults.add({ operation, kind: 'delay', delay: 100 });
  // The turns follow each other without waiting for a save. The start goes to 720, 960 and then
  // 1320, which is past the end of 1020, so the end moves a day on to 2460.
  for (const time of ['12:00', '16:00', '22:00']) turnWheel(`2001-01-15 ${time}`);
  await expectOffsets(1320, 2460);

  await press('05:00 PM');
  // 06:00 is 360, before the start of 1320, and becomes 360 + 1440 = 1800.
  turnWheel('2001-01-15 06:00');
  await expectOffsets(1320, 1800);
  await press('10:00 PM');
  // With the start at 60, an end of 1800 would be more than a day later, so it comes back to 360.
  turnWheel('2001-01-15 01:00');
  await expectOffsets(60, 360);
  // Start and end would both be 360; an equal end counts as the next day, 1800.
  turnWheel('2001-01-15 06:00');
  await expectOffsets(360, 1800);
});

test('the time zone is saved when chosen, the first day of the week after a question', async () => {
  const { stored } = await open();
  await press('Timezone');
  await press('Africa/Accra');
  await waitFor(() => expect(inSession().timezone).toBe('Africa/Accra'));

  await press('First Day of Week');
  await press('Sunday');
  // Choosing a day only asks the question, so the old value is still stored here.
  expect(stored().settings.weekStartsOn).toBe(1);
  await confirm();
  await waitFor(() => expect(inSession().settings.weekStartsOn).toBe(0));
});

test('a rounding rule is saved with its increment, and explained', async () => {
  const { stored } = await open();
  await press('Closer 7m');
  // The stored increment of 7 is not among those offered, so the row can name it but no option is
  // checked.
  expect(screen.queryAllByRole('radio', { checked: true })).toEqual([]);
  await press('Longer 10m');
  await screen.findByText(/Example: 11m will be rounded to 20m\./);

  await press('Rounding Break Time');
  await press('No Rounding');
  await waitFor(() =>
    expect(stored().settings).toMatchObject({
      timesheetRoundBreakType: 'NONE',
      timesheetRoundBreakIncrement: 5,
    }),
  );
});

test('sample data is said to be deleted only when it is', async () => {
  const { company } = await mount(<Nork__CompanyManagementScreen />, { as: 'owner' });
  await screen.findByText('Delete Sample Data');
  // The refusal is used up by the first attempt, so the second one below goes through.
  company.faults.add({ operation: 'DestroyWorkspaceSampleDataMutation', kind: 'refuse', message: 'Not now' });
  await press('Delete Sample Data');
  await confirm();
  await screen.findByText('Not now');

  await press('Delete Sample Data');
  await confirm();
  await screen.findByText('Sample data deleted');
  expect(inSession().settings.hasSampleData).toBe(false);
  expect(company.db.Membership.find({ workspaceId: inSession().id, sampleUser: true })).toBeUndefined();
});

test('a manager gets no settings', async () => {
  await mount(<Nork__CompanyManagementScreen />, { as: 'manager' });
  await screen.findByText(/oops/i);
  expect(screen.queryByText('Timezone')).toBeNull();
});
