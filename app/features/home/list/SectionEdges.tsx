/*
 * Draws what stands above and below each section of the home: titles, separators, spacing, loading
 * and failure notices, and the link to the full schedule. `Header` and `Footer` both go by the
 * section's name, its number of items and its `unloaded` state. `shows` decides for both whether
 * most sections take any space, so a title and its closing line appear and vanish together. The
 * footer puts the loading or failure notice first and then the section's own `Ending`.
 */
import { StyleSheet, View } from 'react-native';
import { LoadFailed } from '#/features/home/LoadFailed';
import type { HomeSection, HomeSectionKey } from '#/features/home/list/HomeSections';
import { type PlainTextKey, t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { ListFooter } from '#/ui/lists/ListFooter';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Body, Footnote, Headline, Title2 } = Nork__UI_Text;
const { marginSize, columnSize, gutterSize } = GridMetrics;

const texts = 'home_screen.shifts_and_requests';

/**
 * A section left out of this map has no header at all, whatever it contains.
 */
const titles: Partial<Record<HomeSectionKey, PlainTextKey>> = {
  Schedule: `${texts}.this_week`,
  ThisWeekSnapshot: `${texts}.this_week_snapshot`,
  TodaySnapshot: `${texts}.today_snapshot`,
  PendingSyncShifts: `${texts}.pending_sync_shifts.title`,
  SentRequests: `${texts}.requests_you_sent`,
  ReceivedRequests: `${texts}.requests_for_you`,
};

type Props = { section: HomeSection };

/**
 * `below` is the distance from the content above to the line, hence a top margin.
 */
const Line = ({ below = 0 }) => <Nork__UI_SeparatorLine marginLeft={0} style={{ marginTop: below }} />;

function Band() {
  return (
    <View style={{ height: Spacing.s3, backgroundColor: Theme.useColor('secondarySystemBackground') }} />
  );
}

/**
 * A failed section counts as shown even when empty, so the retry notice stands under its title.
 * One that is empty and still loading does not.
 */
const shows = ({ data, unloaded }: HomeSection) => data.length > 0 || unloaded?.state === 'failed';

function Header({ section }: Props) {
  const backgroundColor = Theme.useColor('systemBackground');
  const title = titles[section.sectionData];
  // The schedule keeps its title even when empty, because its footer always has something to show:
  // the link and, once loaded, the text for an empty week.
  if (!title || !(shows(section) || section.sectionData === 'Schedule')) return null;
  const isPendingSync = section.sectionData === 'PendingSyncShifts';
  return (
    <View style={{ backgroundColor }}>
      {isPendingSync && <Line />}
      <View style={styles.header}>
        <Title2>{t(title)}</Title2>
        {isPendingSync && <Footnote color="red">{t(`${texts}.pending_sync_shifts.desc`)}</Footnote>}
      </View>
    </View>
  );
}

function ScheduleFooter({ section: { data, unloaded } }: Props) {
  const isManager = PolicyHooks.useNorkGeneralPolicy()('Shift_Manage');
  // An empty list alone does not mean an empty week: while loading or after a failure `unloaded`
  // is set and the text is held back. With days above, the link is indented past the first column;
  // without them it starts at the margin.
  const isEmpty = data.length === 0;
  return (
    <>
      <View style={[styles.showMore, !isEmpty && styles.besideDays]}>
        {isEmpty && !unloaded && <Body color="secondaryLabel">{t(`${texts}.this_week_empty`)}</Body>}
        <Nork__UI_Button.TextButton
          onPress={() => (isManager ? navigate('MY_SHIFTS_SCREEN') : navigate('SCHEDULE_TAB'))}
        >
          <Headline color="indigo">{t(`${texts}.show_more`)}</Headline>
        </Nork__UI_Button.TextButton>
      </View>
      <Line />
    </>
  );
}

/**
 * The cases that return `false` render nothing, so an empty section leaves no gap. The band after
 * this week's snapshot, the schedule's footer and the default line do not depend on content.
 */
function Ending({ section }: Props) {
  switch (section.sectionData) {
    case 'ThisWeekSnapshot':
      return (
        <>
          {shows(section) && <View style={styles.spacer} />}
          <Band />
        </>
      );
    case 'TodaySnapshot':
      return null;
    case 'ReceivedRequests':
    case 'PendingSyncShifts':
      return shows(section) && <Line below={Spacing.s5} />;
    case 'SentRequests':
      return shows(section) && <View style={styles.spacer} />;
    case 'Schedule':
      return <ScheduleFooter section={section} />;
    default:
      return <Line />;
  }
}

/** A section that could not be loaded says so in its own place, and leaves the others alone. */
function Footer({ section }: Props) {
  const { sectionData, data, unloaded } = section;
  // Only these two sections show that they are loading, and only while they have nothing to show;
  // the others appear when their items arrive. A failure is shown for any section, also below
  // items it already has.
  const isAwaited = data.length === 0 && (sectionData === 'Schedule' || sectionData === 'UpcommingShift');
  return (
    <>
      {unloaded?.state === 'loading' && isAwaited && <ListFooter.Loading />}
      {unloaded?.state === 'failed' && <LoadFailed onRetry={unloaded.retry} />}
      <Ending section={section} />
    </>
  );
}

const styles = StyleSheet.create({
  header: {
    paddingHorizontal: marginSize,
    paddingTop: Spacing.s5,
    paddingBottom: Spacing.s4,
    gap: Spacing.s2,
  },
  showMore: {
    paddingHorizontal: marginSize,
    paddingBottom: Spacing.s5,
    alignItems: 'flex-start',
    gap: Spacing.s3,
  },
  besideDays: { paddingLeft: marginSize + columnSize + gutterSize, paddingTop: Spacing.s4 },
  spacer: { height: Spacing.s5 },
});

/** What stands above and below the sections of the home. */
export const SectionEdges = { Header, Footer, Band };
