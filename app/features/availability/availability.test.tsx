/*
 * Runs the availability screens against a sample server whose clock starts at 1 December 2030, and
 * checks what the lists show and what the database holds. `prepare` makes a fresh server without
 * entries and returns the helpers that share it. A test adds the entries it needs, mounts a page
 * beside `Months`, and compares `listed()` with lines such as "01-06 old". `days` is shared by the
 * whole module: `Months` overwrites it at each render, and `prepare` empties it.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { CalendarDay } from '#/core/time/CalendarDay';
import { UpdateAvailabilityNorkMutation } from '#/features/availability/AvailabilityOperations';
import { Nork__AvailabilityDetailsScreen } from '#/features/availability/details/Nork__AvailabilityDetailsScreen';
import { Nork__AddAvailabilityScreen } from '#/features/availability/form/Nork__AddAvailabilityScreen';
import { Nork__EditAvailabilityScreen } from '#/features/availability/form/Nork__EditAvailabilityScreen';
import { useAvailabilityMonth } from '#/features/availability/list/useAvailabilityMonth';
import { colleague } from '#/testing/colleague';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { turnWheel } from '#/testing/turnWheel';
import { Clock } from '#server/core/clock';
import type { Availability } from '#server/rules/availability';
import { person } from '#server/sample/people';
import { sampleWorkspace } from '#server/sample/workspaces';
import { createServer } from '#server/start';

/** Nine hours ahead of UTC, all year. */
const timezone = 'Asia/Tokyo';

/** Two months' lists, as they lie under the screen. */
let days: ReturnType<typeof useAvailabilityMonth>['days'] = [];

function Months({ userId }: { userId: string }) {
  // Assigned while rendering, so that assertions outside React see the lists as last rendered.
  days = [...useAvailabilityMonth(userId, '2031-01').days, ...useAvailabilityMonth(userId, '2031-02').days];
  return null;
}

function prepare() {
  days = [];
  const company = createServer({ clock: new Clock('2030-12-01T12:00:00Z') });
  const workspace = sampleWorkspace(company.db, 'restaurants');
  const { db } = company.in(workspace.id);
  company.db.Workspace.update(workspace, { timezone });
  // Entries of the sample workspace would otherwise mix with those that a test expects.
  for (const entry of db.Availability.list()) db.Availability.remove(entry);
  const userId = person(db, 'employee').id;
  // By default an entry lasts from 09:00 to 17:00 in Tokyo on Monday, 6 January 2031. With an
  // `rrule` the recurrence is stored first, because the entry needs its id.
  const add = (fields: Partial<Availability>, rrule?: string) =>
    db.Availability.add({
      userId,
      type: 'UNAVAILABILITY',
      note: 'old',
      allDay: false,
      from: '2031-01-06T00:00:00.000Z',
      to: '2031-01-06T08:00:00.000Z',
      timezone,
      recurrenceId: rrule ? db.Recurrence.add({ rrule, series: null }).id : null,
      except: [],
      ...fields,
    });

  // Cuts the year off the key, so "2031-01-06" becomes "01-06". An entry that touches two days
  // gives two lines.
  const listed = () =>
    days.flatMap(({ key, entries }) => entries.map(({ note }) => `${key.slice(5)} ${note}`));
  const show = (page: ReactElement | null, params?: object) =>
    mount(
      <>
        <Months userId={userId} />
        {page}
      </>,
      { as: 'employee', company, params: params as never },
    );
  /** The occurrence of a day, as a list hands it on. */
  async function occurrenceOn(day: CalendarDay) {
    const { unmount } = await show(null);
    // All 59 days of January and February must be there before one is looked up.
    await waitFor(() => expect(days).toHaveLength(31 + 28));
    const entry = days.find(({ key }) => key === day)!.entries[0]!;
    // The lists alone were mounted for this; they go before the test mounts its own page.
    unmount();
    return entry;
  }
  return { company, db, add, listed, show, occurrenceOn };
}

/**
 * Starting on 6 January, this gives the 6th, the 13th and the 20th.
 */
const threeWeeks = 'FREQ=WEEKLY;INTERVAL=1;COUNT=3';

test('an entry stands on each day of its own clock, once, also across two months', async () => {
  const { add, listed, show } = prepare();
  // From 22:00 on 31 January to 06:00 on 1 February in Tokyo, so it belongs to both months' lists.
  add({ note: 'night', from: '2031-01-31T13:00:00.000Z', to: '2031-01-31T21:00:00.000Z' });
  // 15:00 UTC is midnight in Tokyo: this begins on 1 January there, though it is still December in
  // UTC.
  add({ note: 'early', from: '2030-12-31T15:00:00.000Z', to: '2030-12-31T17:00:00.000Z' });
  // Ends exactly when 11 January begins in Tokyo, and must not show on that day.
  add({ note: 'until midnight', from: '2031-01-10T09:00:00.000Z', to: '2031-01-10T15:00:00.000Z' });
  await show(null);
  await waitFor(() =>
    expect(listed()).toEqual(['01-01 early', '01-10 until midnight', '01-31 night', '02-01 night']),
  );
});

