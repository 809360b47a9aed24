/*
 * Hands the route's parameters to the content, which loads the profile itself, and leaves the
 * place of the buttons to its default.
 */
import { Nork__EmployeeScreen_Content } from '#/features/people/employee/Nork__EmployeeScreen_Content';
import { useRouteParams } from '#/navigation/api/useRouteParams';

/** One member of the workspace. */
export function Nork__EmployeeScreen() {
  const { employeeId, employee, transitionId } = useRouteParams<'EMPLOYEE_SCREEN'>();
  return (
    <Nork__EmployeeScreen_Content employeeId={employeeId} employee={employee} transitionId={transitionId} />
  );
}
