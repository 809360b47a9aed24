import type { User } from '#/graphql/fragments/users.generated';
import { navigate } from '#/navigation/api/navigate';

/** From a row whose photo is the shared element `employee.ID.photo`. */
export const openEmployee = (employee: User) =>
  navigate('EMPLOYEE_SCREEN', { employee, employeeId: employee.id, transitionId: employee.id });
