import type { GetStartedStepsRoutes, RouteName, UserMenuRoutes } from '#/navigation/api/Routes';

export type NoParams = Record<never, never>;

/** Every screen takes the title of the place one comes from, for where the platform shows one beside the back arrow. */
type BackTitle = { headerBackTitle?: string };

type NamesIn<Group> = Group[keyof Group];

/** For a stack that opens on a screen of the caller's choice. */
type Inside<Name extends RouteName> = Name extends unknown ? { screen: Name } & ParamsMember<Name> : never;

/**
 * What each route is opened with: records as screens hold them, moments as ISO 8601 texts. These are the navigators;
 * every `routes.ts` adds its own screens.
 */
export interface RouteParams {
  MAIN_STACK: NoParams;
  USER_MENU_STACK: Inside<NamesIn<typeof UserMenuRoutes>> | { screen?: undefined };
  TRADE_SHIFT_STACK: Inside<'CANNOT_WORK_SCREEN'>;
  GET_STARTED_STEPS_STACK: Inside<NamesIn<typeof GetStartedStepsRoutes>> | { screen?: undefined };
  TIME_CLOCK_INIT: NoParams;

  MAIN_BOTTOM_TAB: { initialRouteName?: RouteName };
  HOME_TAB: NoParams;
  SCHEDULE_TAB: NoParams;
  INBOX_TAB: NoParams;
  NOTIFICATION_TAB: NoParams;
  WORKSPACE_TAB: NoParams;

  // Names that no navigator holds
  EDIT_USER_EMPLOYMENT_DETAILS_SCREEN: NoParams;
  NEW_ANNOUNCEMENT_INIT: NoParams;
  NEW_ANNOUNCEMENT_SCREEN: NoParams;
  NEW_ANNOUNCEMENT_PREVIEW_SCREEN: NoParams;
  TIME_CLOCK_SCREEN: NoParams;
  TIME_CLOCK_DETAILS_SCREEN: NoParams;
  CLOCK_OUT_SCREEN: NoParams;
}

/** What a screen of this name is opened with. An error here means that a name of `Routes.ts` is in no table. */
export type ParamsOf<Name extends RouteName> = RouteParams[Name] & BackTitle;

/** The arguments after the name: none are needed where every parameter may be left out. */
export type ParamsArgument<Name extends RouteName> =
  NoParams extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>];

type ParamsMember<Name extends RouteName> =
  NoParams extends ParamsOf<Name> ? { params?: ParamsOf<Name> } : { params: ParamsOf<Name> };

/** A route with the parameters that it needs. */
export type Destination<Name extends RouteName = RouteName> = Name extends unknown
  ? { name: Name } & ParamsMember<Name>
  : never;
