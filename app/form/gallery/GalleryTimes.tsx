/*
 * Shows the inputs for durations, time ranges, single dates and hours per day, in their modes and
 * states. Small components each own the state for one input or group and pass it down with its
 * setters, so the samples don't influence one another. The start and end times they begin with are
 * shared constants, converted once when the module loads.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { DateFormat } from '#/core/time/DateFormat';
import { ZonedTime } from '#/core/time/ZonedTime';
import { Nork__Form_RowItem } from '#/form/fields/Nork__Form_RowItem';
import type { DayDuration } from '#/form/time/DaysDuration';
import { Nork__Form_DateAndTimeInput } from '#/form/time/Nork__Form_DateAndTimeInput';
import { Nork__Form_DateTimeField } from '#/form/time/Nork__Form_DateTimeField';
import { Nork__Form_DateTimePickerRow } from '#/form/time/Nork__Form_DateTimePickerRow';
import { Nork__Form_DaysDurationInput } from '#/form/time/Nork__Form_DaysDurationInput';
import { Nork__Form_DurationInput } from '#/form/time/Nork__Form_DurationInput';
import { Nork__Form_TimeRangeInput } from '#/form/time/Nork__Form_TimeRangeInput';
import { Block } from '#/ui/gallery/Blocks';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

const { DurationInlineInput, DurationRowInput } = Nork__Form_DurationInput;
const { Section } = Nork__UI_TableView;

/**
 * The strings passed in end in Z and so name a moment in UTC; the zone is seven hours ahead.
 */
const inHanoi = (time: string) => ZonedTime.utcToZonedTime(new Date(time), 'Asia/Saigon');
/**
 * 02:00 UTC is 09:00 in Hanoi on 7 January.
 */
const start = inHanoi('2025-01-07T02:00Z');
/**
 * 10:30 UTC is 17:30 in Hanoi on the same day, so the range starts out 8 hours 30 minutes long and
 * doesn't cross midnight.
 */
const end = inHanoi('2025-01-07T10:30Z');

/**
 * One range in a given mode. Both ends are full dates in each mode, also when just the day or the
 * time is being edited.
 */
function Range({ mode, submitting = false }: { mode: 'date' | 'time' | 'datetime'; submitting?: boolean }) {
  // Each Range has its own pair of ends, so moving one leaves the other three samples at 09:00 to
  // 17:30.
  const [from, setFrom] = useState<Date>(start);
  const [to, setTo] = useState<Date>(end);
  return (
    <Section>
      <Nork__Form_TimeRangeInput
        mode={mode}
        submitting={submitting}
        fromTime={from}
        toTime={to}
        updateFromTime={setFrom}
        updateToTime={setTo}
      />
    </Section>
  );
}

/**
 * A date with a start and an end time, with or without the all-day switch.
 */
function Period({ hasSwitch = false }: { hasSwitch?: boolean }) {
  // The state exists in both forms, but it is passed on just when hasSwitch is set. Otherwise the
  // input gets undefined, which means no switch, whereas false means a switch that is off. Passing
  // the state directly would make the two samples alike.
  const [allDay, setAllDay] = useState(false);
  // The day is held apart from the two times, though it starts as the same Date as the start time.
  // Each has its own setter, and nothing here copies a new day into from or to.
  const [date, setDate] = useState<Date>(start);
  const [from, setFrom] = useState<Date>(start);
  const [to, setTo] = useState<Date>(end);
  return (
    <Section>
      <Nork__Form_DateAndTimeInput
        submitting={false}
        allDay={hasSwitch ? allDay : undefined}
        date={date}
        fromTime={from}
        toTime={to}
        updateAllDay={setAllDay}
        updateDate={setDate}
        updateFromTime={setFrom}
        updateToTime={setTo}
      />
    </Section>
  );
}

