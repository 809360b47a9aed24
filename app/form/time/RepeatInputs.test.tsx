/*
 * Runs the repeat input as a person would, by pressing rows and buttons, and looks at the rule
 * texts that reach the form. A small host component holds the date and the rule, as a form does,
 * and notes each update in `texts`. Both that list and `moveTo` are shared by the tests: the list
 * is emptied before each one, and `moveTo` belongs to the host rendered last.
 */
import { TZDate } from '@date-fns/tz';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { addDays } from 'date-fns';
import { useState } from 'react';
import { Nork__Form_RecurrenceInput } from '#/form/time/Nork__Form_RecurrenceInput';
import { RecurrenceRule } from '#/form/time/RecurrenceRule';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';
import { turnWheel } from '#/testing/turnWheel';

/** Of several pages over each other the last one is in front. */
// A Wednesday, which has already begun in other zones.
const start = new TZDate(2099, 0, 7, 9, 0, 'Asia/Tokyo');
let texts: (string | undefined)[] = [];

/**
 * Set anew on each render of the host, so a test can move the record's start from outside, within
 * `act`.
 */
let moveTo: (date: Date) => void;

function Repeat({ rule }: { rule?: string }) {
  const [date, setDate] = useState<Date>(start);
  moveTo = setDate;
  const [value, setValue] = useState(rule === undefined ? undefined : RecurrenceRule.parse(rule));
  return (
    <Nork__Form_RecurrenceInput
      date={date}
      value={value}
      updateValue={(next) => {
        // Taking the rule away is noted as undefined, which differs from no update at all.
        texts.push(next && RecurrenceRule.toString(next));
        setValue(next);
      }}
    />
  );
}

beforeEach(() => {
  texts = [];
});

test('a rule takes its day from the start, more days as they are chosen, and its end from the last choice', async () => {
  await mount(<Repeat />, { as: 'manager' });
  await press('Repeat');
  for (const choice of ['Every day', 'Every week', 'Friday', 'Monday', 'End on', 'On a date'])
    await press(choice);
  // A month after the start, and not after today.
  expect(screen.getByText('Sat, 07 Feb 2099')).toBeTruthy();
  // Beginning a count drops the day chosen just before, which is why the final text has COUNT and
  // no UNTIL.
  await press('After a number of occurrences');
  fireEvent.changeText(screen.getByLabelText('After a number of occurrences'), '007');
  await press('Done');
  expect(screen.getByText('After 7 occurrences')).toBeTruthy();
  await press('Done');
  expect(texts).toEqual(['FREQ=WEEKLY;INTERVAL=1;BYDAY=WE,FR,MO;COUNT=7']);
  expect(screen.getByText('Every week: Monday, Wednesday, Friday (after 7 occurrences)')).toBeTruthy();
});

test("the last day counts to its end on the record's clock", async () => {
  await mount(<Repeat rule="FREQ=DAILY;COUNT=3" />, { as: 'manager' });
  for (const choice of ['Repeat', 'End on', 'On a date']) await press(choice);
  // Noon is only where the wheel stops. The rule ends at 23:59:59 that day in Tokyo, nine hours
  // ahead of UTC, hence 14:59:59Z.
  turnWheel('2099-01-10 12:00');
  await press('Done');
  await press('Done');
  expect(texts).toEqual(['FREQ=DAILY;UNTIL=20990110T145959Z']);
});

test('to open and close the pages changes nothing, and a rule can be taken away', async () => {
  await mount(<Repeat rule="FREQ=YEARLY" />, { as: 'manager' });
  for (const choice of ['Repeat', 'End on', 'Done', 'Done', 'Repeat', 'Every day', 'Cancel'])
    await press(choice);
  // Neither Done without a change nor Cancel after choosing "Every day" may send anything.
  expect(texts).toEqual([]);
  for (const choice of ['Repeat', 'Does not repeat', 'Done']) await press(choice);
  expect(texts).toEqual([undefined]);
});

test('a chosen rule follows its start to another day; a stored one only reads so', async () => {
  const friday = addDays(start, 2);
  const [wednesdays, fridays] = ['FREQ=WEEKLY;INTERVAL=1;BYDAY=WE', 'FREQ=WEEKLY;INTERVAL=1;BYDAY=FR'];
  const { unmount } = await mount(<Repeat />, { as: 'manager' });
  for (const choice of ['Repeat', 'Every week', 'Done']) await press(choice);
  act(() => moveTo(friday));
  await screen.findByText('Every week: Friday');
  // The first text comes from Done, the second from the move alone: the input itself sends the
  // rule again for its new day.
  expect(texts).toEqual([wednesdays, fridays]);
  unmount();

  texts = [];
  await mount(<Repeat rule={wednesdays} />, { as: 'manager' });
  act(() => moveTo(friday));
  await screen.findByText('Every week: Friday');
  for (const choice of ['Repeat', 'Done']) await press(choice);
  expect(texts).toEqual([]);
  // The page starts from Friday, the day it shows, and not from the stored Wednesday. Monday is
  // added after it, so the text has FR,MO.
  for (const choice of ['Repeat', 'Monday', 'Done']) await press(choice);
  expect(texts).toEqual(['FREQ=WEEKLY;INTERVAL=1;BYDAY=FR,MO']);
});
