/** Of the `UsersQuery` whose `totalCount` says how many members have no e-mail address. */
export const missingEmailVariables = { filter: { userDataStates: ['EMAIL_MISSING' as const] } };