function Durations() {
  // May become undefined, which is how a cleared duration is held. This row reports through
  // onDurationChange.
  const [unpaidBreak, setUnpaidBreak] = useState<number | undefined>(30);
  // Starts without a value and is set through onDurationCommit instead, so it takes the finished
  // edit and not the steps on the way.
  const [hours, setHours] = useState<number>();
  // The inline input works with a plain number, so unlike the two above this one has no empty
  // state. 90 is an hour and a half.
  const [minutes, setMinutes] = useState(90);
  return (
    <>
      <Section>
        <DurationRowInput
          label="Unpaid Break"
          duration={unpaidBreak}
          onDurationChange={setUnpaidBreak}
          showDiff
        />
        <DurationRowInput
          label="Auto Finish Shifts After"
          duration={hours}
          onDurationCommit={setHours}
          description="Reports once, when the edit is over"
        />
        <DurationRowInput label="Disabled" height={48} duration={480} disabled />
      </Section>
      <View style={{ flexDirection: 'row', padding: 20 }}>
        <DurationInlineInput value={minutes} onChange={setMinutes} accessibilityLabel="Duration" />
      </View>
    </>
  );
}

/**
 * Months count from zero in the Date constructor, so these are 9, 10 and 11 January 2025 at local
 * midnight. At 480 minutes each they come to 1440 minutes, or 24 hours.
 */
const leave: DayDuration[] = [9, 10, 11].map((day) => ({
  date: new Date(2025, 0, day),
  minutes: 480,
  type_: 'autoCalculated',
}));

/**
 * The total is worked out again on each render from the current days, so an edit of one day
 * changes it at once. The first and last day given to the calculation repeat the ends of leave by
 * hand; a change to the sample days has to be made in both places.
 */
function LeaveHours() {
  const [days, setDays] = useState<readonly DayDuration[]>(leave);
  return (
    <Nork__Form_DaysDurationInput
      daysDuration={days}
      updateDaysDuration={setDays}
      value={Nork__Form_DaysDurationInput.calculateTotalDuration(
        new Date(2025, 0, 9),
        new Date(2025, 0, 11),
        days,
      )}
      modalTitle="Leave Hours"
      modalHeading="Hours of each day"
      conclusionText="Total"
      noteComponent={
        <Nork__UI_Text.Footnote color="secondaryLabel">
          For non working days, please enter zero hours
        </Nork__UI_Text.Footnote>
      }
      showDiff
    />
  );
}

/**
 * The field supplies the toggle and the row's press calls it, so the field decides whether its
 * picker is open. The picked date comes back through onDatePick.
 */
function DueDate() {
  // Undefined until a date is picked; the row tests for that first, so the formatter is not called
  // without a date.
  const [date, setDate] = useState<Date>();
  return (
    <Nork__Form_DateTimeField
      title="Due date"
      onDatePick={setDate}
      render={(toggle) => (
        <Nork__Form_RowItem
          label="Due date"
          renderValue={() => (
            <Nork__UI_Text.Body color="secondaryLabel">
              {date ? DateFormat.formatShortDate(date) : 'None'}
            </Nork__UI_Text.Body>
          )}
          onPress={toggle}
        />
      )}
    />
  );
}

export function GalleryTimes() {
  // Starts empty to show the row without a value; a picked date is then kept here.
  const [birthday, setBirthday] = useState<Date>();
  return (
    <View>
      <Block title="Durations" wide>
        <Durations />
      </Block>
      <Block title="Time range: of times with their days, of days, of times, while sending" wide>
        <Range mode="datetime" />
        <Range mode="date" />
        <Range mode="time" />
        <Range mode="time" submitting />
      </Block>
      <Block title="Date and time, without and with the switch" wide>
        <Period />
        <Period hasSwitch />
      </Block>
      <Block title="A row that opens by itself, without a value" wide>
        <Section>
          <Nork__Form_DateTimePickerRow
            mode="date"
            label="Birthday"
            date={birthday}
            onDateChange={setBirthday}
          />
        </Section>
      </Block>
      <Block title="With a page or a sheet of their own" wide>
        <Section>
          <LeaveHours />
          <DueDate />
        </Section>
      </Block>
    </View>
  );
}
