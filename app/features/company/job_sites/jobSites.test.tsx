/*
 * Drives the job site screens as an owner against a test server, through creating, editing and
 * deleting. Outcomes are checked on screen, and also in the server's database or the app's store.
 * Location permission and the Wi-Fi reading are stubbed before each test; places, device changes
 * and alerts are spied on where a test needs them. Some steps read records from the GraphQL cache,
 * so a screen that loads them has to be shown first.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { Nork__EditJobSiteScreen } from '#/features/company/job_site_form/Nork__EditJobSiteScreen';
import { Nork__NewJobSiteScreen } from '#/features/company/job_site_form/Nork__NewJobSiteScreen';
import { Nork__JobSitesScreen } from '#/features/company/job_sites/Nork__JobSitesScreen';
import { CacheRecords } from '#/graphql/cache/CacheRecords';
import { FullJobSite, Schedule } from '#/graphql/Fragments';
import { GraphqlClientSetup } from '#/graphql/GraphqlClientSetup';
import { alert } from '#/platform/alert';
import { deviceChanges } from '#/platform/deviceChanges';
import { permissions } from '#/platform/permissions';
import { places } from '#/platform/places';
import { wifi } from '#/platform/wifi';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { createServer } from '#server/start';

/**
 * The Wi-Fi reading that each test starts from; the first test expects both values on the saved
 * job site.
 */
const network = { ssid: 'Pier', bssid: 'aa:bb:cc:00:00:01' };
const { cache } = GraphqlClientSetup.client;
/**
 * Suggestions appear after a pause in typing, so these waits get ten seconds instead of the
 * library's shorter default.
 */
const afterPause = { timeout: 10_000 };
const typeAddress = (text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText(/Physical address/), text);

beforeEach(() => {
  jest.spyOn(permissions, 'requestLocation').mockResolvedValue('granted');
  jest.spyOn(wifi, 'read').mockResolvedValue(network);
});
// Restoring removes the spies, which is why the two stubs above are set anew for each test.
afterEach(() => jest.restoreAllMocks());

// List and form are mounted side by side, so the new site can be seen arriving in the list without
// any navigation.
test('a new job site needs a suggested address, and heads the list', async () => {
  const suggest = jest.spyOn(places, 'suggest');
  const { company } = await mount(
    <>
      <Nork__JobSitesScreen />
      <Nork__NewJobSiteScreen />
    </>,
    { as: 'owner' },
  );
  // The list has to be loaded before the save, so that the new site is added to a list already on
  // screen.
  await screen.findByText('Central Kitchen');
  fireEvent.changeText(screen.getByPlaceholderText("Job site's name"), 'Pier Bar');
  // Free text that was not picked from the suggestions can't be saved as an address.
  typeAddress('Somewhere');
  await press('Save');
  await screen.findByText(/Cannot determine address/);
  fireEvent(screen.getByPlaceholderText(/Physical address/), 'focus');
  await screen.findByText(/No address found/, {}, afterPause);

  // Two changes follow without a pause. Only the second may be looked up, which the check on
  // suggest below confirms.
  typeAddress('7 Exch');
  typeAddress('7 Exchange');
  await screen.findByText('7 Exchange Street', {}, afterPause);
  expect(suggest).not.toHaveBeenCalledWith('7 Exch');

  // Just the first call fails; the retry reaches the real function. The typed '7 Exchange' has to
  // survive the failure, and gives way to the full address once the lookup succeeds.
  jest.spyOn(places, 'locate').mockRejectedValueOnce(new TypeError('Network request failed'));
  await press('7 Exchange Street');
  await screen.findByText(/could not be looked up/);
  expect(screen.getByDisplayValue('7 Exchange')).toBeOnTheScreen();
  await press('Retry');
  await screen.findByDisplayValue('7 Exchange Street, Portland, ME, USA');

  await press('Pay Rate');
  // The letter and the leading zero are dropped on the way: '02x1' is stored as a rate of 21.
  fireEvent.changeText(screen.getByLabelText('Pay Rate'), '02x1');
  await press('Apply');
  await press('Save');
  await screen.findByText('Job site created');
  // Matches come in screen order, so index 0 is the upper of the two names. Alphabetical order
  // would put the kiosk first and fail here.
  expect(screen.getAllByText(/^(Pier Bar|Airport Kiosk, Concourse B)$/)[0]).toHaveTextContent('Pier Bar');
  expect(company.db.JobSite.find({ name: 'Pier Bar' })).toMatchObject({
    geoLong: -70.254,
    wifiSsid: network.ssid,
    wifiBssid: network.bssid,
    payRate: { rate: 21 },
    scheduleIds: [],
  });
}, 30_000);

