/*
 * Runs a complete form: fields, validation, sending and the resulting status. The form object made
 * from MemberForm holds the input, gives each field its update function and validation result, and
 * calls the async handler on submit. The fields read input and write through those updates, and
 * are locked while a submission is under way. Below the buttons the status and the JSON of each
 * send are listed.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Form } from '#/form/engine/Form';
import { Nork__Form_SwitchInput } from '#/form/fields/Nork__Form_SwitchInput';
import { PhoneField, type PhoneNumber } from '#/form/fields/PhoneField';
import { PhoneNumberInput } from '#/form/fields/PhoneNumberInput';
import { TextInput } from '#/form/fields/TextInput';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

/**
 * The shape of the form's input. Its keys must match those of the validators below.
 */
type MemberInput = {
  name: string;
  phone: PhoneNumber;
  /**
   * Several entries with a single text each. The form here appends entries and doesn't remove or
   * reorder them, so an entry keeps its index.
   */
  notes: readonly { text: string }[];
  isManager: boolean;
};

/**
 * Two calls, because TypeScript can't take one type argument explicitly and infer the rest in the
 * same call: the first fixes the input type, the second infers from the validators. The names used
 * on the form follow from the keys: name goes with updateName and nameResult, while the entry name
 * 'note' with its field text goes with addNote, updateNoteText and noteTextResult. Renaming a key
 * means renaming those uses.
 */
const MemberForm = Form.Make<MemberInput>()({
  name: ({ name }) => Form.Validation.String.nonEmpty(name, t('name')),
  // The phone is checked as a whole, country and number together, which is why both handlers below
  // update the same field. Each copies the phone and replaces one half: typing " 912 " stores 912
  // after the trim and keeps the country VN.
  phone: ({ phone }) => PhoneField.validate(phone),
  notes: {
    entry: 'note',
    fields: { text: ({ notes }, index) => Form.Validation.String.nonEmpty(notes[index]?.text ?? '') },
  },
  isManager: undefined,
});

/** Answers after a second; every other time with a failure. */
export function GalleryWholeForm() {
  // One JSON string per finished send. Its length also decides the outcome of the next one.
  const [sent, setSent] = useState<string[]>([]);
  // The form starts with one empty note, so a note field is there before any is added. The handler
  // receives the output of the form, not the raw input.
  const form = MemberForm.useForm(
    { name: '', phone: { countryCode: 'VN', rawNumber: '' }, notes: [{ text: '' }], isManager: false },
    async (output, { notifyOnSuccess }) => {
      // Holds the submission open for a second, long enough to see the loading button and the
      // locked fields.
      await new Promise((resolve) => setTimeout(resolve, 1000));
      // Uses the updater form, so the new line is added to the latest list even though a second
      // has passed since the handler began.
      setSent((before) => [...before, JSON.stringify(output)]);
      // Reads sent as the handler's render captured it, without the line just added. On the first
      // send the length is 0 and success isn't reported; on the second it is 1 and success is
      // reported; on the third it is 2 and it isn't.
      if (sent.length % 2 === 1) notifyOnSuccess();
    },
  );
  const { input, submitting } = form;
  return (
    <View>
      <Nork__UI_TableView.Section>
        <TextInput
          placeholder={t('name')}
          value={input.name}
          onChangeText={form.updateName}
          editable={!submitting}
          error={Form.getError(form.nameResult)}
        />
        <PhoneNumberInput
          defaultCode={input.phone.countryCode}
          defaultValue={input.phone.rawNumber}
          disabled={submitting}
          onChangeText={(text) =>
            form.updatePhone(
              ({ phone, ...rest }, rawNumber) => ({ ...rest, phone: { ...phone, rawNumber } }),
              text.trim(),
            )
          }
          onChangeCountry={({ cca2 }) =>
            form.updatePhone(
              ({ phone, ...rest }, countryCode) => ({ ...rest, phone: { ...phone, countryCode } }),
              cca2,
            )
          }
          error={Form.getError(form.phoneResult)}
        />
        {input.notes.map(({ text }, index) => (
          <TextInput
            // biome-ignore lint/suspicious/noArrayIndexKey: the notes have nothing else to be told apart by
            key={index}
            placeholder={t('note')}
            value={text}
            onChangeText={(next) => form.updateNoteText(index, next)}
            editable={!submitting}
            error={Form.getError(form.noteTextResult(index))}
          />
        ))}
        <Nork__Form_SwitchInput
          label="Manager"
          value={input.isManager}
          onValueChange={form.updateIsManager}
          disabled={submitting}
        />
      </Nork__UI_TableView.Section>
      <View style={{ margin: 16, gap: 12 }}>
        <Nork__UI_Button.PrimaryButton text={t('save')} onPress={form.submit} loading={submitting} />
        <Nork__UI_Button.PrimaryButton
          text="Add a note"
          textColor="indigo"
          backgroundColor="gray6"
          onPress={() => form.addNote({ text: '' })}
        />
        <Nork__UI_Text.Footnote color="secondaryLabel">
          {[form.status.kind, ...sent].join('\n')}
        </Nork__UI_Text.Footnote>
      </View>
    </View>
  );
}