describe('adding', () => {
  const params = { date: CalendarDay.toDate('2031-01-15').toISOString() };

  test('a whole day is that of the workspace, survives a failure, and shows in open lists', async () => {
    const { company, db, listed, show } = prepare();
    await show(<Nork__AddAvailabilityScreen />, params);
    fireEvent.changeText(await screen.findByPlaceholderText('Note'), ' dentist ');
    // The first request fails, and the second press must send the input that is still in the form.
    company.faults.add({ operation: 'CreateAvailabilityMutation', kind: 'drop' });
    await press('Save');
    await screen.findByText(/Check your internet connection/);
    fireEvent.press(await screen.findByText('Save'));
    // The spaces typed around the note are gone.
    await waitFor(() => expect(listed()).toEqual(['01-15 dentist']));
    // 15 January in Tokyo begins at 15:00 UTC on the 14th. The array also has to match in length,
    // so the repeated save has left one entry.
    expect(db.Availability.list()).toMatchObject([
      { allDay: true, from: '2031-01-14T15:00:00.000Z', to: '2031-01-15T14:59:59.999Z', timezone },
    ]);
  });

  test('a suggested night ends on the next day and can’t repeat; as a whole day it is one day again', async () => {
    const { db, show } = prepare();
    for (const template of db.ShiftTemplate.list()) {
      // 22:00 to 06:00 in Tokyo. Every template gets these hours, so any suggestion offered is a
      // night.
      const night = { startTime: '2031-01-06T13:00:00.000Z', endTime: '2031-01-06T21:00:00.000Z', timezone };
      db.ShiftTemplate.update(template, night);
    }
    await show(<Nork__AddAvailabilityScreen />, params);
    // Accepts the start in 24-hour or 12-hour style.
    const pill = { name: /^(22:00|10:00p)-6:00/ };
    fireEvent.press(await screen.findByRole('radio', pill));
    // Shown in place of the repeat rule while the entry reaches into a second day.
    await screen.findByText('Disabled');
    expect(screen.getByRole('radio', pill)).toBeChecked();

    fireEvent(screen.getByLabelText('All Day'), 'valueChange', true);
    await screen.findByText('Does not repeat');
    expect(screen.getByRole('radio', pill)).not.toBeChecked();
    await press('Save');
    // The end is back on the 15th; the night's end on the 16th has not stuck.
    await waitFor(() =>
      expect(db.Availability.list()).toMatchObject([
        { from: '2031-01-14T15:00:00.000Z', to: '2031-01-15T14:59:59.999Z' },
      ]),
    );
  });
});

// Each row holds the scope, the list after editing and the list after deleting. Both start from
// the middle occurrence, the 13th, so that the three scopes give three different results.
test.each([
  ['Only this preference', ['01-06 old', '01-13 new', '01-20 old'], ['01-06 old', '01-20 old']],
  ['This and future preferences', ['01-06 old', '01-13 new', '01-20 new'], ['01-06 old']],
  ['All preferences', ['01-06 new', '01-13 new', '01-20 new'], []],
])('"%s" edits and deletes exactly those occurrences', async (scope, edited, left) => {
  const editing = prepare();
  editing.add({}, threeWeeks);
  const availability = await editing.occurrenceOn('2031-01-13');
  const { unmount } = await editing.show(<Nork__EditAvailabilityScreen />, { availability });
  fireEvent.changeText(await screen.findByDisplayValue('old'), 'new');
  await press('Save');
  fireEvent.press(await screen.findByText(scope));
  await waitFor(() => expect(editing.listed()).toEqual(edited));
  unmount();

  // Deleting needs an untouched series, hence a second server.
  const deleting = prepare();
  deleting.add({}, threeWeeks);
  const { id } = await deleting.occurrenceOn('2031-01-13');
  await deleting.show(<Nork__AvailabilityDetailsScreen />, { id });
  // Waits until the page has loaded its entry; 00:00 UTC is 09:00 in Tokyo.
  await screen.findByText(/^09:00 AM/);
  fireEvent.press(await screen.findByLabelText(/more options/i));
  fireEvent.press(await screen.findByText('Delete Preference'));
  fireEvent.press(await screen.findByText(scope));
  await screen.findByText('Preference deleted');
  await waitFor(() => expect(deleting.listed()).toEqual(left));
});

