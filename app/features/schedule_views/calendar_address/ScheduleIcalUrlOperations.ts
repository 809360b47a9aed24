/*
 * Gives the generated address query the `use` hook that the screen calls.
 */
import { ScheduleIcalUrlQuery } from '#/features/schedule_views/calendar_address/ScheduleIcalUrlOperations.generated';
import { NorkQuery } from '#/graphql/NorkQuery';

export const ScheduleIcalUrlNorkQuery = NorkQuery.Make({ Query: ScheduleIcalUrlQuery });
