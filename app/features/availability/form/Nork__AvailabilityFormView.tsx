/*
 * Lays out the fields of an availability entry over a form handle that the screen owns. Values
 * come from `form.input` and changes go back through the handle's updaters, so nothing is saved
 * here. The type, the suggested hours, the date and times, the repetition and the note all act on
 * that one input. The times also decide whether the repetition can be edited.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AvailabilityType } from '#/features/availability/AvailabilityType';
import type { AvailabilityFormHandle } from '#/features/availability/form/AvailabilityForm';
import { AvailabilityInputs } from '#/features/availability/form/AvailabilityInputs';
import { SuggestedTimeBlocks } from '#/features/availability/form/SuggestedTimeBlocks';
import { TextInput } from '#/form/fields/TextInput';
import { NextDayNote } from '#/form/time/NextDayNote';
import { Nork__Form_DateAndTimeInput } from '#/form/time/Nork__Form_DateAndTimeInput';
import { Nork__Form_RecurrenceInput } from '#/form/time/Nork__Form_RecurrenceInput';
import { t } from '#/i18n/I18n';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { KeyboardScrollView } from '#/ui/keyboard/KeyboardScrollView';
import { Nork__UI_KeyboardAccessoryNavigation } from '#/ui/keyboard/Nork__UI_KeyboardAccessoryNavigation';
import { InfoNote } from '#/ui/lists/InfoNote';
import { Nork__UI_InfoRow } from '#/ui/lists/Nork__UI_InfoRow';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme, type ThemeColor } from '#/ui/theme/Theme';

type Props = { form: AvailabilityFormHandle };
type TypeRowProps = { title: string; color: ThemeColor; checked: boolean; onPress: () => void };

/**
 * One color name serves both the ring and the dot inside it, and the dot is drawn only when the
 * row is checked. The role and state make the two rows read as radio buttons to a screen reader.
 */
function TypeRow({ title, color, checked, onPress }: TypeRowProps) {
  const borderColor = Theme.useColor(color);
  return (
    <Nork__UI_TouchableContainer
      touchableType="highlight"
      accessibilityRole="radio"
      accessibilityState={{ checked }}
      onPress={onPress}
    >
      <Nork__UI_TableView.Row
        title={title}
        content="labelOnly"
        accessoryView={
          <View style={[styles.ring, { borderColor }]}>
            {checked && <AvailabilityType.Circle size={14} color={borderColor} />}
          </View>
        }
      />
    </Nork__UI_TouchableContainer>
  );
}

function RepeatRow({ form: { input, submitting, updateRRule } }: Props) {
  // From 22:00 to 00:00 can repeat, because the end is exactly the next day's midnight. From 22:00
  // to 02:00 can't.
  const canRepeat = AvailabilityInputs.canRepeat(input);
  // A stored series of nights goes on, though no other could begin.
  const [isOfNights] = useState(!canRepeat);
  // `isOfNights` is fixed on the first render, so it tells how the entry began and not what it has
  // become. A stored series of nights still shows its rule, but locked. An entry that was moved
  // past midnight shows none, though the form keeps the rule, and it comes back once the times fit
  // in one day again.
  return (
    <Nork__Form_RecurrenceInput
      date={input.fromTime}
      value={canRepeat || isOfNights ? input.rRule : undefined}
      updateValue={updateRRule}
      disabled={!canRepeat || submitting}
      noneText={canRepeat ? undefined : t('disabled')}
      bottomNote={canRepeat ? undefined : t('add_availability_screen.recurring_note')}
    />
  );
}

/** The rows of an entry, the same for adding and for editing. */
export function Nork__AvailabilityFormView({ form }: Props) {
  const { input, submitting } = form;
  // Needed because `input.user` is absent when the entry is for the signed-in user.
  const me = CurrentUserHooks.useCurrentUser();
  // Any other type, one unknown to the app included, shows as unavailable. The input itself keeps
  // that type until a row is pressed.
  const isPreferred = input.type_ === 'PREFERRED_WORKING_TIME';
  // A React element is immutable, so the same one can stand in several places.
  const line = <Nork__UI_SeparatorLine marginLeft={0} />;
  // Turning on "All Day" passes through `withAllDay`, which needs the whole input: 22:00 to 02:00
  // becomes an entry that ends at 23:59 on its first day. The next-day note is left out for
  // all-day entries, whose hours aren't shown as the period.
  return (
    <>
      <KeyboardScrollView contentContainerStyle={{ paddingBottom: Spacing.s5 }}>
        <Nork__UI_InfoRow label={t('employee')} value={(input.user ?? me).name} />
        {line}
        <TypeRow
          title={t('add_availability_screen.unavailable')}
          color="gray"
          checked={!isPreferred}
          onPress={() => form.updateType_('UNAVAILABILITY')}
        />
        <TypeRow
          title={t('add_availability_screen.preferred_working_time')}
          color="green"
          checked={isPreferred}
          onPress={() => form.updateType_('PREFERRED_WORKING_TIME')}
        />
        {line}
        <SuggestedTimeBlocks form={form} />
        <Nork__Form_DateAndTimeInput
          submitting={submitting}
          allDay={input.allDay}
          date={input.date}
          fromTime={input.fromTime}
          toTime={input.toTime}
          updateAllDay={(allDay) => form.updateAllDay(AvailabilityInputs.withAllDay, allDay)}
          updateDate={form.updateDate}
          updateFromTime={form.updateFromTime}
          updateToTime={form.updateToTime}
        />
        {!input.allDay && <NextDayNote from={input.fromTime} to={input.toTime} />}
        {line}
        <RepeatRow form={form} />
        {line}
        <TextInput
          multiline
          scrollEnabled={false}
          placeholder={t('note')}
          value={input.note}
          onChangeText={form.updateNote}
          onBlur={form.blurNote}
          editable={!submitting}
        />
        {line}
        <InfoNote text={t('add_availability_screen.note')} />
      </KeyboardScrollView>
      <Nork__UI_KeyboardAccessoryNavigation />
    </>
  );
}

/**
 * The radius is half of the width, which makes a circle. Inside the two borders 20 points remain,
 * so the centered dot of 14 has 3 points of room on each side.
 */
const styles = StyleSheet.create({
  ring: { width: 24, height: 24, borderRadius: 12, borderWidth: 2, ...NorkStyles.center },
});
