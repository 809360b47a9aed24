/*
 * Lays out the publish dialog: a bar with the cancel button, a scrolling list of drafts grouped by
 * day, and a publish button that stays below the list. The cover picture and the options form the
 * list's header and so scroll away with it. Nothing chosen is stored here: the type and the
 * selection come in as props, and presses go back through callbacks. The count on the button and
 * the tick on each row are both read from the same set of ids, so they agree.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ArrayEx } from '#/core/ArrayEx';
import type { PublishShiftType as NotificationType } from '#/core/store/SchedulingSlice';
import { CalendarDay } from '#/core/time/CalendarDay';
import { formatDateHeader } from '#/core/time/formatDateHeader';
import { ShiftRowItem } from '#/features/team_schedule/publish/ShiftRowItem';
import type { DraftSelection } from '#/features/team_schedule/publish/useDraftSelection';
import type { Shift } from '#/graphql/fragments/shifts.generated';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_CircleCheckMark } from '#/ui/controls/Nork__UI_CircleCheckMark';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { reach } from '#/ui/controls/reach';
import { Illustrations } from '#/ui/illustrations/Illustrations';
import { inks } from '#/ui/illustrations/picture';
import { useFootMargin } from '#/ui/keyboard/useFootMargin';
import { List } from '#/ui/lists/List';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { StatusBarOver } from '#/ui/theme/StatusBarOver';
import { Theme } from '#/ui/theme/Theme';

const { Title2, Headline, Body, Footnote } = Nork__UI_Text;

/**
 * Pairs the value sent to the server with the stem of its translation keys. `notify_only`, for
 * example, gives the title under that name and the body under `notify_only_desc`, so a new type
 * needs both texts. The order here is the order on the screen.
 */
const notificationTypes = [
  ['NOTIFY_AND_REQUIRE_CONFIRMATION', 'notify_and_require_confirmation'],
  ['NOTIFY_ONLY', 'notify_only'],
  ['NO_NOTIFY', 'no_notification'],
] as const;

type TypeProps = { title: string; body: string; onPress: () => void; selected: boolean };

/**
 * One choice in the group. It is announced as a radio button, with its state in `checked`, and
 * does not switch itself: the mark moves only when the parent passes a new `selected`.
 */
function PublishShiftType({ title, body, onPress, selected }: TypeProps) {
  return (
    <Nork__UI_TouchableContainer
      touchableType="highlight"
      accessibilityRole="radio"
      accessibilityState={{ checked: selected }}
      onPress={onPress}
      style={styles.type}
    >
      <View style={styles.typeTexts}>
        <Body>{title}</Body>
        <Footnote color="secondaryLabel">{body}</Footnote>
      </View>
      <Nork__UI_CircleCheckMark checked={selected} />
    </Nork__UI_TouchableContainer>
  );
}

/**
 * Shared by the page and its options block. The page adds its own props to these and passes the
 * rest on unchanged.
 */
type OptionsProps = {
  type: NotificationType;
  onTypeChange: (type: NotificationType) => void;
  selection: DraftSelection;
};

function Options({ type, onTypeChange, selection }: OptionsProps) {
  const { separator, systemBackground } = Theme.useColors();
  // Exactly one type is marked, since each row compares its own value with `type`. The button
  // beside the second heading turns on `isComplete`: when that is true it offers to deselect
  // everything, otherwise to select everything. Its label and its colour follow the same flag.
  return (
    <View style={styles.options}>
      <Title2 accessibilityRole="header">{t('shifts_schedule_screen.publish_shifts_modal_title')}</Title2>
      <Headline style={styles.heading}>{t('shifts_schedule_screen.publish_shifts_type.headline')}</Headline>
      <Nork__UI_TableView.Section
        style={[styles.types, { borderColor: separator }]}
        containerStyle={{ backgroundColor: systemBackground }}
        separatorMarginLeft={Spacing.s4}
        showHeaderSeparator={false}
        showFooterSeparator={false}
      >
        {notificationTypes.map(([one, name]) => (
          <PublishShiftType
            key={one}
            title={t(`shifts_schedule_screen.publish_shifts_type.${name}`)}
            body={t(`shifts_schedule_screen.publish_shifts_type.${name}_desc`)}
            selected={one === type}
            onPress={() => onTypeChange(one)}
          />
        ))}
      </Nork__UI_TableView.Section>
      <View style={[styles.heading, styles.selectAll]}>
        <Headline style={NorkStyles.flex}>{t('shifts_schedule_screen.select_shifts_to_publish')}</Headline>
        <Nork__UI_Button.TextButton onPress={selection.toggleAll}>
          <Body color={selection.isComplete ? 'secondaryLabel' : 'indigo'}>
            {t(selection.isComplete ? 'deselect_all' : 'select_all')}
          </Body>
        </Nork__UI_Button.TextButton>
      </View>
    </View>
  );
}

