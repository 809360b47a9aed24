/*
 * Draws one shift as a pressable card with an avatar, the position, the assignee's name or an
 * open-shift label, the times and a check mark. It keeps no selection of its own: `selected` comes
 * from the parent and drives both the check mark and the accessibility state, while a press only
 * calls `onPress`. The tick therefore changes only when the parent passes a new `selected`.
 */
import { StyleSheet, View } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import { Nork__UI_ShiftInfoRow } from '#/features/shifts/Nork__UI_ShiftInfoRow';
import { ShiftFacts } from '#/features/shifts/ShiftFacts';
import type { Shift } from '#/graphql/fragments/shifts.generated';
import { t } from '#/i18n/I18n';
import { Nork__UI_CircleCheckMark } from '#/ui/controls/Nork__UI_CircleCheckMark';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { ColorCodes } from '#/ui/theme/ColorCodes';
import { ColorTools } from '#/ui/theme/ColorTools';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Footnote, Headline, Body } = Nork__UI_Text;

type Props = { shift: Shift; onPress: () => void; selected: boolean };

/** A shift as a card that can be ticked. */
export function ShiftRowItem({ shift, onPress, selected }: Props) {
  const { group, assignee, jobSite } = shift;
  // The `null` must come after the spread: it hides the shift's own colour from the hook, which
  // still gets the other fields.
  const color = ColorCodes.useShiftColor({ ...shift, color: null });
  // The tint is kept in a variable because the position's text is fitted to it below, and not to
  // the plain system background.
  const ground = ColorTools.blend(color, 0.1, Theme.useColors().systemBackground);
  const times = Nork__UI_ShiftInfoRow.useTimeRange(shift);
  return (
    <Nork__UI_TouchableContainer
      touchableType="highlight"
      accessibilityRole="checkbox"
      accessibilityState={{ checked: selected }}
      onPress={onPress}
      style={styles.touchable}
    >
      <View style={[styles.card, { backgroundColor: ground }]}>
        <Nork__UI_AvatarCircle size={36} imageUrl={assignee?.avatarUrl} name={assignee?.name ?? ''} />
        <View style={styles.texts}>
          <Footnote style={{ color: ColorTools.readableOn(color, ground) }}>
            {ShiftFacts.positionName(group)}
          </Footnote>
          <Headline style={styles.name}>
            {assignee
              ? SharedUtils.StringEx.truncate(assignee.name)
              : t('shifts_date_details_screen.open_shift')}
          </Headline>
          <Body>{jobSite ? `${times} ${t('at')} ${jobSite.name}` : times}</Body>
        </View>
        <Nork__UI_CircleCheckMark checked={selected} />
      </View>
    </Nork__UI_TouchableContainer>
  );
}

/**
 * `flex: 1` on `texts` takes the width left over, which pushes the check mark to the far edge. The
 * touchable repeats the card's radius of 8, so that their corners match.
 */
const styles = StyleSheet.create({
  touchable: { borderRadius: 8, marginHorizontal: GridMetrics.marginSize },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 8,
    paddingHorizontal: Spacing.s4,
    paddingVertical: Spacing.s3,
  },
  texts: { flex: 1, gap: Spacing.s1, marginLeft: GridMetrics.gutterSize },
  name: { fontWeight: '600' },
});
