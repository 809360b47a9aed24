/*
 * Checks the inputs for a single duration and for the hours of several days, from typed digits to
 * what the form is told, and the texts for a total. The keyboard is replaced by a set of
 * listeners, so that hideKeyboard can end the typing as a real one would.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import type { DayDuration } from '#/form/time/DaysDuration';
import { Nork__Form_DaysDurationInput } from '#/form/time/Nork__Form_DaysDurationInput';
import { Nork__Form_DurationInput } from '#/form/time/Nork__Form_DurationInput';
import { keyboard } from '#/platform/keyboard';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';

const listeners = new Set<Parameters<typeof keyboard.subscribe>[0]>();
// Returns the unsubscribing function as the real one does, so an unmounted input hears no later
// events.
jest.spyOn(keyboard, 'subscribe').mockImplementation((listener) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
});
/**
 * Two separate acts, so that whatever onShow changes is rendered before onHide is called.
 */
const hideKeyboard = () => {
  act(() => {
    for (const { onShow } of listeners) onShow(300);
  });
  act(() => {
    for (const { onHide } of listeners) onHide();
  });
};

type Report = [event: string, minutes: number | undefined];

function Break({ report }: { report: (...event: Report) => void }) {
  const [minutes, setMinutes] = useState<number | undefined>(1500);
  return (
    <Nork__Form_DurationInput.DurationRowInput
      label="Break"
      duration={minutes}
      onDurationChange={(next) => {
        // Changes and commits go into one list, which also proves their order.
        report('change', next);
        setMinutes(next);
      }}
      onDurationCommit={(next) => report('commit', next)}
      showDiff
    />
  );
}

test('what is typed is in the form at once, and an editor that only opens changes nothing', async () => {
  const reports: Report[] = [];
  await mount(<Break report={(...event) => reports.push(event)} />);
  await press('Break');
  hideKeyboard();
  expect([reports, screen.queryByText('25h 0m') !== null]).toEqual([[], true]);

  await press('Break');
  // The field still holds "2500" when the 4 arrives. Only the new digit may count: the last four
  // digits of this text would be "5004".
  fireEvent.changeText(screen.getByLabelText('Break'), '25004');
  // Typed before the field got rid of the former digits.
  fireEvent.changeText(screen.getByLabelText('Break'), '250045');
  fireEvent.changeText(screen.getByLabelText('Break'), '4');
  fireEvent.changeText(screen.getByLabelText('Break'), '45');
  expect(reports).toEqual([
    ['change', 4],
    ['change', 45],
    ['change', 4],
    ['change', 45],
  ]);
  hideKeyboard();
  // The four changes come first, and the commit follows only when the keyboard is gone.
  expect(reports.slice(4)).toEqual([['commit', 45]]);
  // The former 25h 0m stays visible next to the new value, as the row is mounted with showDiff.
  expect([screen.queryByText('25h 0m') !== null, screen.queryByText('0h 45m') !== null]).toEqual([
    true,
    true,
  ]);
});

/**
 * A Thursday and a Friday of eight hours each.
 */
const leave = [9, 10].map(
  (day): DayDuration => ({ date: new Date(2025, 0, day), minutes: 480, type_: 'autoCalculated' }),
);

test('only the days that a person sets are theirs, and Cancel forgets them', async () => {
  const update = jest.fn();
  await mount(
    <Nork__Form_DaysDurationInput
      daysDuration={leave}
      updateDaysDuration={update}
      value="2d"
      modalTitle="Leave Hours"
      modalHeading="Days"
      conclusionText="Sum"
    />,
  );
  const setFriday = async () => {
    await press('2d');
    await press('Fri, 10 Jan 2025');
    // "400" is 4h 0m, so the sum falls from 16 to 12 hours: 480 + 240 = 720 minutes.
    fireEvent.changeText(screen.getByLabelText('Fri, 10 Jan 2025'), '400');
    expect(screen.getByText('12h 0m')).toBeTruthy();
  };
  await setFriday();
  await press('Cancel');
  await setFriday();
  await press('Done');
  // A single call, though the days were edited twice: Cancel reported nothing. Thursday is still
  // autoCalculated.
  expect(update.mock.calls).toEqual([[[leave[0], { ...leave[1], minutes: 240, type_: 'manuallySet' }]]]);
});

const { totalDurationShortText, totalDurationFullText } = Nork__Form_DaysDurationInput;

// In the fourth row the full text leaves out the days, since 480 minutes are less than the 720 it
// asks for.
test.each([
  [1, 480, '8h 0m', '8h 0m', '8 hours'],
  [1, 450, '7h 30m', '7h 30m', '7 hours 30 minutes'],
  [1, 0, '0h 0m', '0h 0m', '0 hours'],
  [2, 480, '2d (8h 0m)', '2d', '8 hours'],
  [3, 1440, '3d (24h 0m)', '3d', '3 days (24 hours)'],
])('%d days with %d minutes read %s, %s and %s', (days, minutes, short, withoutTotal, full) => {
  // Less than so many times 24 hours lie between them.
  const from = new Date(2025, 0, 7, 18);
  // The hour falls as the days rise: two days end on the 8th at 17:00, just 23 hours after the
  // start. So calendar days must be counted, not spans of 24 hours.
  const to = new Date(2025, 0, 6 + days, 19 - days);
  expect(totalDurationShortText(from, to, minutes)).toBe(short);
  expect(totalDurationShortText(from, to, minutes, false)).toBe(withoutTotal);
  expect(totalDurationFullText(from, to, minutes)).toBe(full);
});

test('a time that ends at midnight is no second day', () => {
  // One millisecond before midnight is still the 7th, so there is one day, and its hours show even
  // without the total.
  expect(totalDurationShortText(new Date(2025, 0, 7, 16), new Date(2025, 0, 8), 480, false)).toBe('8h 0m');
});
