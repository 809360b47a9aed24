/*
 * Renders the inputs for a person as one table section. Values, errors and the submitting state
 * come from the form passed in, and changes go back through its update functions. The component
 * itself keeps just the refs by which the return key leads from name to email to phone, where it
 * submits the form.
 */
import { useRef } from 'react';
import type { AccountForm } from '#/features/sign_up/founder/AccountForm';
import { Form } from '#/form/engine/Form';
import type { PhoneNumber } from '#/form/fields/PhoneField';
import { PhoneNumberInput } from '#/form/fields/PhoneNumberInput';
import type { TextFieldHandle } from '#/form/fields/TextField';
import { TextInput } from '#/form/fields/TextInput';
import { t } from '#/i18n/I18n';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';

/**
 * Takes its type from AccountForm, so a change to that form's fields shows up here as a type
 * error.
 */
type Props = { form: ReturnType<typeof AccountForm.useForm>; autoFocus?: boolean };

/** Name, e-mail address and phone number of somebody who signs up. */
export function PersonFields({ form, autoFocus }: Props) {
  const { name, email, phone } = form.input;
  const emailField = useRef<TextFieldHandle>(null);
  const phoneField = useRef<TextFieldHandle>(null);
  // Replaces one part of the phone and keeps the rest: a change of { countryCode } leaves
  // rawNumber as it was. The updater builds on the input it is handed, not on the phone of this
  // render.
  const changePhone = (change: Partial<PhoneNumber>) =>
    form.updatePhone(
      (input, part: Partial<PhoneNumber>) => ({ ...input, phone: { ...input.phone, ...part } }),
      change,
    );
  // With submitBehavior set to submit, the return key does not blur the field, so the keyboard
  // stays up while the focus moves on. The phone input is given only starting values, unlike the
  // two text inputs, whose text is controlled by the form.
  return (
    <Nork__UI_TableView.Section separatorMarginLeft={0}>
      <TextInput
        value={name}
        onChangeText={form.updateName}
        onBlur={form.blurName}
        error={Form.getError(form.nameResult)}
        editable={!form.submitting}
        placeholder={t('full_name')}
        accessibilityLabel={t('full_name')}
        autoComplete="name"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => emailField.current?.focus()}
        autoCapitalize="words"
        autoFocus={autoFocus}
      />
      <TextInput
        ref={emailField}
        value={email}
        onChangeText={form.updateEmail}
        onBlur={form.blurEmail}
        error={Form.getError(form.emailResult)}
        editable={!form.submitting}
        placeholder={t('email')}
        accessibilityLabel={t('email')}
        autoComplete="email"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => phoneField.current?.focus()}
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
      />
      <PhoneNumberInput
        ref={phoneField}
        returnKeyType="go"
        onSubmitEditing={form.submit}
        defaultCode={phone.countryCode}
        defaultValue={phone.rawNumber}
        onChangeText={(text) => changePhone({ rawNumber: text.trim() })}
        onChangeCountry={({ cca2 }) => changePhone({ countryCode: cca2 })}
        error={Form.getError(form.phoneResult)}
        disabled={form.submitting}
      />
    </Nork__UI_TableView.Section>
  );
}
