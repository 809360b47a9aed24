/*
 * Puts every filter section on one page around a single filter object, in the way a real screen
 * would. Sections read their part of the object and report to a setter for that part, and "Reset"
 * puts back the starting object. Cancel, apply and the filter buttons do nothing here.
 */
import { useState } from 'react';
import { Nork__UI_Filters } from '#/form/filters/Nork__UI_Filters';
import { WithPickers } from '#/form/gallery/WithPickers';
import type { Group, Schedule, User } from '#/graphql/Fragments';
import type { CalendarRange } from '#/ui/calendar/Nork__UI_Calendar';
import { Block } from '#/ui/gallery/Blocks';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { PageScrollView } from '#/ui/lists/PageScrollView';

const { MultiSelectSectionMake, EmployeeSection, PositionSection, DateRangeSection, ScheduleSection } =
  Nork__UI_Filters;

/**
 * Draft is listed without an icon on purpose: the keys make up `State`, and an undefined icon
 * shows the plain label among the others.
 */
const icons = {
  Approved: <Nork__UI_Icon.Checkmark width={16} height={16} fill="green" stroke="none" />,
  Rejected: <Nork__UI_Icon.XIcon width={16} height={16} fill="red" stroke="none" />,
  Draft: undefined,
};
type State = keyof typeof icons;

/**
 * Made outside the page, so that the section stays the same component from render to render.
 */
const StatesSection = MultiSelectSectionMake<State>({
  options: ['Approved', 'Rejected', 'Draft'],
  renderOption: (state) => state,
  renderIcon: (state) => icons[state],
});

/**
 * The day filters are required because their section needs a pair even when no day is chosen. For
 * the others, undefined is enough.
 */
type Filter = {
  states?: readonly State[];
  employee?: User;
  position?: Group;
  schedules?: readonly Schedule[];
  range: CalendarRange;
  week: CalendarRange;
  day: CalendarRange;
};

/**
 * One pair is shared by three filters, which is fine as long as a change replaces it and does not
 * write into it.
 */
const anyDay: CalendarRange = [undefined, undefined];
const everything: Filter = { range: anyDay, week: anyDay, day: anyDay };
const room = { marginTop: 24 };
const nothing = () => {};

function FilterPage() {
  const [filter, setFilter] = useState(everything);
  // `set('week')` gives the setter for one part. It builds on `before` and not on the rendered
  // `filter`, because the date sections each report once when first drawn: three reports from one
  // render would otherwise overwrite each other's parts.
  const set =
    <Name extends keyof Filter>(name: Name) =>
    (value: Filter[Name]) =>
      setFilter((before) => ({ ...before, [name]: value }));
  // The schedule section reports one schedule but shows a list, so the page wraps it. Undefined
  // has to pass unwrapped, or "all" would become a list holding undefined.
  return (
    <PageScrollView contentContainerStyle={{ paddingBottom: 40 }}>
      <Nork__UI_Filters.FilterHeader onCancel={nothing} onReset={() => setFilter(everything)} />
      <Block title="For the header of a list: without and with a filter">
        <Nork__UI_Filters.FilterButton isFiltering={false} onPress={nothing} />
        <Nork__UI_Filters.FilterButton isFiltering onPress={nothing} style={{ marginTop: 12 }} />
      </Block>
      <StatesSection title="Status" value={filter.states} onSelect={set('states')} />
      <EmployeeSection value={filter.employee} onSelect={set('employee')} containerStyle={room} />
      <PositionSection value={filter.position} onSelect={set('position')} containerStyle={room} />
      <DateRangeSection value={filter.range} onSelect={set('range')} containerStyle={room} />
      <ScheduleSection
        value={filter.schedules}
        onSelect={(schedule) => set('schedules')(schedule && [schedule])}
        containerStyle={room}
      />
      <DateRangeSection
        title="A week"
        description="Always open"
        mode="week"
        collapsable={false}
        value={filter.week}
        onSelect={set('week')}
        containerStyle={room}
      />
      <DateRangeSection
        title="A day, none before today"
        mode="date"
        minRange={new Date()}
        value={filter.day}
        onSelect={set('day')}
        containerStyle={room}
      />
      <Nork__UI_Filters.ApplyButton onPress={nothing} />
      <Nork__UI_Filters.ApplyButton onPress={nothing} disabled />
    </PageScrollView>
  );
}

/** A filter screen with every section. Somebody has to be signed in. */
export const GalleryFilters = () => <WithPickers page={FilterPage} />;
