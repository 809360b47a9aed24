/*
 * Shows one month of availability as a sectioned list, with a header for each day and a row for
 * each entry. The days come in from the caller, are turned into sections and then into a table of
 * fixed positions, so the list can jump to a day without measuring what lies between. The first
 * jump waits for the content size and isn't animated; later selections scroll from an effect. The
 * heights in the styles and in the position table have to agree.
 */
import { useEffect, useMemo, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { CalendarDay } from '#/core/time/CalendarDay';
import { TimeFormats } from '#/core/time/TimeFormats';
import {
  availabilityRowHeight,
  Nork__MyAvailabilityScreen_Item,
} from '#/features/availability/list/Nork__MyAvailabilityScreen_Item';
import type { AvailabilityDay } from '#/features/availability/list/useAvailabilityMonth';
import type { Availability } from '#/graphql/fragments/availability.generated';
import type { User } from '#/graphql/fragments/users.generated';
import { GraphQLScalars } from '#/graphql/GraphQLScalars';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { List, type ListHandle, type ListQuery } from '#/ui/lists/List';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { Theme } from '#/ui/theme/Theme';

/** A day without entries has one row, `null`. */
type Section = AvailabilityDay & { data: (Availability | null)[] };

/**
 * Used both by the header's style and by layoutsOf, so the drawn header and its computed position
 * change together.
 */
const headerHeight = 44;

function SectionHeader({ day: { key, date }, employee }: { day: AvailabilityDay; employee?: User }) {
  const can = PolicyHooks.useNorkAvailabilityPolicy();
  const isToday = key === CalendarDay.of(CurrentWorkspaceHooks.useWorkspaceToday());
  const title = TimeFormats.format(date, 'ccc, dd MMM');
  // The route takes the date as a string, so the day is serialized here. Without an employee, user
  // stays undefined.
  const add = () =>
    navigate('ADD_AVAILABILITY_SCREEN', {
      date: GraphQLScalars.ISO8601DateTime.serialize(date),
      user: employee,
    });
  return (
    <GridLayout.Row style={[styles.header, { backgroundColor: Theme.useColor('gray6') }]}>
      <Nork__UI_Text.Headline color={isToday ? 'indigo' : 'secondaryLabel'}>{title}</Nork__UI_Text.Headline>
      {can('create') && (
        <Nork__UI_Button.PlusButton accessibilityLabel={`${t('add')}: ${title}`} onPress={add} />
      )}
    </GridLayout.Row>
  );
}

const renderItem = (entry: Availability | null) =>
  entry ? (
    <Nork__MyAvailabilityScreen_Item item={entry} />
  ) : (
    <GridLayout.Row style={styles.empty}>
      <Nork__UI_Text.Body color="secondaryLabel">{t('my_availability_screen.empty')}</Nork__UI_Text.Body>
    </GridLayout.Row>
  );

/** Where each header, row and (empty) footer stands. */
function layoutsOf(sections: readonly Section[]) {
  let offset = 0;
  const rowHeight = (_: unknown, index: number) =>
    availabilityRowHeight + (index > 0 ? StyleSheet.hairlineWidth : 0);
  return sections
    .flatMap(({ data }) => [headerHeight, ...data.map(rowHeight), 0])
    .map((length, index) => {
      // One day with two entries gives a header of 44 at 0, rows at 44 and 108, and a footer of 0
      // at 172 plus a hairline, where the next header also starts.
      offset += length;
      return { index, length, offset: offset - length };
    });
}

type Props = {
  query: ListQuery;
  days: readonly AvailabilityDay[];
  /** A new object scrolls to its day, also to the same one again. */
  selected: { day: CalendarDay };
  employee?: User;
};

/** The days of one month. It opens on the selected day, or on the first if that is in another month. */
export function MonthList({ query, days, selected, employee }: Props) {
  const list = useRef<ListHandle>(null);
  const sections = useMemo(
    () => days.map((day): Section => ({ ...day, data: day.entries.length > 0 ? day.entries : [null] })),
    [days],
  );
  // Indexed as the list counts: a section adds its header, its rows and its footer, so the footer
  // of height 0 must keep its place or all later indexes shift.
  const layouts = useMemo(() => layoutsOf(sections), [sections]);
  const isPlaced = useRef(false);
  useEffect(() => {
    // Before the first placement a new selection does nothing here, since place reads the selected
    // day itself.
    if (isPlaced.current) list.current?.scrollToSection(selected.day);
  }, [selected]);

  // The list can't scroll before it has its height. Later changes of its rows leave the reader where they are.
  function place(_width: number, height: number) {
    // A month of 30 days waits for at least 30 * 64 = 1920 points of content, which filters out
    // early, partial sizes. An empty month, as while loading, leaves isPlaced false, so a later
    // size change can still place the list.
    if (isPlaced.current || sections.length === 0 || height < sections.length * availabilityRowHeight) return;
    isPlaced.current = true;
    list.current?.scrollToSection(selected.day, { animated: false });
  }

  return (
    <List<Availability | null, Section>
      ref={list}
      query={query}
      sections={sections}
      compactFailure
      renderItem={renderItem}
      renderSectionHeader={(day) => <SectionHeader day={day} employee={employee} />}
      getItemLayout={(_, index) => layouts[index] ?? { index, length: 0, offset: 0 }}
      initialNumToRender={1000}
      onContentSizeChange={place}
    />
  );
}

const styles = StyleSheet.create({
  header: { height: headerHeight, alignItems: 'center', justifyContent: 'space-between' },
  empty: { height: availabilityRowHeight, alignItems: 'center' },
});
