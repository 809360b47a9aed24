import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { format } from 'date-fns';
import { useState } from 'react';
import { CalendarDay } from '#/core/time/CalendarDay';
import { Nork__UI_Filters } from '#/form/filters/Nork__UI_Filters';
import type { Schedule } from '#/graphql/Fragments';
import { mount } from '#/testing/mount';
import type { CalendarRange } from '#/ui/calendar/Nork__UI_Calendar';

const { DateRangeSection, FilterHeader, MultiSelectSectionMake, ScheduleSection } = Nork__UI_Filters;

/** What the sections have reported. */
const told: unknown[] = [];
beforeEach(() => told.splice(0));

function useTold<Value>(first: Value) {
  const [value, setValue] = useState(first);
  const take = (next: Value) => {
    told.push(next);
    setValue(next);
  };
  return [value, take, setValue] as const;
}

const anyDay: CalendarRange = [undefined, undefined];

function DaysFilter() {
  const [range, take, setRange] = useTold(anyDay);
  return (
    <>
      <FilterHeader onCancel={() => {}} onReset={() => setRange(anyDay)} />
      <DateRangeSection value={range} onSelect={take} collapsable={false} />
    </>
  );
}

test('days are those that were pressed, and after a reset the next one begins a new range', async () => {
  await mount(<DaysFilter />, { as: 'manager' });
  const today = new Date();
  const month = format(today, 'yyyy-MM');
  const press = (date: number) =>
    fireEvent.press(screen.getByLabelText(`${date} ${format(today, 'MMMM yyyy')}`));
  const days = () => (told.at(-1) as CalendarRange).map((date) => date && CalendarDay.of(date));

  await screen.findByText('From - To');
  press(12);
  await screen.findByText(/12 .* - To/);
  expect(days()).toEqual([`${month}-12`, undefined]);
  fireEvent.press(screen.getByText('Reset'));
  await screen.findByText('From - To');
  press(14);
  await screen.findByText(/14 .* - To/);
  press(16);
  await screen.findByText(/14 .* - .*16 /);
  expect(days()).toEqual([`${month}-14`, `${month}-16`]);
});

const Letters = MultiSelectSectionMake({ options: ['A', 'B'], renderOption: (letter) => letter });

function LettersFilter() {
  const [value, take] = useTold<readonly string[] | undefined>(undefined);
  return <Letters title="Letters" value={value} onSelect={take} />;
}

test('options add up in the order of the presses; taking the last one back is not the same as "All"', async () => {
  await mount(<LettersFilter />);
  for (const [index, label] of ['B', 'A', 'B', 'A', 'All'].entries()) {
    fireEvent.press(screen.getByText(label));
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
  fireEvent.press(rows[1]!);
  await screen.findByRole('radio', { name: 'Harbour Street', checked: true });
  fireEvent.press(rows[2]!);
  await screen.findByRole('radio', { name: 'Harbour Street', checked: false });
  unmount();

  // Manages one of several.
  await mount(<ScheduleFilter />, { as: 'shiftPlanner' });
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(screen.queryByText('Schedule')).toBeNull();
});
