import { StyleSheet, View } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import type { GroupForm } from '#/features/people/positions/form/GroupForm';
import { Nork__GroupFormView_UsersList } from '#/features/people/positions/form/Nork__GroupFormView_UsersList';
import { Form } from '#/form/engine/Form';
import { TextInput } from '#/form/fields/TextInput';
import { t } from '#/i18n/I18n';
import { useHeader } from '#/navigation/api/useHeader';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { KeyboardScrollView } from '#/ui/keyboard/KeyboardScrollView';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

type Props = { form: ReturnType<typeof GroupForm.useForm> };

function ColorButton({ form }: Props) {
  const { systemBackground: backgroundColor } = Theme.useColors();
  const { color } = form.input;
  return (
    <View style={[styles.ring, { borderColor: color, backgroundColor }]}>
      <Nork__UI_Button.RoundButton
        size={24}
        accessibilityLabel={t('walkthrough.create_group_color_button.title')}
        onPress={() => form.updateColor(SharedUtils.Fun.color())}
      >
        <View style={[styles.swatch, { backgroundColor: color }]} />
      </Nork__UI_Button.RoundButton>
    </View>
  );
}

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

const styles = StyleSheet.create({
  ring: {
    ...NorkStyles.center,
    width: 32,
    height: 32,
    borderRadius: 16,
    borderWidth: 1.5,
    marginRight: Spacing.s3,
  },
  swatch: { width: 24, height: 24, borderRadius: 12 },
});

export const Nork__GroupFormView = Object.assign(GroupFormView, {
  ColorButton,
  UsersList: Nork__GroupFormView_UsersList,
});
