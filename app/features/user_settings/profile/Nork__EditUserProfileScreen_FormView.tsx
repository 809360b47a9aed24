/*
 * Draws the fields of the profile from the form's input and sends edits back through the form's
 * update functions. Birthday and positions are rows that open a picker, while the kiosk code can
 * only be read. Photo, text and phone inputs are disabled during a save. Birthdays are calendar
 * days in the form and dates in the picker, so they are converted on the way in and on the way
 * out.
 */
import { subYears } from 'date-fns';
import { StyleSheet, View } from 'react-native';
import { CalendarDay } from '#/core/time/CalendarDay';
import { DateFormat } from '#/core/time/DateFormat';
import type { EditUserProfileForm, ProfileInput } from '#/features/user_settings/profile/EditUserProfileForm';
import { ProfilePhotoSelect } from '#/features/user_settings/profile/ProfilePhotoSelect';
import { Form } from '#/form/engine/Form';
import { Nork__Form_RowItem } from '#/form/fields/Nork__Form_RowItem';
import type { PhoneNumber } from '#/form/fields/PhoneField';
import { PhoneNumberInput } from '#/form/fields/PhoneNumberInput';
import { TextInput } from '#/form/fields/TextInput';
import { Nork__Form_GroupsSelect } from '#/form/pickers/Nork__Form_GroupsSelect';
import { t } from '#/i18n/I18n';
import { PolicyHooks } from '#/session/PolicyHooks';
import { KeyboardScrollView } from '#/ui/keyboard/KeyboardScrollView';
import { Nork__UI_KeyboardAccessoryNavigation } from '#/ui/keyboard/Nork__UI_KeyboardAccessoryNavigation';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Theme } from '#/ui/theme/Theme';

/**
 * Limits the birthday wheel: on 10 June 2024 the latest day it offers is 10 June 2008.
 */
const youngestAge = 16;
/** Where the wheel of a birthday that isn't known begins. */
const typicalAge = 30;

/**
 * The value is finished text, so the caller has to supply the wording for an empty one. Giving
 * onPress makes the row touchable and also picks its background, which keeps look and behaviour in
 * step. The accessory is a separate choice: the birthday row can be pressed but has none.
 */
type RowProps = { label: string; value: string; onPress?: () => void; showAccessory?: boolean };

/** Without `onPress` it is greyed. */
function ValueRow({ label, value, onPress, showAccessory = false }: RowProps) {
  const { systemBackground, secondarySystemBackground } = Theme.useColors();
  return (
    <View style={{ backgroundColor: onPress ? systemBackground : secondarySystemBackground }}>
      <Nork__Form_RowItem
        label={label}
        renderValue={() => (
          <Nork__UI_Text.Body color="secondaryLabel" style={styles.value}>
            {value}
          </Nork__UI_Text.Body>
        )}
        onPress={onPress}
        touchable={onPress !== undefined}
        showAccessory={showAccessory}
      />
    </View>
  );
}

/**
 * The number and the country are edited separately, and each reports only its own half. Merging
 * the change over the current phone keeps the other half: "US" with "123", changed by the country
 * "CA", becomes "CA" with "123". The storedPhone is carried along unchanged, because validation
 * compares the phone with it to tell whether it was touched.
 */
const withPhone = (input: ProfileInput, change: Partial<PhoneNumber>): ProfileInput => ({
  ...input,
  phone: { ...input.phone, ...change },
});

/**
 * Here isOwn affects nothing but the autofill of the address. Whether positions can be changed
 * depends on a policy, not on whose profile it is.
 */
type Props = { form: ReturnType<typeof EditUserProfileForm.useForm>; userName: string; isOwn: boolean };

