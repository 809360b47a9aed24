/*
 * Shows the second of three sign-up steps, which asks for the name and size of the business. The
 * form starts from the saved draft, writes its input back there as it changes, and on submit leads
 * to the industry screen.
 */
import { SizeChoice } from '#/features/sign_up/BusinessChoices';
import { WorkspaceForm } from '#/features/sign_up/founder/WorkspaceForm';
import { SignUpDrafts } from '#/features/sign_up/SignUpDrafts';
import { SignUpPage } from '#/features/sign_up/SignUpPage';
import { Form } from '#/form/engine/Form';
import { TextInput } from '#/form/fields/TextInput';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { Nork__UI_KeyboardAccessoryNavigation } from '#/ui/keyboard/Nork__UI_KeyboardAccessoryNavigation';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';

export function Nork__SignUp_Business_WorkspaceInfoScreen() {
  // Used here for the greeting, and passed on unchanged because the last step reads both owner and
  // workspace from its own parameters.
  const { ownerInfo } = useRouteParams<'SIGN_UP_BUSINESS_WORKSPACE_INFO_SCREEN'>();
  // Without a draft the smallest size is already selected, so only the name is left to type.
  const form = WorkspaceForm.useForm(
    SignUpDrafts.read().business ?? { name: '', size: 'LESS_THAN_TEN' },
    (workspaceInfo, { notifyOnSuccess }) => {
      navigate('SIGN_UP_BUSINESS_WORKSPACE_INDUSTRY_SCREEN', { workspaceInfo, ownerInfo });
      notifyOnSuccess();
    },
  );
  SignUpDrafts.useKeep('business', form.input);
  const nameLabel = t('sign_up_business_new_workspace_screen.business_name');
  // The translation keys and the props are crossed: the text under title, which contains the
  // owner's name, is the greeting, and the text under subtitle is the page's title.
  return (
    <SignUpPage.Step step={2} total={3}>
      <SignUpPage.Content hasInputs>
        <SignUpPage.Titles
          greeting={t('sign_up_business_new_workspace_screen.title', { name: ownerInfo.name })}
          title={t('sign_up_business_new_workspace_screen.subtitle')}
        />
        <Nork__UI_TableView.Section separatorMarginLeft={0}>
          <TextInput
            value={form.input.name}
            onChangeText={form.updateName}
            onBlur={form.blurName}
            error={Form.getError(form.nameResult)}
            editable={!form.submitting}
            placeholder={nameLabel}
            accessibilityLabel={nameLabel}
            autoCapitalize="words"
          />
          <SizeChoice value={form.input.size} onChange={form.updateSize} />
        </Nork__UI_TableView.Section>
        <SignUpPage.Button text={t('next')} onPress={form.submit} />
      </SignUpPage.Content>
      <Nork__UI_KeyboardAccessoryNavigation />
    </SignUpPage.Step>
  );
}
