/*
 * Mounts the home block for a workspace whose get-started steps are finished up to a chosen order,
 * then checks what is on screen and which route navigation has reached. mountAfter gives a test a
 * server of its own; the last test goes without it and mounts as a different owner.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Nork__HomeScreen_GetStartedSteps } from '#/features/getting_started/Nork__HomeScreen_GetStartedSteps';
import { navigate } from '#/navigation/api/navigate';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { createServer } from '#server/start';

const webBanner = /desktop version/;
const route = () => navigate.ref.getCurrentRoute();

/**
 * Steps are finished before mounting, so the block never sees them change: 3 leaves the product
 * guide as the current step, 4 leaves the web-app step.
 */
function mountAfter(finished: number) {
  const company = createServer();
  for (const step of company.db.WorkspaceGetStartedStep.list())
    if (step.order <= finished) company.db.WorkspaceGetStartedStep.update(step, { state: 'FINISHED' });
  return mount(<Nork__HomeScreen_GetStartedSteps />, { as: 'newOwner', company });
}

test('the product guide stays when putting it off fails, and then gives way to the banners', async () => {
  const { company } = await mountAfter(3);
  await screen.findByText("Congrats, you're all set!");
  // Added only once the guide is on screen, so that it hits the finishing request and not the
  // loading. It is spent on the first press, and the second one goes through.
  company.faults.add({ operation: 'FinishWorkspaceGetStartedStepMutation', kind: 'drop' });
  await press('Maybe later');
  await screen.findByText('Error');
  expect(screen.queryByText(webBanner)).not.toBeOnTheScreen();

  await press('Maybe later');
  await screen.findByText(webBanner);
  expect(screen.queryByText('Maybe later')).not.toBeOnTheScreen();
  await press('Book now');
  expect(route()).toMatchObject({ name: 'GET_STARTED_STEPS_STACK', params: { screen: 'BOOK_DEMO_SCREEN' } });
});

test('the guide opens with the step that its closing finishes', async () => {
  const { company } = await mountAfter(3);
  await screen.findByText('Ok, show me');
  await press('Ok, show me');
  const { viewProductGuideStepId = '' } = (route()?.params ?? {}) as { viewProductGuideStepId?: string };
  expect(company.db.WorkspaceGetStartedStep.get(viewProductGuideStepId)?.name).toBe('VIEW_PRODUCT_GUIDE');
});

test('each banner has its own close button, and an owner gets the intro video', async () => {
  await mountAfter(4);
  await screen.findByText('Book now');
  // Both banners label their button alike, and the demo banner is drawn first, so index 0 is its
  // own. Once it is gone, getByLabelText below finds exactly one; it would throw if there were
  // two.
  fireEvent.press(screen.getAllByLabelText('Close')[0] as never);
  await waitFor(() => expect(screen.queryByText('Book now')).not.toBeOnTheScreen());
  fireEvent.press(screen.getByLabelText('Close'));
  await waitFor(() => expect(route()).toMatchObject({ params: { title: 'Norvik Web Intro' } }));
});

test('an old workspace and account get no banner', async () => {
  await mount(<Nork__HomeScreen_GetStartedSteps />, { as: 'owner' });
  expect(screen.queryByLabelText('Close')).not.toBeOnTheScreen();
});
