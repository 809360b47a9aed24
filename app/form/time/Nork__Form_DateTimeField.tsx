/*
 * Lays a modal sheet for choosing a day over a field that the caller draws, and gives the caller
 * the function that opens it. A shortcut reports its date at once, while the wheel's date is
 * stored here until Done hands it over. Both ways end in `pick`, which reports and then closes.
 * Cancel, the backdrop and the back action close without reporting.
 */
import { addDays } from 'date-fns';
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { SlideInDown } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DateTimePicker } from '#/form/time/DateTimePicker';
import { useAfterWheels } from '#/form/time/useAfterWheels';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { reach } from '#/ui/controls/reach';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { ModalLayer } from '#/ui/overlays/ModalLayer';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Body, Headline, LargeTitle, Title3 } = Nork__UI_Text;
const { columnSize, gutterSize } = GridMetrics;

type Pick = (date: Date) => void;

type Props = {
  /** Draws the field, and opens the sheet with the function it gets. */
  render: (toggle: () => void) => ReactNode;
  title?: string;
  /**
   * Called for a shortcut or for Done, before the sheet closes. The field itself gets no date from
   * here, so a caller that wants to show the choice keeps it and draws it in `render`.
   */
  onDatePick?: Pick;
};

/** A date, picked from a sheet that offers the next days with one press. */
export function Nork__Form_DateTimeField({ render, title, onDatePick = () => {} }: Props) {
  const [isOpen, setOpen] = useState(false);
  // The wheel's date begins at the moment of mounting and is held outside the sheet, so it
  // outlasts a closing. A shortcut reports its own date and leaves this one as it is.
  const [date, setDate] = useState(() => new Date());
  const toggle = () => setOpen(!isOpen);
  // Must run only while the sheet is open, because `toggle` flips the state rather than setting it
  // to closed.
  const pick: Pick = (picked) => {
    onDatePick(picked);
    toggle();
  };
  const finish = useAfterWheels(() => {
    // With the sheet already closed, by Cancel for instance, `pick` would report a date that
    // nobody confirmed, and its `toggle` would open the sheet again.
    if (isOpen) pick(date);
  });
  const { navigationBackground, systemBackground } = Theme.useColors();
  // Becomes padding inside the coloured view, so the background reaches the screen's edge while
  // the wheel stays clear of it.
  const { bottom } = useSafeAreaInsets();
  // The backdrop comes before the sheet, so the sheet lies on top and a press on it doesn't reach
  // the closing button behind.
  return (
    <>
      {render(toggle)}
      <ModalLayer isShown={isOpen} onBack={toggle} animation="fade">
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('close')}
          onPress={toggle}
          style={[StyleSheet.absoluteFill, styles.backdrop]}
        />
        <Animated.View entering={SlideInDown.duration(250)} style={styles.sheet}>
          <View {...reach.onOpening}>
            <GridLayout.Row style={[styles.header, { backgroundColor: navigationBackground }]}>
              <Nork__UI_Button.CancelButton onPress={toggle} />
              {title !== undefined && <Headline accessibilityRole="header">{title}</Headline>}
              <Nork__UI_Button.DoneButton onPress={finish} />
            </GridLayout.Row>
            <View style={{ backgroundColor: systemBackground, paddingBottom: bottom }}>
              <Shortcuts onPick={pick} />
              <View style={styles.wheel}>
                <DateTimePicker mode="date" date={date} onDateChange={setDate} textColor="label" />
              </View>
            </View>
          </View>
        </Animated.View>
      </ModalLayer>
    </>
  );
}

function Shortcuts({ onPick }: { onPick: Pick }) {
  // Read anew on each render, and all three dates keep its time of day. On 30 January the boxes
  // show 30, 31 and 6, since `addDays` runs over the month's end.
  const now = new Date();
  return (
    <>
      <GridLayout.Row style={styles.shortcuts}>
        <Shortcut label={t('today')} date={now} onPick={onPick} />
        <Shortcut label={t('tomorrow')} date={addDays(now, 1)} onPick={onPick} />
        <Shortcut label={t('next_week')} date={addDays(now, 7)} onPick={onPick} />
      </GridLayout.Row>
      <Nork__UI_SeparatorLine marginLeft={0} />
      <GridLayout.Row style={styles.customDate}>
        <Title3>{t('form.date_time_field.date_picker_title')}</Title3>
      </GridLayout.Row>
    </>
  );
}

function Shortcut({ label, date, onPick }: { label: string; date: Date; onPick: Pick }) {
  const { indigo, gray5 } = Theme.useColors();
  return (
    <Nork__UI_TouchableContainer
      onPress={() => onPick(date)}
      style={[styles.box, { backgroundColor: gray5 }]}
    >
      <View style={[styles.band, { backgroundColor: indigo }]}>
        <Body color="white" style={NorkStyles.textCenter}>
          {label}
        </Body>
      </View>
      <LargeTitle style={styles.day}>{date.getDate()}</LargeTitle>
    </Nork__UI_TouchableContainer>
  );
}

/**
 * The automatic top margin pushes the sheet to the bottom. A box spans two grid columns and the
 * gutter between them, and hides its overflow so that the band follows the rounded corners.
 */
const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  sheet: { marginTop: 'auto' },
  header: {
    alignItems: 'center',
    justifyContent: 'space-between',
    borderTopLeftRadius: 13,
    borderTopRightRadius: 13,
    paddingTop: Spacing.s4,
    paddingBottom: Spacing.s3,
  },
  shortcuts: { justifyContent: 'space-between', paddingVertical: Spacing.s6 },
  box: { width: 2 * columnSize + gutterSize, borderRadius: 8, overflow: 'hidden' },
  // As high as that of the longest label, which may need two lines.
  band: {
    flexGrow: 1,
    justifyContent: 'center',
    paddingHorizontal: Spacing.s2,
    paddingVertical: Spacing.s1,
  },
  day: { ...NorkStyles.textCenter, paddingHorizontal: Spacing.s2, paddingBottom: Spacing.s2 },
  customDate: { paddingTop: Spacing.s7, paddingBottom: Spacing.s3 },
  wheel: { alignItems: 'center' },
});
