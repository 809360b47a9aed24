import { SharedUtils } from '#/core/SharedUtils';
import { NavigationService } from '#/navigation/api/NavigationService';
import { type RouteName, Routes } from '#/navigation/api/Routes';
import { openPath, type PathTable } from '#/navigation/links/openPath';
import { InAppBrowserBinding } from '#/ui/text/InAppBrowserBinding';

const { navigate, navigate1 } = NavigationService;
const { follow } = navigate;

const to = (name: RouteName) => () => navigate1(name);

/** The paths in push messages and behind the buttons of messages, without their scheme. */
const paths: PathTable = [
  ['', () => {}],
  ['add_your_team', to(Routes.addYourTeamScreen)],
  ['new_app_version_available', SharedUtils.Utils.goToStore],
  ['notifications', to(Routes.notificationTab)],
  ['onboarding_survey', to(Routes.onboardingSurveyScreen)],
  ['shifts', to(Routes.scheduleTab)],
  ['shifts/', to(Routes.scheduleTab)],
  ['timesheets', to(Routes.timesheetsScreen)],
  ['timesheets/', to(Routes.timesheetsScreen)],
  ['users', to(Routes.peopleScreen)],
  ['users/', to(Routes.peopleScreen)],

  ['documents/:id', (documentId) => follow(Routes.documentPreviewScreen, { documentId })],
  ['leaves/:id', (id) => follow(Routes.leaveDetailsScreen, { id })],
  [
    'message_board_posts/:id',
    (messageBoardPostId) => follow(Routes.messageBoardPostDetailScreen, { messageBoardPostId }),
  ],
  ['shift_offers/:id', (id) => follow(Routes.shiftOfferDetailsScreen, { id })],
  ['shift_swaps/:id', (id) => follow(Routes.shiftSwapDetailsScreen, { id })],
  ['shifts/:id', (id) => follow(Routes.shiftDetailsScreen, { id })],
  ['timesheets/:id', (id) => follow(Routes.timesheetDetailsScreen, { id })],
  ['users/:id', (employeeId) => follow(Routes.employeeScreen, { employeeId })],

  ['channels/:id/:message', to(Routes.inboxTab)],
  ['time_cards/:id/finish', (id) => navigate(Routes.finishTimeCardScreen, { id })],
];

/** The text can come from anybody who writes a message: nothing that runs in here, and no other application's parts. */
const outside = /^(https?|mailto|tel|sms|market):/i;

export const UrlNavigator = {
  /** Opens the screen that a path names. Any other address opens outside the application. */
  navigate(url: string): void {
    const isOwn = openPath(paths, url.replace('norvik://', ''));
    if (!isOwn && outside.test(url.trim())) InAppBrowserBinding.openQuietly(url);
  },
};
