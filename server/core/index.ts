/** All that a file in `rules/` or `sample/` needs. */
export type { BaseContext, Context, OpenContext, WorkspaceContext } from './context';
export { type Database, type New, withoutAbsent } from './database';
export { newId, randomText } from './ids';
export { page } from './paging';
export { refuse } from './refusal';
export { defineRules } from './rules';
export { defineSample, type Sample } from './sample';
export {
  addMinutes,
  dayStart,
  fromWallClock,
  isoTime,
  minutesBetween,
  movedAlike,
  startsIn,
  touches,
  wallClock,
  zoned,
} from './times';
