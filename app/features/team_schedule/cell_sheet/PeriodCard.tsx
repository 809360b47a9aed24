/*
 * Draws the card that leave and availability rows share: a tinted box with an optional hatch, a
 * coloured strip, a title, the period and its duration. The caller supplies the title, colour,
 * minutes and what a press opens; the card adds the closing of the sheet by clearing the cell in
 * the store.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import { ZonedTime } from '#/core/time/ZonedTime';
import { buildLeaveTimeInfo } from '#/features/leave_requests/buildLeaveTimeInfo';
import { DaysDuration } from '#/form/time/DaysDuration';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Illustrations } from '#/ui/illustrations/Illustrations';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/**
 * The cell sheet multiplies this by its number of entries, so it must match the height at which a
 * card is really drawn.
 */
const height = 92;

type Props = {
  /**
   * The instants come with the zone in which they are to be read.
   */
  period: { from: Date; to: Date; timezone: string; allDay: boolean };
  title: string;
  color: 'secondaryLabel' | 'green';
  isHatched?: boolean;
  /**
   * Supplied by the caller, since leave brings its own total while availability is computed from
   * its span.
   */
  minutes: number;
  /** Whether a period of several days also says its minutes. */
  withTotal: boolean;
  disabled: boolean;
  onPress: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A row for leave, unavailability or preferred time. A press also closes the cell sheet. */
function Card({ period, title, color, isHatched, minutes, withTotal, onPress, ...row }: Props) {
  const dispatch = AppStore.useDispatch();
  // The opacity below divides by 0.6 for grey to make up for its transparency: a plain grey card
  // gets 0.1 / 0.6, about 0.17, a hatched one about 0.12, and a plain green one 0.1.
  const tint = Theme.useColor(color);
  // The grey is see-through already.
  const opacity = (isHatched ? 0.07 : 0.1) / (color === 'green' ? 1 : 0.6);
  // Both ends are shifted to the record's own zone, so the card shows the day and hour valid
  // there, whatever zone the device is in. The shifted dates serve for display only; the instants
  // stay in `period`.
  const from = ZonedTime.utcToZonedTime(period.from, period.timezone);
  const to = ZonedTime.utcToZonedTime(period.to, period.timezone);
  return (
    <Nork__UI_TouchableContainer
      touchableType="highlight"
      disabled={row.disabled}
      onPress={() => {
        // The caller's navigation runs first, then the store is cleared, which closes the sheet.
        onPress();
        dispatch(AppAction.Scheduling.SetBottomSheetData(undefined));
      }}
    >
      <GridLayout.Row style={row.containerStyle}>
        <View style={styles.box}>
          <View style={[StyleSheet.absoluteFill, { backgroundColor: tint, opacity }]} />
          {isHatched && (
            <View style={styles.hatch}>
              <Illustrations.UnavailabilityCell width="100%" height="100%" />
            </View>
          )}
          <View style={[styles.strip, { backgroundColor: tint }]} />
          <View style={styles.texts}>
            <Nork__UI_Text.Footnote color={color}>{title}</Nork__UI_Text.Footnote>
            {buildLeaveTimeInfo(from, to, period.allDay)}
            <Nork__UI_Text.Body color="secondaryLabel">
              {DaysDuration.totalDurationShortText(from, to, minutes, withTotal)}
            </Nork__UI_Text.Body>
          </View>
        </View>
      </GridLayout.Row>
    </Nork__UI_TouchableContainer>
  );
}

/**
 * Tint and hatch fill the box absolutely, so `overflow: 'hidden'` is what clips them to the
 * rounded corners. The height is a minimum, and longer texts can stretch the card.
 */
const styles = StyleSheet.create({
  box: { flex: 1, flexDirection: 'row', minHeight: height, borderRadius: 8, overflow: 'hidden' },
  hatch: { ...StyleSheet.absoluteFill, opacity: 0.3 },
  strip: { width: 8, borderTopLeftRadius: 4, borderBottomLeftRadius: 4 },
  texts: { flex: 1, justifyContent: 'center', gap: 2, padding: Spacing.s2, paddingLeft: Spacing.s3 },
});

/**
 * The height travels with the component, so the sheet can size itself before any card is laid out.
 */
export const PeriodCard = Object.assign(Card, { height });
