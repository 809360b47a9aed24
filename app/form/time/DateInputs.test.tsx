/*
 * Turns the wheels of the date and time inputs and checks which period comes out. Range and Day
 * keep their values in useValues, which also copies them into the shared period, and show makes
 * the text that the tests compare. WholeForm has a real form behind it, to see what Save hands on.
 * The dates carry the Tokyo zone, so a result that followed the phone's clock would differ.
 */
import { TZDate } from '@date-fns/tz';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { format } from 'date-fns';
import { useState } from 'react';
import { Form } from '#/form/engine/Form';
import { Nork__Form_DateAndTimeInput } from '#/form/time/Nork__Form_DateAndTimeInput';
import { Nork__Form_TimeRangeInput } from '#/form/time/Nork__Form_TimeRangeInput';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { turnWheel } from '#/testing/turnWheel';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';

/** Buttons act in the frame after the press. */
const inTokyo = (day: number, hour: number, minute = 0) =>
  new TZDate(2025, 0, day, hour, minute, 'Asia/Tokyo');

type Period = { date: Date; from: Date; to: Date; allDay: boolean };
/**
 * Written on every render of a host, so a test reads the newest values here without going through
 * the screen.
 */
let period: Period;
const show = () => [period.from, period.to].map((date) => format(date, 'dd HH:mm:ss')).join(' to ');

function useValues(initial: Omit<Period, 'date' | 'allDay'>) {
  const [values, setValues] = useState<Period>({ date: initial.from, allDay: false, ...initial });
  period = values;
  // Works on the state before it, so that two updates from one turn of the wheel, such as start
  // and end, both last.
  const update = (name: keyof Period) => (value: Date | boolean) =>
    setValues((before) => ({ ...before, [name]: value }));
  return { values, update };
}

type Mode = 'date' | 'time' | 'datetime';

function Range({ mode, submitting = false }: { mode: Mode; submitting?: boolean }) {
  // 09:03 lies between two steps of the wheel on purpose: the first row of the table below needs a
  // start that the wheel can't show.
  const { values, update } = useValues({ from: inTokyo(7, 9, 3), to: inTokyo(7, 17) });
  return (
    <Nork__Form_TimeRangeInput
      mode={mode}
      submitting={submitting}
      fromTime={values.from}
      toTime={values.to}
      updateFromTime={update('from')}
      updateToTime={update('to')}
    />
  );
}

// With a date in the wheel, a start that reaches the end moves the end to the last second of the
// start's day: 17:00 gives 17:00:00 to 23:59:59. The mode "time" leaves the end alone, even at
// 17:00 before a start of 22:00. The mode "date" widens both to whole days.
test.each<[Mode, picked: string, result: string]>([
  // Untouched, though the wheel stands at the last step of five minutes.
  ['datetime', '2025-01-07 09:00', '07 09:03:00 to 07 17:00:00'],
  ['datetime', '2025-01-07 12:00', '07 12:00:00 to 07 17:00:00'],
  ['datetime', '2025-01-07 17:00', '07 17:00:00 to 07 23:59:59'],
  // An hour that the phone's own clock leaves out.
  ['datetime', '2025-03-09 02:30', '09 02:30:00 to 09 23:59:59'],
  ['time', '2025-01-07 22:00', '07 22:00:00 to 07 17:00:00'],
  ['date', '2025-01-09 09:03', '09 00:00:00 to 09 23:59:59'],
])('in the mode "%s" a start picked as %s gives %s, on the record\'s clock', async (mode, picked, result) => {
  await mount(<Range mode={mode} />, { as: 'manager' });
  await press('Start Time');
  turnWheel(picked);
  expect(show()).toBe(result);
  // The text alone wouldn't show a lost zone, as a plain date with the same clock reading prints
  // the same.
  expect(period.from).toMatchObject({ timeZone: 'Asia/Tokyo' });
});

test('an end whose hour is turned past midnight is on the next day, and comes back', async () => {
  await mount(<Range mode="datetime" />, { as: 'manager' });
  await press('End Time');
  // Each turn starts from the result of the one before. Midnight on the 7th lies before the start
  // at 09:03, so it becomes the 8th. The same value then gives two results: coming from 08 00:00
  // it falls back to the 7th, and coming from 07 16:00 it is kept as the 8th.
  const shown = ['2025-01-07 00:00', '2025-01-08 16:00', '2025-01-08 16:00'].map((turned) => {
    turnWheel(turned);
    // The last eleven characters are the end, such as "08 00:00:00".
    return show().slice(-11);
  });
  expect(shown).toEqual(['08 00:00:00', '07 16:00:00', '08 16:00:00']);
});

