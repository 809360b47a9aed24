/*
 * Mounts each question screen as an owner against a server made for the test, presses the boxes by
 * their visible texts, and then checks both the route reached and what the server stored. Starting
 * metadata and sample data are set beforehand, since they decide where the size and industry
 * screen leads.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { Nork__SignUp_Business_PurposeAndPayrollScreen } from '#/features/sign_up/questions/Nork__SignUp_Business_PurposeAndPayrollScreen';
import { Nork__SignUp_Business_StartTimeAndReferrerScreen } from '#/features/sign_up/questions/Nork__SignUp_Business_StartTimeAndReferrerScreen';
import { Nork__SignUp_Business_UpdateWorkpaceScreen } from '#/features/sign_up/questions/Nork__SignUp_Business_UpdateWorkpaceScreen';
import { navigate } from '#/navigation/api/navigate';
import { mount } from '#/testing/mount';
import { press as pressShown } from '#/testing/press';
import { sampleWorkspace } from '#server/sample/workspaces';
import { createServer } from '#server/start';

/**
 * Waits until the text is on screen before pressing, so that steps can follow each other without
 * waits of their own.
 */
async function press(text: string) {
  await screen.findAllByText(text);
  await pressShown(text);
}
const leadsTo = (route: object) => waitFor(() => expect(navigate.ref.getCurrentRoute()).toMatchObject(route));

/**
 * The lookup is returned as a function, so a test can read the workspace again after the screen
 * has saved.
 */
function companyWith(metadata: Record<string, unknown> | null, hasSampleData = false) {
  const company = createServer();
  const saved = () => sampleWorkspace(company.db, 'restaurants');
  company.db.Workspace.update(saved(), { metadata, settings: { ...saved().settings, hasSampleData } });
  return { company, saved };
}

test('the first answers outlast a failure, and are saved in the order of picking', async () => {
  const { company, saved } = companyWith(null);
  await mount(<Nork__SignUp_Business_PurposeAndPayrollScreen />, { as: 'owner', company });
  // The second press on "Track hours worked" takes it out again. What is left is pay first, then
  // scheduling, hence "PAYROLL,SCHEDULING".
  const picks = [
    "Process your team's pay",
    'Track hours worked',
    'Save time scheduling',
    'Track hours worked',
  ];
  for (const text of [...picks, 'Flare', 'Other']) await press(text);
  // Makes the first save fail. The second press on Next picks nothing anew, so it passes only if
  // the screen kept its state.
  company.faults.add({ operation: 'UpdateWorkspaceMutation', kind: 'drop' });
  await press('Next');
  await screen.findByText(/network|connection/i);
  await press('Next');
  const purpose = 'PAYROLL,SCHEDULING';
  await leadsTo({
    name: 'NEW_BUSINESS_START_TIME_AND_REFERRER_SCREEN',
    params: { purpose, payroll: 'OTHER' },
  });
  expect(saved().metadata).toEqual({ purpose, payroll_provider: 'OTHER' });
});

test('the second question leaves out what has no answer, and there is no way back', async () => {
  const { company, saved } = companyWith(null);
  const params = { purpose: 'PAYROLL' };
  await mount(<Nork__SignUp_Business_StartTimeAndReferrerScreen />, { as: 'owner', company, params });
  await press('Searched the internet');
  await press("Done! Let's Get Started");
  await leadsTo({ name: 'NEW_WORKSPACE_GET_STARTED_STEPS_SCREEN' });
  expect(navigate.ref.canGoBack()).toBe(false);
  // The strict comparison also fails on keys that hold undefined, so the unanswered payroll and
  // start time must be absent altogether.
  expect(saved().metadata).toStrictEqual({ purpose: 'PAYROLL', referrer: 'SEARCH' });
});

// The first row has metadata that counts as answered, and still leads to the congratulations:
// missing sample data is checked first.
test.each([
  [false, {}, 'NEW_BUSSINESS_CONGRATS_SCREEN'],
  [true, null, 'NEW_BUSINESS_PURPOSE_AND_PAYROLL_SCREEN'],
  [true, {}, 'MAIN_BOTTOM_TAB'],
])(
  'with sample data %s and metadata %j, size and industry lead to %s',
  async (hasSampleData, metadata, name) => {
    const { company, saved } = companyWith(metadata, hasSampleData);
    await mount(<Nork__SignUp_Business_UpdateWorkpaceScreen />, { as: 'owner', company });
    for (const text of ['50+', 'Cleaning', 'Done']) await press(text);
    await leadsTo({ name });
    expect(saved()).toMatchObject({ size: 'MORE_THAN_FIFTY', industry: 'CLEANING' });
    // Only the road to the congratulations marks onboarding as pending, so the flag is the
    // opposite of having sample data.
    expect(!!AppStoreSetup.getAppState().session.isPendingBusinessOnboarding).toBe(!hasSampleData);
  },
);
