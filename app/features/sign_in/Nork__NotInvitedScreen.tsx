/*
 * Shows a dead end for an email or phone number without a membership, and offers a join code or
 * another account instead. The route's params decide the texts: the auth method picks the
 * sentence, and the value is shown below it, formatted if it is a phone number.
 */
import { DeadEndPage } from '#/features/sign_in/DeadEndPage';
import { startOver } from '#/features/sign_in/startOver';
import { t } from '#/i18n/I18n';
import type { ParamsOf } from '#/navigation/api/RouteParams';
import { Routes } from '#/navigation/api/Routes';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { LibPhoneNumber } from '#/ui/text/LibPhoneNumber';

const { PhoneNumberUtil } = LibPhoneNumber;
const util = PhoneNumberUtil.getInstance();

type Identifier = ParamsOf<'NOT_INVITED_SCREEN'>;

function describe({ authMethod }: Identifier): string {
  // Without a method the general sentence is used. Whatever isn't a phone number gets the one
  // about emails, so a new method would need its own case here.
  if (!authMethod) return t('select_workspace_screen.no_membership_description.default');
  return authMethod === 'PHONE_NUMBER'
    ? t('select_workspace_screen.no_membership_description.phone_number')
    : t('select_workspace_screen.no_membership_description.email');
}

function format({ authMethod, authValue }: Identifier): string | undefined {
  const number =
    authMethod === 'PHONE_NUMBER' && authValue ? PhoneNumberUtil.parse(util, authValue) : undefined;
  // An email, or a number for which `parse` gives nothing, is shown as it came. Without a value
  // the result is undefined, and the page leaves that line out.
  return number ? util.formatInOriginalFormat(number) : authValue;
}

/** No company knows the address or the number. */
export function Nork__NotInvitedScreen() {
  const identifier = useRouteParams<'NOT_INVITED_SCREEN'>();
  return (
    <DeadEndPage
      description={describe(identifier)}
      identifier={format(identifier)}
      instruction={t('select_workspace_screen.no_membership_instruction')}
      primary={{
        text: t('not_invited_screen.button_text'),
        onPress: () => startOver(Routes.signUpEmployeeJoinCodeScreen),
      }}
      secondary={{
        text: t('select_workspace_screen.or_login_with_another_account'),
        onPress: () => startOver(Routes.signInScreen),
      }}
    />
  );
}
