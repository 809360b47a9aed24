/*
 * Runs the congrats screen against a sample server and checks both ways out of it. The workspace's
 * metadata decides where the owner lands, and the server's sample members show whether sample data
 * was really made. The second test loses one answer first, then retries to the end.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { Nork__SignUp_Business_CongratsScreen } from '#/features/getting_started/welcome_note/Nork__SignUp_Business_CongratsScreen';
import { navigate } from '#/navigation/api/navigate';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { person } from '#server/sample/people';
import { sampleWorkspace } from '#server/sample/workspaces';
import { createServer } from '#server/start';

/**
 * Mounts the screen for the new owner with exactly the given metadata. The returned samples
 * function queries the database on each call, so it reflects the state at that moment.
 */
async function open(metadata: Record<string, string>) {
  const company = createServer();
  const workspace = sampleWorkspace(company.db, 'bakery');
  company.db.Workspace.update(workspace, { metadata });
  company.db.User.update(person(company.db, 'newOwner'), { language: 'en' });
  await mount(<Nork__SignUp_Business_CongratsScreen />, { as: 'newOwner', company });
  return { company, samples: () => company.in(workspace.id).db.Membership.list({ sampleUser: true }) };
}

/**
 * Lists the whole root stack rather than the route in front, so a welcome note left underneath
 * would fail the comparison.
 */
const openRoutes = () => navigate.ref.getRootState()?.routes.map(({ name }) => name);

test('from scratch leads to the questions while one is open, with no way back', async () => {
  // Only purpose is answered; with payroll_provider absent, the questions are still due.
  const { samples } = await open({ purpose: 'scheduling' });
  await press('Start from scratch');
  expect(openRoutes()).toEqual(['NEW_BUSINESS_PURPOSE_AND_PAYROLL_SCREEN']);
  expect(samples()).toEqual([]);
});

test('a lost answer frees both buttons, and the retry adds no second set of sample data', async () => {
  const { company, samples } = await open({ purpose: 'scheduling', payroll_provider: 'none' });
  company.faults.add({ operation: 'CreateWorkspaceSampleDataMutation', kind: 'cut' });
  await press('Start with sample data');
  await screen.findByText('Error');
  // The failure must also take away the progress text, not just stop the loading.
  expect(screen.queryByText(/^Creating sample/)).not.toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Start from scratch' })).toBeEnabled();

  await press('Start with sample data');
  await screen.findByText('Creating sample shifts...');
  // The other button is locked meanwhile, so the owner cannot leave halfway through the creation.
  expect(screen.getByRole('button', { name: 'Start from scratch' })).toBeDisabled();
  // The stages run on real timers for about 6 seconds, far beyond the default wait, hence the
  // longer limits here and on the test.
  await waitFor(() => expect(openRoutes()).toEqual(['MAIN_BOTTOM_TAB']), { timeout: 30_000 });
  expect(samples()).toHaveLength(5);
  expect(AppStoreSetup.getAppState().session.workspace?.settings.hasSampleData).toBe(true);
}, 60_000);
