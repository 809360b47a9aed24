/*
 * Draws the upper part of the page of an offer or a swap: the headline with its note, a card with
 * the shift, and an arrow with the sentence that introduces the receivers. It loads nothing
 * itself; the shift, the requester and the press handler come from its props. `kind` affects only
 * that last sentence.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { placeOf } from '#/features/shift_requests/ShiftSummary';
import { TradeCard } from '#/features/shift_requests/TradeCard';
import { DateAndTime } from '#/features/shifts/DateAndTime';
import type { FullShift, Shift } from '#/graphql/fragments/shifts.generated';
import type { User } from '#/graphql/fragments/users.generated';
import { t } from '#/i18n/I18n';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { Nork__UI_RowItem } from '#/ui/lists/Nork__UI_RowItem';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { ColorCodes } from '#/ui/theme/ColorCodes';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Title2, Footnote } = Nork__UI_Text;

/**
 * These words become part of a translation key: 'offer' leads to
 * `shift_offer_details_screen.receivers_desc`. A new or renamed kind needs a key to match.
 */
export type TradeKind = 'offer' | 'swap';

type Props = {
  kind: TradeKind;
  headline: string;
  /** Between the headline and the card. */
  note: ReactNode;
  shift: Shift | FullShift;
  /**
   * Without a requester the card has no avatar and starts with the date and time.
   */
  requester?: User;
  /**
   * When this is left out, `TradeCard` renders its content without a touchable container.
   */
  onPressShift?: () => void;
};

/** The shift that somebody gives away, down to the words that lead to the receivers. */
export function TradeOverview({ kind, headline, note, shift, requester, onPressShift }: Props) {
  const { gray6 } = Theme.useColors();
  // The copy overrides the shift's own colour with null, so the hook has to choose without it; the
  // shift itself isn't changed. The result colours the dot beside the place, which is drawn only
  // if the shift has a group.
  const backgroundColor = ColorCodes.useShiftColor({ ...shift, color: null });
  return (
    <>
      <View style={styles.top}>
        <Title2 accessibilityRole="header" style={styles.text}>
          {headline}
        </Title2>
        {note}
      </View>
      <TradeCard onPress={onPressShift}>
        {requester && (
          <View style={styles.avatar}>
            <Nork__UI_AvatarCircle size={72} imageUrl={requester.avatarUrl} name={requester.name} />
          </View>
        )}
        <DateAndTime shift={shift} />
        <Nork__UI_RowItem
          hasSeparator={false}
          containerStyle={styles.place}
          renderLeftIcon={() => shift.group && <View style={[styles.dot, { backgroundColor }]} />}
          renderBody={() => <Footnote>{placeOf(shift)}</Footnote>}
        />
      </TradeCard>
      <View style={styles.bottom}>
        <Nork__UI_Icon.ArrowUpArrowDownIcon width={40} height={32} fill="tertiaryLabel" stroke="none" />
        <View style={[styles.pill, { backgroundColor: gray6 }]}>
          <Footnote color="secondaryLabel">{t(`shift_${kind}_details_screen.receivers_desc`)}</Footnote>
        </View>
      </View>
    </>
  );
}

/**
 * The dot is a circle because its radius of 10 is half its side of 20. The pill's radius of 100 is
 * far more than half the height of a line of text, which makes its ends fully round.
 */
const styles = StyleSheet.create({
  top: {
    alignItems: 'center',
    gap: Spacing.s3,
    paddingHorizontal: GridMetrics.marginSize,
    paddingVertical: Spacing.s4,
  },
  text: { textAlign: 'center' },
  avatar: { alignItems: 'center', paddingTop: Spacing.s4 },
  place: { minHeight: 54, alignItems: 'center' },
  dot: { width: 20, height: 20, borderRadius: 10 },
  bottom: { alignItems: 'center', gap: Spacing.s3, paddingVertical: Spacing.s4 },
  pill: { borderRadius: 100, paddingHorizontal: Spacing.s4, paddingVertical: Spacing.s2 },
});
