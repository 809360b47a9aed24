import { SessionDefaults } from '#/session/SessionDefaults';
import type { Database } from '#server/core';
import type { RoleCode, WorkspaceSetting } from '#server/records';

const { __typename: _, ...settings } = SessionDefaults.defaultWorkspaceSetting;

/** The rules of a workspace that has not chosen any. Only invented companies have sample data. */
export const defaultWorkspaceSettings: WorkspaceSetting = { ...settings, hasSampleData: false };

const roles: [code: RoleCode, name: string, description: string][] = [
  ['OWNER', 'Owner', 'Full access to everything in the workspace, its settings and its people.'],
  ['SCHEDULE_MANAGER', 'Schedule Manager', 'Plans and publishes the shifts of the schedules they manage.'],
  ['PAYROLL_ADMIN', 'Payroll Admin', 'Approves, edits and exports the timesheets of the whole team.'],
  ['EMPLOYEE', 'Employee', 'Sees their schedule, clocks in and out, and asks for leave.'],
  ['CONTRACTOR', 'Contractor', 'Works single shifts and sees only what belongs to them.'],
];

/** Kinds of leave that a new business usually grants. */
export function addLeaveCategories(db: Database): void {
  db.LeaveCategory.add({ name: 'Vacation', paidLeave: true, unpaidLeave: true, enabled: true });
  db.LeaveCategory.add({ name: 'Sick leave', paidLeave: true, unpaidLeave: false, enabled: true });
  db.LeaveCategory.add({ name: 'Personal leave', paidLeave: false, unpaidLeave: true, enabled: true });
}

/** Every workspace has the same access roles. */
export function addRoles(db: Database): void {
  for (const [code, name, description] of roles) db.Role.add({ code, name, description });
}
