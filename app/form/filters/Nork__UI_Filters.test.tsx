/*
 * Mounts the filter sections inside small screens that hold the value, presses them as a person
 * would, and checks what they report. The screens of the day and letter tests keep their value
 * with `useTold`, which also writes each reported value to the shared list `told`. Presses take
 * effect through a new render, so the tests wait for the changed text or list before they go on.
 */
import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { format, startOfMonth } from 'date-fns';
import { useState } from 'react';
import { CalendarDay } from '#/core/time/CalendarDay';
import { Nork__UI_Filters } from '#/form/filters/Nork__UI_Filters';
import type { Schedule } from '#/graphql/Fragments';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import type { CalendarRange } from '#/ui/calendar/Nork__UI_Calendar';

const { DateRangeSection, FilterHeader, MultiSelectSectionMake, ScheduleSection } = Nork__UI_Filters;

/** What the sections have reported. */
const told: unknown[] = [];
// Empties the array in place, because `useTold` and the tests all hold this same one.
beforeEach(() => told.splice(0));

/**
 * `take` is for what a section reports and is recorded. The bare `setValue` is for changes from
 * outside, such as a reset, which must not look like a report.
 */
function useTold<Value>(first: Value) {
  const [value, setValue] = useState(first);
  const take = (next: Value) => {
    told.push(next);
    setValue(next);
  };
  return [value, take, setValue] as const;
}

const anyDay: CalendarRange = [undefined, undefined];

/**
 * With `isPeriod` a first press on 14 is stored as 14 to 14 instead of 14 to nothing.
 */
function DaysFilter({ first = anyDay, isPeriod = false }: { first?: CalendarRange; isPeriod?: boolean }) {
  const [range, take, setRange] = useTold(first);
  return (
    <>
      <FilterHeader onCancel={() => {}} onReset={() => setRange(anyDay)} />
      <DateRangeSection
        value={range}
        // Some hold a range that is only begun as one day.
        onSelect={([start, end]) => take([start, isPeriod ? (end ?? start) : end])}
        collapsable={false}
      />
    </>
  );
}

const today = new Date();
const pressDay = (date: number) =>
  fireEvent.press(screen.getByLabelText(`${date} ${format(today, 'MMMM yyyy')}`));
/**
 * Reads the last report. `slice(8)` leaves the day of the month, and a missing end stays
 * undefined.
 */
const chosenDays = () => (told.at(-1) as CalendarRange).map((date) => date && CalendarDay.of(date).slice(8));

test('days are those that were pressed, and after a reset the next one begins a new range', async () => {
  await mount(<DaysFilter />, { as: 'manager' });
  await screen.findByText('From - To');
  pressDay(12);
  await screen.findByText(/12 .* - To/);
  expect(chosenDays()).toEqual(['12', undefined]);
  await press('Reset');
  await screen.findByText('From - To');
  // Had the calendar kept its begun range, this press would end one that started on the 12th.
  pressDay(14);
  await screen.findByText(/14 .* - To/);
  pressDay(16);
  await screen.findByText(/14 .* - .*16 /);
  expect(chosenDays()).toEqual(['14', '16']);
});

// The first press is stored as 14 to 14 although the calendar reported no end. Both count as the
// same days, so the calendar is kept and the press on 16 still completes its range.
test('a preset period is replaced by the next two presses, also where a day is a period', async () => {
  await mount(<DaysFilter first={[startOfMonth(today), today]} isPeriod />, { as: 'manager' });
  pressDay(14);
  await screen.findByText(/14 .* - .*14 /);
  pressDay(16);
  await screen.findByText(/14 .* - .*16 /);
  expect(chosenDays()).toEqual(['14', '16']);
});

const Letters = MultiSelectSectionMake({ options: ['A', 'B'], renderOption: (letter) => letter });

function LettersFilter() {
  const [value, take] = useTold<readonly string[] | undefined>(undefined);
  return <Letters title="Letters" value={value} onSelect={take} />;
}

test('options add up in the order of the presses; taking the last one back is not the same as "All"', async () => {
  await mount(<LettersFilter />);
  // From no value, B gives [B], A gives [B, A], B again leaves [A], A again leaves an empty list,
  // and "All" gives undefined.
  for (const [index, label] of ['B', 'A', 'B', 'A', 'All'].entries()) {
    fireEvent.press(screen.getByText(label));
    // The next press builds on the value of the last render, so the report has to arrive first.
    await waitFor(() => expect(told).toHaveLength(index + 1));
  }
  expect(told).toEqual([['B'], ['B', 'A'], ['A'], [], undefined]);
});

function ScheduleFilter() {
  const [value, setValue] = useState<Schedule[]>();
  return <ScheduleSection value={value} onSelect={(one) => setValue(one && [one])} type_="manager" />;
}

test('schedules are offered to who has a choice, one at a time', async () => {
  const { unmount } = await mount(<ScheduleFilter />, { as: 'manager' });
  const rows = await screen.findAllByRole('radio');
  expect(rows.map((row) => within(row).getByText(/./).props.children)).toEqual([
    'All schedules',
    'Harbour Street',
    'Market Hall',
  ]);
  // Row 0 is "All schedules", so the schedules begin at 1.
  fireEvent.press(rows[1]!);
  await screen.findByRole('radio', { name: 'Harbour Street', checked: true });
  fireEvent.press(rows[2]!);
  await screen.findByRole('radio', { name: 'Harbour Street', checked: false });
  unmount();

  // Manages one of several.
  await mount(<ScheduleFilter />, { as: 'shiftPlanner' });
  // The section is also absent before the schedules have loaded, so checking at once would prove
  // nothing.
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(screen.queryByText('Schedule')).toBeNull();
});
