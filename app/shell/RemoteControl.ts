import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { MinuteTick } from '#/core/time/MinuteTick';
import { type PlainTextKey, t } from '#/i18n/I18n';
import type { LanguageCode } from '#/i18n/Language';
import { navigate } from '#/navigation/api/navigate';
import type { RouteName } from '#/navigation/api/Routes';
import type { StackName } from '#/navigation/api/RouteTable';
import { allRoutes } from '#/navigation/stacks/allRoutes';
import { buildSettings } from '#/platform/buildSettings';
import type { HandedSession } from '#/platform/handedSession';
import { HandedSessions } from '#/session/HandedSessions';
import { SessionSwitch } from '#/session/SessionSwitch';

/** A row of a `screens.sample.ts`, as the local server lists it. */
export type SampleScreen = {
  name: string;
  folder: string;
  route: RouteName;
  as?: string;
  state?: string;
  steps?: unknown[];
};

type Opening = {
  route: RouteName;
  params?: object;
  session?: HandedSession;
  walkthrough?: object;
  viewedTour?: string;
};

const { store, getAppState } = AppStoreSetup;

async function control<Answer>(path: string, body?: object): Promise<Answer> {
  const url = String(buildSettings.API_ENDPOINT).replace(/graphql$/, `control/${path}`);
  const response = await fetch(url, body && { method: 'POST', body: JSON.stringify(body) });
  const answer = await response.json();
  if (!response.ok) throw new Error(answer.error);
  return answer;
}

async function until(holds: () => boolean, what: string): Promise<void> {
  for (let tries = 0; !holds(); tries++) {
    if (tries === 1000) throw new Error(`Waited in vain for ${what}.`);
    await new Promise((resolve) => setTimeout(resolve, 20));
  }
}

const rootHolds = (name: RouteName) =>
  navigate.ref.isReady() && Boolean(navigate.ref.getRootState()?.routeNames.includes(name));

/** The screen in front and the navigators around it, from the root. */
function getOpenRoutes(): string[] {
  const names: string[] = [];
  let route = { name: '', state: navigate.ref.getRootState() } as { name: string; state?: State };
  while (route.state) {
    route = route.state.routes[route.state.index ?? route.state.routes.length - 1]!;
    names.push(route.name);
  }
  return names;
}
type State = { index?: number; routes: { name: string; state?: State }[] };

async function signOut(): Promise<void> {
  if (getAppState().session.userToken) SessionSwitch.leave();
  await until(() => rootHolds('WELCOME_SCREEN'), 'the signed-out screens');
  navigate.ref.resetRoot({ routes: [{ name: 'WELCOME_SCREEN' }] });
}

/** As after installing: signed out, no tour seen, no punch waiting. */
async function reset(): Promise<void> {
  await signOut();
  store.dispatch(AppAction.Rehydrate(AppStoreSetup.defaultState));
}

async function signIn(session: HandedSession): Promise<void> {
  await HandedSessions.takeOver(session);
  await until(() => rootHolds('MAIN_STACK') && getOpenRoutes().length > 1, 'the signed-in screens');
}

/** Texts and dates, without telling the server. */
function setLanguage(language: LanguageCode): void {
  const { user } = getAppState().session;
  if (user) store.dispatch(AppAction.Session.SetUser({ ...user, language }));
  store.dispatch(AppAction.Session.SetLanguage(language));
}

/** The stacks that are there only while one of their screens is open. */
const sideStacks: { [Name in StackName]?: RouteName } = {
  userMenu: 'USER_MENU_STACK',
  tradeShift: 'TRADE_SHIFT_STACK',
  getStartedSteps: 'GET_STARTED_STEPS_STACK',
  timeClock: 'TIME_CLOCK_INIT',
};

/** Any screen, in the first of its stacks, also if that isn't open. */
async function open(route: RouteName, params?: object): Promise<void> {
  const go = navigate as (name: RouteName, params?: object) => void;
  const stack = allRoutes[route]?.stacks[0];
  const sideStack = stack && sideStacks[stack];
  if (sideStack) return go(sideStack, { screen: route, params });
  if (stack?.endsWith('Tab')) {
    // Some people begin on a page before the tabs.
    go('MAIN_BOTTOM_TAB');
    await until(() => getOpenRoutes().length > 3, 'the tabs');
  }
  go(route, params);
}

/** Says which tours and hints have been seen. */
function setWalkthrough(walkthrough: object = {}): void {
  const state = getAppState();
  store.dispatch(AppAction.Rehydrate({ ...state, walkthrough: { ...state.walkthrough, ...walkthrough } }));
}

/** Opens a row's screen as its person, with its parameters. `changes` replace the row's own fields. */
async function openSample(name: string, changes: { as?: string; params?: object } = {}): Promise<void> {
  const { route, params, session, walkthrough, viewedTour } = await control<Opening>('screen', {
    name,
    as: changes.as,
  });
  if (viewedTour) store.dispatch(AppAction.Session.AddViewedProductTour(viewedTour));
  await (session ? signIn(session) : signOut());
  setWalkthrough(walkthrough);
  await open(route, changes.params ?? params);
}

/** How the gallery, `npm run look` and the end-to-end tests steer the application. Only builds with the gallery have it. */
export const RemoteControl = {
  setWalkthrough,
  listSamples: () => control<SampleScreen[]>('screens'),
  listRoutes: () => Object.keys(allRoutes) as RouteName[],
  openSample,
  open,
  getOpenRoutes,
  getUserId: () => getAppState().session.user?.id,
  signIn,
  reset,
  setLanguage,
  /** After the clock was moved: timers don't notice. */
  tick: MinuteTick.run,
  /** The text for a translation key; any other text as it is. */
  translate: (key: string, count?: number) =>
    count === undefined ? t(key as PlainTextKey) : t(key as 'shift', { count }),
};

declare global {
  /** Set in `startUp`. The gallery can't import this module, which reads the route tables that hold the gallery. */
  function getRemoteControl(): typeof RemoteControl;
}