/** The fields of a profile, one's own or a member's. */
export function Nork__EditUserProfileScreen_FormView({ form, userName, isOwn }: Props) {
  const { input, submitting } = form;
  const { systemBackground } = Theme.useColors();
  // Without this permission the positions row gets no onPress, so the groups stay visible but
  // their picker can't be opened. That holds for one's own profile too.
  const canEditPositions = PolicyHooks.useNorkGeneralPolicy()('People_Manage');
  // An unknown birthday stays undefined instead of getting a default here. The row can then say
  // that it is not set, while the wheel alone falls back to a day typicalAge years ago.
  const birthday = input.birthday === undefined ? undefined : CalendarDay.toDate(input.birthday);
  // Worked out from the current time at each render. The fallback day of the wheel lies 30 years
  // back and so before this limit of 16 years; typicalAge has to stay above youngestAge for that
  // to hold.
  const latestBirthday = subYears(new Date(), youngestAge);
  // The keyboard's navigation bar is a sibling of the scroll view, so it doesn't scroll away with
  // the fields. Phone text is trimmed before it reaches the form, so blanks around a number don't
  // count as a change. Group names are joined with commas, and an empty list gives "", which the
  // row replaces by the text for none.
  return (
    <View style={NorkStyles.flex}>
      <KeyboardScrollView showsVerticalScrollIndicator={false}>
        <ProfilePhotoSelect
          userName={userName}
          photo={input.avatarUrl}
          onPhotoPick={form.updateAvatarUrl}
          disabled={submitting}
        />
        <Nork__UI_TableView.Section
          separatorMarginLeft={0}
          containerStyle={{ backgroundColor: systemBackground }}
        >
          <TextInput
            placeholder={t('first_name')}
            autoCapitalize="words"
            autoFocus
            value={input.firstName}
            onChangeText={form.updateFirstName}
            onBlur={form.blurFirstName}
            editable={!submitting}
            error={Form.getError(form.firstNameResult)}
          />
          <TextInput
            placeholder={t('last_name')}
            autoCapitalize="words"
            value={input.lastName}
            onChangeText={form.updateLastName}
            onBlur={form.blurLastName}
            editable={!submitting}
          />
          <TextInput
            placeholder={t('email')}
            value={input.email}
            onChangeText={form.updateEmail}
            onBlur={form.blurEmail}
            // This phone's own address is no help with a member's.
            autoComplete={isOwn ? 'email' : 'off'}
            autoCapitalize="none"
            keyboardType="email-address"
            autoCorrect={false}
            editable={!submitting}
            error={Form.getError(form.emailResult)}
          />
          <PhoneNumberInput
            defaultCode={input.phone.countryCode}
            defaultValue={input.phone.rawNumber}
            onChangeText={(text) => form.updatePhone(withPhone, { rawNumber: text.trim() })}
            onChangeCountry={({ cca2 }) => form.updatePhone(withPhone, { countryCode: cca2 })}
            disabled={submitting}
            error={Form.getError(form.phoneResult)}
          />
          <Form.DateTimePickerRow
            mode="date"
            date={birthday ?? subYears(new Date(), typicalAge)}
            maximumDate={latestBirthday}
            onDateChange={(date) => form.updateBirthday(CalendarDay.of(date))}
            renderRow={(_, toggle) => (
              <ValueRow
                label={t('birthday')}
                value={birthday ? DateFormat.formatDate(birthday) : t('not_set')}
                onPress={toggle}
              />
            )}
          />
          <Nork__Form_GroupsSelect
            value={input.groups}
            onSelect={form.updateGroups}
            display={(open) => (
              <ValueRow
                label={t('position_plural')}
                value={input.groups.map(({ name }) => name).join(', ') || t('none')}
                onPress={canEditPositions ? open : undefined}
                showAccessory={canEditPositions}
              />
            )}
          />
          <ValueRow label={t('kiosk_pin_code')} value={input.kioskPinCode || t('none')} />
        </Nork__UI_TableView.Section>
      </KeyboardScrollView>
      <Nork__UI_KeyboardAccessoryNavigation />
    </View>
  );
}

/**
 * Puts the value at the right edge of its space, away from the label.
 */
const styles = StyleSheet.create({ value: { textAlign: 'right' } });
