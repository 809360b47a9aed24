/*
 * Runs presses on the filter page against a prepared store and compares the filter that is stored
 * afterwards.
 */
import { screen } from '@testing-library/react-native';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import type { SchedulingState } from '#/core/store/SchedulingSlice';
import { Nork__ShiftsScheduleScreen_Filter } from '#/features/team_schedule/filter/Nork__ShiftsScheduleScreen_Filter';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';

type Filter = SchedulingState['filter'];

/**
 * Month 5 is June: the range runs from the start of the 7th to the last millisecond of the 13th,
 * in local time.
 */
const timeRange: [string, string] = [
  new Date(2021, 5, 7).toISOString(),
  new Date(2021, 5, 13, 23, 59, 59, 999).toISOString(),
];

// Each case holds the presses, the filter before and the filter after. "Late" without "Apply" must
// change nothing. Deselecting the only state, choosing "All" and pressing "Reset" must each leave
// undefined, not an empty object.
test.each<[string[], Filter, Filter]>([
  [['Late', 'Apply'], { timeRange, shiftStates: ['DRAFT'] }, { timeRange, shiftStates: ['DRAFT', 'LATE'] }],
  [['Late'], { shiftStates: ['DRAFT'] }, { shiftStates: ['DRAFT'] }],
  [['Draft', 'Apply'], { shiftStates: ['DRAFT'] }, undefined],
  [['All', 'Apply'], { shiftStates: ['DRAFT'] }, undefined],
  [['Reset'], { timeRange }, undefined],
])('the stored filter after %j', async (presses, before, after) => {
  await mount(<Nork__ShiftsScheduleScreen_Filter />, {
    as: 'manager',
    before: [AppAction.Scheduling.SetFilter(before)],
  });
  await screen.findByText('Apply');
  for (const text of presses) await press(text);
  expect(AppStoreSetup.getAppState().scheduling.filter).toEqual(after);
});
