/*
 * Passes the member from the route on to the page content, both as an id and as a whole profile.
 */
import { Nork__EmployeeScreen_Content } from '#/features/people/employee/Nork__EmployeeScreen_Content';
import { useRouteParams } from '#/navigation/api/useRouteParams';

/** One's own profile, within the user menu. */
export function Nork__UserProfileScreen() {
  const { employee } = useRouteParams<'PROFILE_SCREEN'>();
  return <Nork__EmployeeScreen_Content employeeId={employee.id} employee={employee} />;
}
