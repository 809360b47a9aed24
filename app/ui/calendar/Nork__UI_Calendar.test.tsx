/*
 * Draws the calendar, its pickers and the week strip, presses them by label or text, and checks
 * what their callbacks are told. The clock is faked at noon on 13 March 2024, so the tests that
 * draw start from a known today; `press` moves that clock on, and `said` reads the last report.
 * The store outlives a test, so a changed workspace is put back. Time zones are tried on the
 * selection logic alone, in child processes.
 */
import { execFileSync } from 'node:child_process';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { setDefaultOptions } from 'date-fns';
import type { ReactElement } from 'react';
import { AppAction } from '#/core/store/AppAction';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { CalendarDay } from '#/core/time/CalendarDay';
import { SessionDefaults } from '#/session/SessionDefaults';
import { KitProviders } from '#/testing/KitProviders';
import { type CalendarRange, Nork__UI_Calendar } from '#/ui/calendar/Nork__UI_Calendar';
import { Nork__UI_Calendar_WeekList } from '#/ui/calendar/Nork__UI_Calendar_WeekList';
import { Theme } from '#/ui/theme/Theme';

const { Calendar, CalendarRangeSelect, CalendarWeekSelect, CalendarDateSelect } = Nork__UI_Calendar;

// The weeks that a press picks rest on this Monday start. The clock has to be faked before a draw,
// which reads today.
beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2024, 2, 13, 12) });
  setDefaultOptions({ weekStartsOn: 1 });
});
afterEach(() => jest.useRealTimers());

const draw = (element: ReactElement) => render(element, { wrapper: KitProviders });

/**
 * Labels are looked up one at a time, since an earlier press can bring a later label on screen.
 * Each must match exactly once, or `getByLabelText` throws.
 */
function press(...labels: string[]) {
  for (const label of labels) {
    fireEvent.press(screen.getByLabelText(label));
    act(() => jest.advanceTimersByTime(1000));
  }
}

/** What a picker said last, as days. */
const said = (report: jest.Mock<void, [CalendarRange]>) =>
  report.mock.lastCall?.[0].map((date) => date && CalendarDay.of(date));

test('a range is started, ended, started anew, and cleared by a day before its start; a preset one is over', () => {
  const report = jest.fn();
  draw(<CalendarRangeSelect start={new Date(2024, 3, 3)} onRangeChange={report} />);
  screen.getByText('April 2024');
  expect(said(report)).toEqual(['2024-04-03', undefined]);
  press('10 April 2024');
  expect(said(report)).toEqual(['2024-04-10', undefined]);
  press('14 April 2024');
  expect(said(report)).toEqual(['2024-04-10', '2024-04-14']);
  // Both ends and the days between them count as selected.
  const selected = screen
    .getAllByRole('button', { selected: true })
    .map((day) => day.props.accessibilityLabel);
  expect(selected).toEqual([10, 11, 12, 13, 14].map((day) => `${day} April 2024`));
  press('20 April 2024');
  expect(said(report)).toEqual(['2024-04-20', undefined]);
  press('20 April 2024');
  expect(said(report)).toEqual(['2024-04-20', '2024-04-20']);
  // The range of 20 April is complete, so the first press begins anew. The second lies before that
  // start and empties the range.
  press('20 April 2024', '12 April 2024');
  expect(said(report)).toEqual([undefined, undefined]);
  // One report when drawn, and one for each of the six presses.
  expect(report).toHaveBeenCalledTimes(7);
});

test('a week and a day are replaced by every press, and the month stays', () => {
  const week = jest.fn();
  draw(<CalendarWeekSelect onRangeChange={week} />);
  expect(said(week)).toEqual([undefined, undefined]);
  press('31 March 2024'); // a Sunday
  expect(said(week)).toEqual(['2024-03-25', '2024-03-31']);
  // 1 May is pressed in April's grid. Its week crosses both months, yet April has to stay in view.
  press('April 2024', '1 May 2024');
  expect(said(week)).toEqual(['2024-04-29', '2024-05-05']);
  screen.getByText('April 2024');
  screen.unmount();

  const date = jest.fn();
  draw(<CalendarDateSelect minDate={new Date(2024, 2, 13)} onDateChange={date} />);
  // 12 March lies before `minDate`, so the 13th stays the last report.
  press('13 March 2024', '12 March 2024');
  expect(said(date)).toEqual(['2024-03-13', undefined]);
});

test('the bare calendar turns to the month of a pressed day, and tells both', () => {
  const [onDayPress, onMonthChange] = [jest.fn(), jest.fn()];
  draw(<Calendar initialDate="2024-01-31" onDayPress={onDayPress} onMonthChange={onMonthChange} />);
  press('2 February 2024');
  expect(onDayPress.mock.calls).toEqual([['2024-02-02']]);
  // The press on 2 February has already turned the month, so January is a step back. A month is
  // told as its first day; the one it opened on isn't told.
  press('January 2024', 'December 2023');
  expect(onMonthChange.mock.calls).toEqual([['2024-02-01'], ['2024-01-01'], ['2023-12-01']]);
});

