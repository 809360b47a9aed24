/*
 * Provides the name, description and privacy fields shared by the channel forms, along with their
 * validation and their conversion to the server's field names. The component holds no state:
 * values come from the form object and edits go back through its update functions. The validators
 * and the conversion are attached to the component, so a form gets all three from one import.
 */
import { StyleSheet, View } from 'react-native';
import { Form } from '#/form/engine/Form';
import { Nork__Form_SwitchInput } from '#/form/fields/Nork__Form_SwitchInput';
import { TextInput } from '#/form/fields/TextInput';
import { t } from '#/i18n/I18n';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Spacing } from '#/ui/theme/Spacing';

export type ChannelInput = { name: string; description: string; isPrivate: boolean };

type Props = {
  form: {
    input: ChannelInput;
    submitting: boolean;
    /**
     * The type is taken from the error helper's first parameter, so the two can't drift apart.
     */
    nameResult: Parameters<typeof Form.getError>[0];
    updateName: (name: string) => void;
    updateDescription: (description: string) => void;
    updateIsPrivate: (isPrivate: boolean) => void;
    blurName: () => void;
    blurDescription: () => void;
  };
  /**
   * Left out, it counts as true. Hiding the switch doesn't remove isPrivate from the input.
   */
  showsPrivacy?: boolean;
};

function Fields({ form, showsPrivacy = true }: Props) {
  const { input, submitting } = form;
  return (
    <>
      <TextInput
        autoFocus
        placeholder={t('new_message_channel_screen.name_placeholder')}
        style={Nork__UI_Text.Internal.Styles.headline}
        value={input.name}
        editable={!submitting}
        error={Form.getError(form.nameResult)}
        onChangeText={form.updateName}
        onBlur={() => form.blurName()}
      />
      <Nork__UI_SeparatorLine marginLeft={0} />
      <TextInput
        multiline
        placeholder={t('description')}
        value={input.description}
        editable={!submitting}
        onChangeText={form.updateDescription}
        onBlur={() => form.blurDescription()}
      />
      <Nork__UI_SeparatorLine marginLeft={0} />
      {showsPrivacy && (
        <View style={styles.privacy}>
          <Nork__Form_SwitchInput
            label={t('new_message_channel_screen.make_private')}
            description={t('new_message_channel_screen.make_private_desc')}
            value={input.isPrivate}
            disabled={submitting}
            onValueChange={form.updateIsPrivate}
          />
        </View>
      )}
    </>
  );
}

const validators = {
  // Only the name can stop a submission here. The other keys are listed as undefined to say that
  // they have no check.
  name: ({ name }: ChannelInput) => Form.Validation.String.nonEmpty(name, t('name')),
  description: undefined,
  isPrivate: undefined,
};

/**
 * A private channel named News becomes displayName News with channelType PRIVATE. The const
 * assertion keeps the channel type as the two literals, where it would otherwise widen to string.
 */
const toWire = ({ name, description, isPrivate }: ChannelInput) =>
  ({ displayName: name, purpose: description, channelType: isPrivate ? 'PRIVATE' : 'OPEN' }) as const;

const styles = StyleSheet.create({ privacy: { marginTop: Spacing.s3 } });

/** What the forms of a new channel and of an existing one have in common. */
export const ChannelFields = Object.assign(Fields, { validators, toWire });