test('a weekly whole day moves to an earlier weekday, with all its weeks', async () => {
  const { add, db, listed, show, occurrenceOn } = prepare();
  // Mondays in Tokyo.
  const monday = { allDay: true, from: '2031-01-05T15:00:00.000Z', to: '2031-01-06T14:59:59.999Z' };
  add(monday, 'FREQ=WEEKLY;INTERVAL=1;BYDAY=MO;COUNT=3');
  await show(<Nork__EditAvailabilityScreen />, { availability: await occurrenceOn('2031-01-13') });
  await press('Start Time');
  // Saturday, two days before the Monday that was opened.
  turnWheel('2031-01-11 00:00');
  // The end still lies on the 13th, so for now the entry spans several days and can't repeat.
  await screen.findByText('Disabled');
  await press('Start Time');
  // The start's wheel must be gone, so that the next turn reaches the end's wheel.
  await waitFor(() => expect(screen.UNSAFE_queryByType('RNDatePicker' as never)).toBeNull());
  await press('End Time');
  turnWheel('2031-01-11 12:00');
  await screen.findByText('Every week: Saturday (after 3 occurrences)');
  await press('Save');
  fireEvent.press(await screen.findByText('All preferences'));
  // Every week moves by the same two days: the 6th, 13th and 20th become the 4th, 11th and 18th.
  await waitFor(() => expect(listed()).toEqual(['01-04 old', '01-11 old', '01-18 old']));
  // The rule's weekday has followed from Monday to Saturday, and its count is still three.
  expect(db.Recurrence.list({ rrule: 'FREQ=WEEKLY;INTERVAL=1;BYDAY=SA;COUNT=3' })).toHaveLength(1);
});

test('a series of nights keeps its rule and its hours when only the note changes', async () => {
  const { db, add, show, occurrenceOn } = prepare();
  // 22:00 to 06:00 in Tokyo: hours that cross midnight, for which the form offers no repeating, in
  // a series that already repeats.
  const night = { from: '2031-01-06T13:00:00.000Z', to: '2031-01-06T21:00:00.000Z' };
  const { recurrenceId } = add(night, threeWeeks);
  await show(<Nork__EditAvailabilityScreen />, { availability: await occurrenceOn('2031-01-06') });
  fireEvent.changeText(await screen.findByDisplayValue('old'), 'new');
  await press('Save');
  fireEvent.press(await screen.findByText('All preferences'));
  await screen.findByText('Preference updated');
  // The same `recurrenceId` on the only entry shows that the series was neither split nor given a
  // new rule.
  expect(db.Availability.list()).toMatchObject([{ ...night, note: 'new', recurrenceId }]);
});

test('one week of a series can last a day longer, and the others stay', async () => {
  const { add, listed, show, occurrenceOn } = prepare();
  add({ allDay: true, from: '2031-01-05T15:00:00.000Z', to: '2031-01-06T14:59:59.999Z' }, threeWeeks);
  await show(<Nork__EditAvailabilityScreen />, { availability: await occurrenceOn('2031-01-13') });
  await press('End Time');
  turnWheel('2031-01-14 12:00');
  await screen.findByText('Disabled');
  await press('Save');
  fireEvent.press(await screen.findByText('Only this preference'));
  // The changed week covers the 13th and the 14th, and its neighbours keep their single day.
  await waitFor(() => expect(listed()).toEqual(['01-06 old', '01-13 old', '01-14 old', '01-20 old']));
});

test('a later time can still be saved when a colleague has changed an earlier one and all that follow', async () => {
  const { company, add, listed, show, occurrenceOn } = prepare();
  add({}, threeWeeks);
  const { id: availabilityId } = await occurrenceOn('2031-01-13');
  await show(<Nork__EditAvailabilityScreen />, { availability: await occurrenceOn('2031-01-20') });
  // Happens while the edit screen is open on the 20th, which this change also covers.
  await colleague(company, 'owner')(UpdateAvailabilityNorkMutation.Mutation, {
    availabilityId,
    note: 'theirs',
    recurrenceRule: threeWeeks,
    recurrenceEditType: 'THIS_AND_FOLLOWING',
  });
  // The field may hold the note from before or after the colleague's change; both are accepted.
  fireEvent.changeText(await screen.findByDisplayValue(/old|theirs/), 'mine');
  await press('Save');
  fireEvent.press(await screen.findByText('Only this preference'));
  // Only the 20th takes the new note, and the colleague's stays on the 13th.
  await waitFor(() => expect(listed()).toEqual(['01-06 old', '01-13 theirs', '01-20 mine']));
});
