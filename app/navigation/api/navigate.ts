import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import type { Destination, ParamsArgument, ParamsOf } from '#/navigation/api/RouteParams';
import type { RouteName } from '#/navigation/api/Routes';
import { WireParams } from '#/navigation/api/WireParams';

type AnyState = NavigationState | PartialState<NavigationState>;
type OpenRoute = AnyState['routes'][number];

/** The root container, once there is one. */
const ref = createNavigationContainerRef<ParamListBase>();

/** Where a tab begins. A tab that was never opened has no screens yet and is reached by its own name. */
const tabOf: { readonly [Name in RouteName]?: RouteName } = {
  HOME_SCREEN: 'HOME_TAB',
  SHIFTS_SCHEDULE_SCREEN: 'SCHEDULE_TAB',
  INBOX_SCREEN: 'INBOX_TAB',
  NOTIFICATION_SCREEN: 'NOTIFICATION_TAB',
  WORKSPACE_SCREEN: 'WORKSPACE_TAB',
};

/** A navigator that has just been created has only part of its state, and takes no actions. */
const isComplete = (state: AnyState): state is NavigationState => state.stale === false;

const frontIndex = (state: AnyState) => state.index ?? state.routes.length - 1;

/** The navigators around the screen in front, from the root to its own. */
function navigatorsAroundFocus(root: NavigationState): NavigationState[] {
  const around: NavigationState[] = [];
  for (let state: AnyState | undefined = root; state && isComplete(state); ) {
    around.push(state);
    state = state.routes[frontIndex(state)]?.state;
  }
  return around;
}

/** What lies in front first: the top of a stack before what it covers, the selected tab before the others. */
function fromFront(state: AnyState): OpenRoute[] {
  const index = frontIndex(state);
  const { routes } = state;
  return [...routes.slice(0, index + 1).reverse(), ...routes.slice(index + 1)];
}

function findBelow(
  state: AnyState | undefined,
  matches: (state: NavigationState) => boolean,
): NavigationState | undefined {
  if (!state || !isComplete(state)) return undefined;
  if (matches(state)) return state;
  for (const route of fromFront(state)) {
    const found = findBelow(route.state, matches);
    if (found) return found;
  }
  return undefined;
}

/**
 * Several navigators can hold a name: every tab has the people screen, and a person opens over the tabs as well as
 * over a form. The nearest one around the screen in front takes it.
 */
function findNavigator(root: NavigationState, name: RouteName): NavigationState | undefined {
  const holds = (state: NavigationState) => state.routeNames.includes(name);
  return navigatorsAroundFocus(root).findLast(holds) ?? findBelow(root, holds);
}

/** The navigator that has a screen of this name open, nearest to the front. */
function findOpen(state: AnyState | undefined, name: RouteName): NavigationState | undefined {
  if (!state || !isComplete(state)) return undefined;
  for (const route of fromFront(state)) {
    const found = findOpen(route.state, name);
    if (found) return found;
    if (route.name === name) return state;
  }
  return undefined;
}

const getRoot = () => (ref.isReady() ? ref.getRootState() : undefined);

function dispatchTo(navigator: NavigationState, action: NavigationAction): void {
  ref.dispatch({ ...action, target: navigator.key });
}

function open(name: RouteName, params: object | undefined): void {
  const root = getRoot();
  const navigator = root && findNavigator(root, name);
  if (!navigator) {
    const tab = tabOf[name];
    if (root && tab) open(tab, undefined);
    return;
  }
  dispatchTo(navigator, CommonActions.navigate(name, params, { merge: true, pop: true }));
}

/**
 * Goes to a screen, from anywhere. If it is open already, that one comes back with all that was typed in it and the
 * new parameters added to its own, and whatever lay over it closes. Without such a screen nothing happens.
 */
function navigateTo<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>): void {
  open(name, WireParams.write(params));
}

/** Opens a second screen of a name over the first. */
function push<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>): void {
  const root = getRoot();
  const navigator = root && findNavigator(root, name);
  if (navigator) dispatchTo(navigator, StackActions.push(name, WireParams.write(params)));
}

/** The page that `follow` has opened last. */
let followed: string | undefined;

/**
 * Opens the page that a link or a push message names. It takes the place of the one before it, if nothing lies between:
 * whoever lives from notifications would otherwise go back through all of them.
 */
function follow<Name extends RouteName>(name: Name, ...params: ParamsArgument<Name>): void {
  navigateTo(name, ...params);
  const root = getRoot();
  const stack = root && navigatorsAroundFocus(root).at(-1);
  const page = stack?.routes.at(-1);
  // Signed out nothing has opened.
  if (!stack || page?.name !== name) return;
  const before = stack.routes.at(-2)?.key;
  if (before && before === followed) dispatchTo(stack, { ...StackActions.pop(), source: before });
  followed = page.key;
}

/** Opens a screen in the place of the one on top of its stack. */
function replace<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>): void {
  const root = getRoot();
  const navigator = root && findNavigator(root, name);
  if (navigator) dispatchTo(navigator, StackActions.replace(name, WireParams.write(params)));
}

/** Makes these screens, the last on top, all that their stack holds: nothing leads back to what was open. */
function reset(...destinations: [Destination, ...Destination[]]): void {
  const routes = destinations.map(({ name, params }) => ({ name, params: WireParams.write(params) }));
  const attempt = () => {
    const root = getRoot();
    const navigator = root && findNavigator(root, destinations[0].name);
    if (navigator) dispatchTo(navigator, CommonActions.reset({ index: routes.length - 1, routes }));
    return navigator !== undefined;
  };
  // The effects of a first screen run before those that make its navigator ready.
  if (!attempt()) Promise.resolve().then(attempt);
}

/** Goes back to the first screen of the stack that is in front. */
function popToTop(): void {
  const root = getRoot();
  const stack = root && navigatorsAroundFocus(root).findLast(({ type }) => type === 'stack');
  if (stack && stack.index > 0) dispatchTo(stack, StackActions.popToTop());
}

/**
 * Hands an answer to the open screen that asked for it, wherever it lies, and closes what is over it. False when that
 * screen is gone.
 */
function answer<Name extends RouteName>(name: Name, params: Partial<ParamsOf<Name>>): boolean {
  const navigator = findOpen(getRoot(), name);
  if (!navigator) return false;
  dispatchTo(navigator, CommonActions.navigate(name, WireParams.write(params), { merge: true, pop: true }));
  return true;
}

/** False when there is nothing to go back to. */
function back(): boolean {
  const canGoBack = ref.isReady() && ref.canGoBack();
  if (canGoBack) ref.goBack();
  return canGoBack;
}

export const navigate = Object.assign(navigateTo, {
  push,
  follow,
  replace,
  reset,
  popToTop,
  answer,
  back,
  ref,
});
