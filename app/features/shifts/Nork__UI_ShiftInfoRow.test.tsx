/*
 * Renders the card of one base shift, with some fields replaced in each case, and looks for the
 * exact texts. The shift runs from 21:00 to 05:00 UTC, which in Auckland is 9:00 to 17:00 on
 * Wednesday the 10th, so a card that read the times in UTC would fail.
 */
import { render, screen } from '@testing-library/react-native';
import { Nork__UI_ShiftInfoRow } from '#/features/shifts/Nork__UI_ShiftInfoRow';
import type { Shift } from '#/graphql/fragments/shifts.generated';
import { KitProviders } from '#/testing/KitProviders';

/**
 * Eight hours are 480 minutes; less the break of 30 they leave the planned 7h30m.
 */
const shift = {
  state: 'CONFIRMED',
  startTime: new Date('2026-06-09T21:00:00Z'),
  endTime: new Date('2026-06-10T05:00:00Z'),
  timezone: 'Pacific/Auckland',
  breakDuration: 30,
};
const worked = (state: string) => ({ state: 'FINISHED', timeCard: { state, totalDuration: 480 } });
const tasks = [{ checklist: { tasks: [{ state: 'DONE' }, { state: 'TODO' }] } }];

test.each([
  [{}, false, ['10', 'Wed', '9:00a - 5:00p', '7h30m ☕️ 30m', 'Position Not Added']],
  [{ breakDuration: 0, endType: 'CLOSE', checklistAssignments: tasks }, false, ['9:00a - CL', '8h • 1/2']],
  [worked('FINISHED'), false, ['8h0m / 7h30m']],
  [worked('CLOCKED_IN'), false, ['7h30m ☕️ 30m']],
  [{ group: { name: 'Cook', color: '#FFCC00' }, jobSite: { name: 'Pier' } }, false, ['Cook at Pier']],
  [{ endType: 'BUSINESS_DECLINE' }, true, ['Open Shift', '9:00a - BD']],
])('the card of %j, in the shift’s own time zone', (fields, showAssigneeInfo, texts) => {
  render(
    <Nork__UI_ShiftInfoRow
      shift={{ ...shift, ...fields } as Shift}
      showDateInfo
      showAssigneeInfo={showAssigneeInfo}
    />,
    { wrapper: KitProviders },
  );
  for (const text of texts) expect(screen.getByText(text)).toBeOnTheScreen();
});
