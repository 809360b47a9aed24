/*
 * Shows the recurrence input without a rule, with a range of given rules, and disabled. Each rule
 * string is parsed into state, edited through the input, and written out again as text below it,
 * so the effect of an edit on the rule can be read directly.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ZonedTime } from '#/core/time/ZonedTime';
import { Nork__Form_RecurrenceInput } from '#/form/time/Nork__Form_RecurrenceInput';
import { RecurrenceRule } from '#/form/time/RecurrenceRule';
import { Block } from '#/ui/gallery/Blocks';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

/**
 * Noon UTC is 07:00 in New York, so it is Wednesday 8 January 2025 in both zones. The monthly
 * sample with BYMONTHDAY=8 falls on this same day.
 */
const wednesday = ZonedTime.utcToZonedTime(new Date('2025-01-08T12:00Z'), 'America/New_York');

/**
 * The caption prints the parsed value, not the string passed in, so it can differ from it in form.
 * With no value it holds a single space, which keeps the line's height when a rule comes or goes.
 */
function Repeat({ rule }: { rule?: string }) {
  // The rule is a starting point: later renders parse it again, but the state keeps the first
  // result and the edits made since.
  const [value, setValue] = useState(rule === undefined ? undefined : RecurrenceRule.parse(rule));
  return (
    <View>
      <Nork__Form_RecurrenceInput date={wednesday} value={value} updateValue={setValue} />
      <Nork__UI_Text.Caption1 color="tertiaryLabel" style={{ marginHorizontal: 20, marginBottom: 8 }}>
        {value ? RecurrenceRule.toString(value) : ' '}
      </Nork__UI_Text.Caption1>
    </View>
  );
}

/**
 * The strings also serve as React keys, so they must differ from each other. UNTIL is in UTC:
 * 20250402T035959Z is 23:59:59 on 1 April in New York, where summer time is four hours behind. The
 * last one has no INTERVAL, which the iCalendar standard reads as 1, and names the first Monday of
 * the month.
 */
const rules = [
  'FREQ=DAILY;INTERVAL=2',
  'FREQ=WEEKLY;INTERVAL=3;BYDAY=MO,WE',
  'FREQ=WEEKLY;INTERVAL=1;BYDAY=FR;UNTIL=20250402T035959Z',
  'FREQ=MONTHLY;INTERVAL=1;BYMONTHDAY=8;COUNT=3',
  'FREQ=YEARLY;INTERVAL=1',
  'FREQ=MONTHLY;BYDAY=+1MO',
];

/**
 * The disabled input has no value and an empty handler, so it keeps showing its fixed texts.
 */
export function GalleryRepeat() {
  return (
    <View>
      <Block title="Without a rule, and with each kind of one" wide>
        <Nork__UI_TableView.Section>
          <Repeat />
          {rules.map((rule) => (
            <Repeat key={rule} rule={rule} />
          ))}
        </Nork__UI_TableView.Section>
      </Block>
      <Block title="Where a record can't repeat" wide>
        <Nork__UI_TableView.Section>
          <Nork__Form_RecurrenceInput
            date={wednesday}
            updateValue={() => {}}
            disabled
            noneText="Disabled"
            bottomNote="*Repeating is not supported when creating open shifts with copies"
          />
        </Nork__UI_TableView.Section>
      </Block>
    </View>
  );
}