// The rate of 18.5 is never touched in the form, so saving must send back 18.5 and not a truncated
// 18.
test('an edit clears the network for good, and leaves the fraction of an untouched rate', async () => {
  // Created up front because both mounts share it: the edit must reach the same database that the
  // list was read from.
  const company = createServer();
  const list = await mount(<Nork__JobSitesScreen />, { as: 'owner', company });
  await screen.findByText('Harbour Street Restaurant');
  const { id } = company.db.JobSite.find({ name: 'Harbour Street Restaurant' })!;
  // Works because the list has just loaded this site into the cache; the edit screen then gets the
  // record as its route parameter.
  const jobSite = CacheRecords.readFragment(cache, FullJobSite, id);
  list.unmount();

  const subscribe = jest.spyOn(deviceChanges, 'subscribe');
  await mount(<Nork__EditJobSiteScreen />, { as: 'owner', company, params: { jobSite } });
  // Clearing brings up 'Apply', which puts the current network back, so it can be cleared a second
  // time before the device change.
  fireEvent.press(await screen.findByLabelText('Clear: Wifi'));
  await screen.findByText('Apply');
  await press('Apply');
  fireEvent.press(await screen.findByLabelText('Clear: Wifi'));
  await screen.findByText('Apply');
  // Runs the listener passed as second argument to the latest subscribe call, as a change on the
  // device would. 'Apply' must still be offered afterwards: a network that was cleared is not
  // filled in again by itself.
  await act(async () => subscribe.mock.lastCall![1]());
  await screen.findByText('Apply');

  await press('Save');
  await screen.findByText('Job site updated');
  expect(company.db.JobSite.get(id)).toMatchObject({
    wifiSsid: null,
    wifiBssid: null,
    note: jobSite!.note,
    payRate: { rate: 18.5 },
  });
});

test('a deleted job site leaves the search and the selected schedule; a refused deletion says why', async () => {
  // Presses the first button of the alert as soon as it is shown, so each swipe action counts as
  // confirmed.
  jest.spyOn(alert, 'show').mockImplementation((_title, _message, [destroy]) => destroy?.onPress?.());
  const { company } = await mount(<Nork__JobSitesScreen />, { as: 'owner' });
  await screen.findByText('Harbour Street Restaurant');
  const { id } = company.db.Schedule.find({ name: 'Harbour Street' })!;
  const { store } = AppStoreSetup;
  const selected = () => store.getState().scheduling.selectedSchedule;
  // The schedule is selected while it still has its default job site; the check after the deletion
  // means something only because of this starting state.
  act(() => {
    store.dispatch(AppAction.Scheduling.SetSelectedSchedule(CacheRecords.readFragment(cache, Schedule, id)));
  });
  expect(selected()?.defaultJobSite?.name).toBe('Harbour Street Restaurant');

  // The outer spaces have to be trimmed for a match. Narrowing the list to one row also matters
  // for the presses below, since getByLabelText throws on several matches.
  fireEvent.changeText(screen.getByPlaceholderText('Search'), ' 12 harbour ');
  await waitFor(() => expect(screen.getAllByLabelText('Actions')).toHaveLength(1));
  // Makes the first deletion fail with this message; the second attempt below is expected to go
  // through.
  company.faults.add({ operation: 'DestroyJobSiteMutation', kind: 'refuse', message: 'Not today' });
  fireEvent.press(screen.getByLabelText('Actions'));
  await screen.findByText('Not today');

  // Waits for the row to be back after the refusal, then deletes it again.
  fireEvent.press(await screen.findByLabelText('Actions'));
  await screen.findByText(/No job sites matched/);
  // The schedule itself stays selected; just its link to the deleted site becomes null.
  expect(selected()).toMatchObject({ id, defaultJobSite: null });
});