type Props = OptionsProps & { draftShifts: readonly Shift[]; onCancel: () => void; onPublish: () => void };

/** What the publish dialog shows. Its state is the dialog's, so that a failed attempt can be repeated as it was. */
function Page({ draftShifts, onCancel, onPublish, ...options }: Props) {
  const { systemBackground } = Theme.useColors();
  const { top } = useSafeAreaInsets();
  const paddingBottom = useFootMargin();
  // Taken out of `options` without removing it, because the options block needs the selection too.
  const { selection } = options;
  const count = selection.ids.size;
  // A shift belongs to the day on which it starts in its own time zone, not in that of the device.
  // A start at 22:30 UTC in a zone two hours ahead is 00:30 there, so it is listed under the next
  // day. Ticking a shift renders the page again but leaves `draftShifts` as it is, so the groups
  // are reused. A changed list must therefore arrive as a new array.
  const days = useMemo(
    () =>
      ArrayEx.groupBy(draftShifts, ({ startTime, timezone }) => CalendarDay.inZone(startTime, timezone)).map(
        ([key, data]) => ({ key, data }),
      ),
    [draftShifts],
  );

  // The top inset is added to the bar as padding, so that the bar's colour also fills the area
  // behind the status bar. The publish button is disabled at a count of zero, which keeps an empty
  // list of ids from being sent.
  return (
    <View {...reach.onOpening} style={{ flex: 1, backgroundColor: systemBackground, paddingBottom }}>
      <StatusBarOver ground="light" />
      <GridLayout.Row style={[styles.bar, { paddingTop: top }]}>
        <Nork__UI_Button.CancelButton onPress={onCancel} style={styles.cancel} />
      </GridLayout.Row>
      <List
        sections={days}
        stickySectionHeaders={false}
        contentContainerStyle={styles.list}
        separator={<View style={styles.gap} />}
        header={
          <>
            <View style={styles.cover}>
              <Illustrations.PublishShiftsCover width={GridMetrics.currentScreenWidth} height={184} />
            </View>
            <Options {...options} />
          </>
        }
        renderSectionHeader={({ key }) => (
          <Body style={styles.day}>{formatDateHeader(CalendarDay.toDate(key))}</Body>
        )}
        renderItem={(shift: Shift) => (
          <ShiftRowItem
            shift={shift}
            selected={selection.ids.has(shift.id)}
            onPress={() => selection.toggle(shift.id)}
          />
        )}
      />
      <GridLayout.Row style={styles.publish}>
        <Nork__UI_Button.PrimaryButton
          text={t('shifts_schedule_screen.publish_shift_desc', { count })}
          disabled={count === 0}
          onPress={onPublish}
        />
      </GridLayout.Row>
    </View>
  );
}

/**
 * Used twice, and the two must match: it is the height of the cancel button, and also the distance
 * by which the cover is pulled up. The cover is 184 high, so it takes up 184 − 48 = 136 of the
 * list's length.
 */
const barHeight = 48;

/**
 * `overflow: 'hidden'` clips the rows to the rounded border of their group; without it the
 * highlight of a pressed first or last row would show square corners. `heading` sets only the
 * space above, so the row with the select button can combine it with its own layout.
 */
const styles = StyleSheet.create({
  // The colour of the cover, in both themes.
  bar: { backgroundColor: inks.cream },
  cancel: { height: barHeight },
  // The picture leaves its top free for the bar.
  cover: { marginTop: -barHeight },
  options: { marginTop: Spacing.s6, paddingHorizontal: GridMetrics.paddingSize },
  heading: { marginTop: Spacing.s8 },
  types: { marginTop: Spacing.s4, borderWidth: 1, borderRadius: 13, overflow: 'hidden' },
  type: { flexDirection: 'row', padding: Spacing.s4, paddingBottom: Spacing.s3 },
  typeTexts: { flex: 1, gap: Spacing.s1 },
  selectAll: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s3 },
  day: { marginTop: Spacing.s5, marginBottom: Spacing.s2, marginHorizontal: GridMetrics.marginSize },
  gap: { height: Spacing.s1 },
  list: { paddingBottom: Spacing.s5 },
  publish: { marginTop: Spacing.s2 },
});

/**
 * Carries the single choice along with the page, which is where the dialog takes it from for its
 * own export.
 */
export const PublishShiftsPage = Object.assign(Page, { PublishShiftType });
