/*
 * Lays out the name, colour and members for both the new and the edit screen. It keeps no state of
 * its own: values, errors and update functions come from `form`, and the Save button goes into the
 * navigation header. While the form submits, that button is loading and the name cannot be edited.
 */
import { StyleSheet, View } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import type { GroupForm } from '#/features/people/positions/form/GroupForm';
import { Nork__GroupFormView_UsersList } from '#/features/people/positions/form/Nork__GroupFormView_UsersList';
import { Form } from '#/form/engine/Form';
import { PositionColorButton } from '#/form/fields/PositionColorButton';
import { TextInput } from '#/form/fields/TextInput';
import { t } from '#/i18n/I18n';
import { useHeader } from '#/navigation/api/useHeader';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { KeyboardScrollView } from '#/ui/keyboard/KeyboardScrollView';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Spacing } from '#/ui/theme/Spacing';

/**
 * Derived from GroupForm, so a field added there is known here without a second type to maintain.
 */
type Props = { form: ReturnType<typeof GroupForm.useForm> };

/**
 * There is no palette to choose from: each tap stores whatever SharedUtils.Fun.color() returns.
 */
const ColorButton = ({ form }: Props) => (
  <View style={styles.color}>
    <PositionColorButton.Plain
      color={form.input.color}
      size={24}
      onPress={() => form.updateColor(SharedUtils.Fun.color())}
    />
  </View>
);

function GroupFormView({ form }: Props) {
  useHeader({ right: <Nork__UI_Button.SaveButton onPress={form.submit} loading={form.submitting} /> });
  return (
    <KeyboardScrollView>
      <TextInput
        value={form.input.name}
        onChangeText={form.updateName}
        onBlur={form.blurName}
        placeholder={t('company_management_new_group_screen.name_placeholder')}
        autoFocus
        editable={!form.submitting}
        error={Form.getError(form.nameResult)}
        style={Nork__UI_Text.Internal.Styles.headline}
        renderIcon={() => <ColorButton form={form} />}
      />
      <Nork__UI_SeparatorLine />
      <Nork__GroupFormView_UsersList users={form.input.users} onSelect={form.updateUsers} />
    </KeyboardScrollView>
  );
}

const styles = StyleSheet.create({ color: { marginRight: Spacing.s3 } });

/**
 * Attaches the parts to the component, so that another form can show the colour button or the
 * members without the name field.
 */
export const Nork__GroupFormView = Object.assign(GroupFormView, {
  ColorButton,
  UsersList: Nork__GroupFormView_UsersList,
});
