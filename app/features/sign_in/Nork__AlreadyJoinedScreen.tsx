/*
 * Tells somebody that they have an account already and offers two ways on, each starting over at
 * another screen: signing in, or entering a join code.
 */
import { DeadEndPage } from '#/features/sign_in/DeadEndPage';
import { startOver } from '#/features/sign_in/startOver';
import { t } from '#/i18n/I18n';
import { Routes } from '#/navigation/api/Routes';
import { useRouteParams } from '#/navigation/api/useRouteParams';

/** Somebody who wanted to join has an account already. */
export function Nork__AlreadyJoinedScreen() {
  const { email } = useRouteParams<'ALREADY_JOINED_SCREEN'>();
  return (
    <DeadEndPage
      description={t('already_joined_screen.description')}
      identifier={email}
      instruction={t('already_joined_screen.instruction')}
      primary={{
        text: t('login'),
        // An email from the route is handed on to the sign-in screen. Without one, no params are
        // passed.
        onPress: () => startOver(Routes.signInScreen, email ? { method: 'email', value: email } : undefined),
      }}
      secondary={{
        text: t('already_joined_screen.button_text'),
        onPress: () => startOver(Routes.signUpEmployeeJoinCodeScreen),
      }}
    />
  );
}
