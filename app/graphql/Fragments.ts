/**
 * Every fragment under its own name: the document, and the type of the record that it gives.
 *
 *     import { FullShift } from '#/graphql/Fragments';
 */
export * from '#/graphql/fragments/abilities.generated';
export * from '#/graphql/fragments/availability.generated';
export * from '#/graphql/fragments/boards.generated';
export * from '#/graphql/fragments/chat.generated';
export * from '#/graphql/fragments/checklists.generated';
export * from '#/graphql/fragments/common.generated';
export * from '#/graphql/fragments/dashboard.generated';
export * from '#/graphql/fragments/documents.generated';
export * from '#/graphql/fragments/groups.generated';
export * from '#/graphql/fragments/leave.generated';
export { leaveFromFullLeave } from '#/graphql/fragments/leaveFromFullLeave';
export * from '#/graphql/fragments/profiles.generated';
export * from '#/graphql/fragments/schedules.generated';
export * from '#/graphql/fragments/scheduling.generated';
export * from '#/graphql/fragments/shifts.generated';
export {
  fullToShortMessageBoardPost,
  toShortMessageBoardPost,
} from '#/graphql/fragments/shortMessageBoardPosts';
export * from '#/graphql/fragments/time_cards.generated';
export { timeCardFromFullTimeCard } from '#/graphql/fragments/timeCardFromFullTimeCard';
export * from '#/graphql/fragments/timesheets.generated';
export { userFromWhoami } from '#/graphql/fragments/userFromWhoami';
export * from '#/graphql/fragments/users.generated';
export * from '#/graphql/fragments/workspace.generated';
