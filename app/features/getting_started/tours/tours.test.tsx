/*
 * Checks when a product tour is recorded as viewed and when its prompt may open by itself. The
 * first test walks the slides and leaves through the video; the table then mounts the prompt with
 * different stored tours and routes, and looks at which route ends up in front.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { Nork__Product_Tour } from '#/features/getting_started/tours/Nork__Product_Tour';
import { Nork__ProductTour_Screen } from '#/features/getting_started/tours/Nork__ProductTour_Screen';
import { navigate } from '#/navigation/api/navigate';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';

// The prompt cases switch to fake timers, which would otherwise leak into later tests that wait in
// real time.
afterEach(() => jest.useRealTimers());

test('a tour counts as viewed once it is left, also for its video', async () => {
  const viewed = () => AppStoreSetup.getAppState().session.viewedProductTours;
  await mount(<Nork__ProductTour_Screen />, { as: 'owner', params: { name: 'app' } });
  for (let slide = 0; slide < 3; slide += 1) await press('Next');
  expect(screen.getByText('Finish')).toBeOnTheScreen();
  // Reaching the last slide is not enough: the list stays empty until the screen is left.
  expect(viewed()).toEqual([]);
  fireEvent.press(screen.getByLabelText('Norvik Web Intro'));
  await waitFor(() => expect(navigate.ref.getCurrentRoute()?.name).toBe('WEB_VIEW_SCREEN'));
  expect(viewed()).toEqual(['app']);
});

// The columns are the tour already viewed, whether the user moves on before the wait is over, and
// the route expected in front. The prompt is for app, so a viewed schedule tour does not hold it
// back.
test.each([
  ['opens the first time', 'schedule', false, 'PRODUCT_TOUR_MODAL_SCREEN'],
  ['does not open again', 'app', false, 'TEST_SCREEN'],
  ['does not open over a step that has begun', 'schedule', true, 'BOOK_DEMO_SCREEN'],
])('the tour %s', async (_, viewed, goesOn, inFront) => {
  jest.useFakeTimers();
  await mount(<Nork__Product_Tour.PromptOnMounted name="app" />, {
    before: [AppAction.Session.AddViewedProductTour(viewed)],
  });
  if (goesOn) act(() => navigate('BOOK_DEMO_SCREEN'));
  await act(() => jest.advanceTimersByTimeAsync(1500));
  expect(navigate.ref.getCurrentRoute()?.name).toBe(inFront);
});