test('the week strip names today, and dots the days that something is on', () => {
  const { indigo, secondaryLabel, red, green } = Theme.privateColors;
  // An hour before midnight, so that a dot has to be matched by its day and not by its time.
  const at = (day: number, color: 'red' | 'green') => ({ date: new Date(2024, 2, day, 23), color });
  const onDatePress = jest.fn();
  draw(
    <Nork__UI_Calendar_WeekList.WeekView
      indicators={[at(12, 'red'), at(12, 'green'), at(14, 'red'), at(20, 'green')]}
      onDatePress={onDatePress}
    />,
  );
  expect(screen.getByText('Today')).toHaveStyle({ color: indigo });
  // Monday and Sunday are the outer days; Saturday is none.
  const colors = ['M', 'S'].flatMap((name) =>
    screen.getAllByText(name).map(({ props }) => props.style[1].color),
  );
  // In the order Monday, Saturday, Sunday. Saturday has place 5 in a week from Monday, so it keeps
  // the plain colour.
  expect(colors).toEqual([secondaryLabel, '#000000', secondaryLabel]);
  // Relies on the order of the keys in the indicator's style. The dot of 20 March is absent, as
  // the strip runs from 11 to 17 March.
  const dots = JSON.stringify(screen.toJSON()).match(/"borderRadius":2,"margin":1,"backgroundColor":"[^"]*/g);
  expect(dots?.map((dot) => dot.split('"').pop())).toEqual([red, green, red]);
  fireEvent.press(screen.getByText('14'));
  act(() => jest.advanceTimersByTime(1000));
  expect(CalendarDay.of(onDatePress.mock.lastCall[0])).toBe('2024-03-14');
});

test('both open on the company’s today, which can be in another month than the phone’s', () => {
  // On a phone in UTC this is 02:00 on 1 April in Kiritimati, 14 hours ahead.
  jest.setSystemTime(new Date(2024, 2, 31, 12));
  const { defaultWorkspace } = SessionDefaults;
  const setWorkspace = (workspace: typeof defaultWorkspace) =>
    AppStoreSetup.store.dispatch(AppAction.Session.SetWorkspace(workspace));
  setWorkspace({ ...defaultWorkspace, timezone: 'Pacific/Kiritimati' });
  draw(
    <>
      <Calendar />
      <Nork__UI_Calendar_WeekList.WeekView />
    </>,
  );
  screen.getByText('April 2024');
  screen.getByText('Today');
  // One is in April's grid, one in the strip from 1 to 7 April. The phone's own week, 25 to 31
  // March, has no 7.
  expect(screen.getAllByText('7')).toHaveLength(2);
  act(() => setWorkspace(defaultWorkspace));
});

// A process reads its own time zone once, so each phone is a process of its own. Their clocks skip midnight on some of
// these days, and some are a day ahead of others.
test.each(['Pacific/Honolulu', 'America/Santiago', 'Asia/Beirut', 'Pacific/Kiritimati'])(
  'on a phone in the zone %s the pressed day is the selected one',
  (zone) => {
    // Each day yields the marks of a one-day range, then the length and first day of its week,
    // counted from Sunday and from Monday. The last range runs across 8 September, when Santiago
    // skips midnight.
    const code = `
      const { setDefaultOptions } = require('date-fns');
      const { CalendarDay } = require('#/core/time/CalendarDay.ts');
      const { CalendarSelections } = require('#/ui/calendar/CalendarSelections.ts');
      const { ThemePalette } = require('#/ui/theme/ThemePalette.ts');
      const marked = (range) => Object.keys(CalendarSelections.marks(range, ThemePalette.light));
      const days = ['2024-03-31', '2024-09-08', '2024-12-31'].map((day) => {
        const [start] = CalendarSelections.day(day, []);
        const weeks = [0, 1].map((weekStartsOn) => {
          setDefaultOptions({ weekStartsOn });
          const week = marked(CalendarSelections.week(day, []));
          return [week.length, week[0]];
        });
        return [marked(CalendarSelections.range(day, [start, undefined])), ...weeks];
      });
      const range = CalendarSelections.range('2024-09-10', [CalendarDay.toDate('2024-09-07'), undefined]);
      console.log(JSON.stringify([...days, marked(range)]));`;
    // The child resolves `tsx/cjs` and the `#/` paths from its working directory, hence this
    // folder.
    const options = { cwd: __dirname, env: { ...process.env, TZ: zone }, encoding: 'utf8' } as const;
    const result = execFileSync(process.execPath, ['--require', 'tsx/cjs', '--eval', code], options);
    // 31 March and 8 September are Sundays: a week from Sunday starts on the day itself, one from
    // Monday six days earlier. 31 December is a Tuesday.
    expect(JSON.parse(result)).toEqual([
      [['2024-03-31'], [7, '2024-03-31'], [7, '2024-03-25']],
      [['2024-09-08'], [7, '2024-09-08'], [7, '2024-09-02']],
      [['2024-12-31'], [7, '2024-12-29'], [7, '2024-12-30']],
      ['2024-09-07', '2024-09-08', '2024-09-09', '2024-09-10'],
    ]);
  },
);