test('one wheel is open at a time, and none opens while the form is sent', async () => {
  const { unmount } = await mount(<Range mode="datetime" />, { as: 'manager' });
  await press('Start Time');
  await press('End Time');
  const isOpen = (label: string) =>
    screen.getByRole('button', { name: new RegExp(label) }).props.accessibilityState.expanded;
  expect([isOpen('Start Time'), isOpen('End Time')]).toEqual([false, true]);
  unmount();
  await mount(<Range mode="datetime" submitting />, { as: 'manager' });
  await press('Start Time');
  // The error comes from the helper, which found no wheel to turn: the press before it opened
  // none.
  expect(() => turnWheel('2025-01-07 12:00')).toThrow('No date wheel is open');
});

const RangeForm = Form.Make<{ from: Date; to: Date }>()({ from: undefined, to: undefined });

function WholeForm({ onSave }: { onSave: (times: string) => void }) {
  const { input, submitting, submit, ...form } = RangeForm.useForm(
    { from: inTokyo(7, 9), to: inTokyo(7, 17) },
    ({ from, to }) => onSave(`${format(from, 'HH:mm')} to ${format(to, 'HH:mm')}`),
  );
  return (
    <>
      <Nork__Form_TimeRangeInput
        mode="time"
        submitting={submitting}
        fromTime={input.from}
        toTime={input.to}
        updateFromTime={form.updateFrom}
        updateToTime={form.updateTo}
      />
      <Nork__UI_Button.SaveButton onPress={submit} />
    </>
  );
}

test('Save takes the time at which the wheel comes to rest, also after another row was opened', async () => {
  const save = jest.fn();
  await mount(<WholeForm onSave={save} />, { as: 'manager' });
  await press('Start Time');
  // Everything in the callback happens while the wheel is still moving: another row opens and Save
  // is pressed twice.
  await turnWheel.slowly('2025-01-07 11:30', async () => {
    await press('End Time');
    await press('Save');
    await press('Save');
    // Longer than the picker of the first row takes to close.
    await act(() => new Promise((resolve) => setTimeout(resolve, 700)));
    expect(save).not.toHaveBeenCalled();
  });
  // One call in the list means that the two presses saved once, and with 11:30 rather than the
  // 09:00 from before the turn.
  await waitFor(() => expect(save.mock.calls).toEqual([['11:30 to 17:00']]));
});

function Day({ to }: { to: Date }) {
  const { values, update } = useValues({ from: inTokyo(6, 22), to });
  return (
    <Nork__Form_DateAndTimeInput
      submitting={false}
      allDay={values.allDay}
      date={values.date}
      fromTime={values.from}
      toTime={values.to}
      updateAllDay={update('allDay')}
      updateDate={update('date')}
      updateFromTime={update('from')}
      updateToTime={update('to')}
    />
  );
}

test('a period follows its day and may run past midnight', async () => {
  await mount(<Day to={inTokyo(6, 23)} />, { as: 'manager' });
  await press('End Time');
  turnWheel('2025-01-06 06:00');
  // 06:00 on the 6th would lie before the start at 22:00, so the end goes to the 7th. The new date
  // below then moves both times and keeps the night between them.
  expect(show()).toBe('06 22:00:00 to 07 06:00:00');
  await press('Date');
  turnWheel('2025-01-08 22:00');
  expect(show()).toBe('08 22:00:00 to 09 06:00:00');
});

test('a stored period of several days stays as it is until somebody changes it', async () => {
  await mount(<Day to={inTokyo(9, 12)} />, { as: 'manager' });
  // The rules compare with what was first shown, so nothing counts as changed yet and the three
  // days remain.
  expect(show()).toBe('06 22:00:00 to 09 12:00:00');
  fireEvent(screen.getByLabelText('All Day'), 'valueChange', true);
  await press('Start Time');
  turnWheel('2025-01-11 22:00');
  // For whole days the clock times don't matter: the end only follows to the 11th and keeps its
  // 12:00, though that is before 22:00. Once the switch is off, the times count again and the end
  // moves on to the 12th.
  expect(show()).toBe('11 22:00:00 to 11 12:00:00');
  fireEvent(screen.getByLabelText('All Day'), 'valueChange', false);
  expect(show()).toBe('11 22:00:00 to 12 12:00:00');
});
