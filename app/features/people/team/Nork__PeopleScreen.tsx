/*
 * Mounts the people tab and passes the route's `state` parameter on as its starting filter.
 */
import { Nork__PeopleScreen_PeopleTab } from '#/features/people/team/Nork__PeopleScreen_PeopleTab';
import { useRouteParams } from '#/navigation/api/useRouteParams';

export function Nork__PeopleScreen() {
  const { state } = useRouteParams<'PEOPLE_SCREEN'>();
  return <Nork__PeopleScreen_PeopleTab defaultState={state} />;
}
