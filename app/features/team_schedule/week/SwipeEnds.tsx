/*
 * Makes the two outermost pages of the pager, which hold no shifts but point to the filter for
 * weeks beyond its range. Both are the same SwipeEnd with another side: a small drawing of the
 * scheduler above a headline and a body text. They sit in a WeekFrame like the other pages, so the
 * day header carries on during a swipe.
 */
import { StyleSheet, View } from 'react-native';
import type { Week } from '#/core/time/WeekMonth';
import { WeekFrame } from '#/features/team_schedule/week/WeekFrame';
import { t } from '#/i18n/I18n';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { PageScrollView } from '#/ui/lists/PageScrollView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { ColorCodes } from '#/ui/theme/ColorCodes';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/**
 * Read once, when the module loads, because the styles at the end are computed then. A later
 * change of the screen's width doesn't reach them.
 */
const { currentScreenWidth, marginSize } = GridMetrics;
const { indigo, amber, emerald } = ColorCodes.colorCodes;
/**
 * One chip per day of the week. Undefined stands for a neutral day, whose gray depends on the
 * theme and so can only be filled in while rendering.
 */
const chips = [indigo, amber, undefined, emerald, indigo, undefined, amber];

/** The top of the scheduler in small, with a ring around its filter button. Drawn, so it follows theme and language. */
function ScheduleFilterImage() {
  const palette = Theme.useColors();
  const ground = { backgroundColor: palette.secondarySystemGroupedBackground };
  // Hidden from screen readers, which would otherwise read out the drawing's title as if it were a
  // real heading.
  return (
    <View aria-hidden style={[styles.frame, ground, NorkStyles.boxBorder(palette.gray)]}>
      <View style={styles.header}>
        <Nork__UI_Text.Headline style={NorkStyles.flex}>{t('planning')}</Nork__UI_Text.Headline>
        <View
          style={[
            styles.ring,
            { borderColor: palette.indigo, backgroundColor: palette.revertButtonBackground },
          ]}
        >
          <Nork__UI_Icon.FilterIcon fill="indigo" stroke="none" width={24} height={14} />
        </View>
      </View>
      <View style={[styles.days, { borderColor: palette.separator }]}>
        {chips.map((color, day) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a day is its place
          <View key={day} style={[styles.chip, { backgroundColor: color ?? palette.gray3 }]} />
        ))}
      </View>
    </View>
  );
}

/**
 * The side becomes part of the translation keys: 'left' reads from `swipe_left_end`, 'right' from
 * `swipe_right_end`. Both groups therefore need a headline and a body.
 */
function SwipeEnd({ week, side }: { week: Week; side: 'left' | 'right' }) {
  const { systemBackground } = Theme.useColors();
  return (
    <WeekFrame week={week}>
      <PageScrollView style={{ backgroundColor: systemBackground }} contentContainerStyle={styles.content}>
        <ScheduleFilterImage />
        <View style={styles.texts}>
          <Nork__UI_Text.Title2 style={[NorkStyles.textCenter, styles.headline]}>
            {t(`shifts_schedule_screen.swipe_${side}_end.headline.advanded_scheduling_available`)}
          </Nork__UI_Text.Title2>
          <Nork__UI_Text.Footnote color="secondaryLabel" style={NorkStyles.textCenter}>
            {t(`shifts_schedule_screen.swipe_${side}_end.body.advanded_scheduling_available`)}
          </Nork__UI_Text.Footnote>
        </View>
      </PageScrollView>
    </WeekFrame>
  );
}

/** The pager's first page: older weeks are reached through the filter. */
export const Nork__ShiftsScheduleScreen_SwipeLeftEnd = ({ week }: { week: Week }) => (
  <SwipeEnd week={week} side="left" />
);

/**
 * The counterpart on the pager's last page, for the weeks after it.
 */
export const Nork__ShiftsScheduleScreen_SwipeRightEnd = ({ week }: { week: Week }) => (
  <SwipeEnd week={week} side="right" />
);

/**
 * The frame keeps a core twice as wide as high and adds the same margin to both: on a screen 390
 * wide, 260 by 130 plus two `s2` each way. The ring's radius is half its side, which makes it a
 * circle, and the chips share the row equally through `flex`.
 */
const styles = StyleSheet.create({
  content: { ...NorkStyles.center, flexGrow: 1, paddingHorizontal: marginSize, paddingVertical: Spacing.s6 },
  frame: {
    width: (currentScreenWidth * 2) / 3 + 2 * Spacing.s2,
    height: currentScreenWidth / 3 + 2 * Spacing.s2,
    padding: Spacing.s4,
    gap: Spacing.s3,
    borderRadius: 13,
  },
  header: { flexDirection: 'row', alignItems: 'center' },
  ring: { ...NorkStyles.center, width: 44, height: 44, borderRadius: 22, borderWidth: 2 },
  days: {
    ...NorkStyles.flexRow,
    gap: Spacing.s1,
    paddingTop: Spacing.s3,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  chip: { flex: 1, borderRadius: 5, opacity: 0.35 },
  texts: { paddingVertical: Spacing.s8, gap: Spacing.s3 },
  headline: { marginTop: Spacing.s6 },
});
