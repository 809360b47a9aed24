/*
 * Ends an employee's sign-up with confetti and a text that depends on whether the join request was
 * approved at once. What it shows about the newcomer comes from the route parameters, and nothing
 * is fetched. An approved newcomer goes on to sign in, with the e-mail address passed along, and
 * one who has to wait goes back to the welcome screen.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PageButtons } from '#/features/sign_in/PageButtons';
import { startOver } from '#/features/sign_in/startOver';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { PageScrollView } from '#/ui/lists/PageScrollView';
import { Nork__UI_Confetti } from '#/ui/status/Nork__UI_Confetti';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

const { BigTitle, Headline, Title2, Title3 } = Nork__UI_Text;

/** Says whether the newcomer can sign in at once, or waits for an owner. */
export function Nork__SignUp_EmployeeCongratsScreen() {
  // approved was settled when the request was answered. A later approval does not change a screen
  // that is already open.
  const { name, email, workspaceName, approved } = useRouteParams<'SIGN_UP_EMPLOYEE_CONGRATS_SCREEN'>();
  const { top, bottom } = useSafeAreaInsets();
  // Completes two translation keys: without approval they are subtitle_pending and
  // callout_pending. A further state would need both texts.
  const state = approved ? 'approved' : 'pending';
  const { textCenter } = NorkStyles;
  // The insets are padding of the content, so it rests clear of the system bars.
  return (
    <PageScrollView
      contentContainerStyle={[styles.page, { paddingTop: top, paddingBottom: bottom + Spacing.s5 }]}
    >
      <Nork__UI_Confetti numberOfParticles={42} stopY={0.9} />
      <View style={styles.texts}>
        <BigTitle style={textCenter}>🎉</BigTitle>
        <BigTitle accessibilityRole="header" style={textCenter}>
          {t('sign_up_employee_congrats_screen.title', { name })}
        </BigTitle>
        <Headline color="secondaryLabel" style={textCenter}>
          {t(`sign_up_employee_congrats_screen.subtitle_${state}`)}
        </Headline>
        <Title2 style={textCenter}>{workspaceName}</Title2>
        <Title3 style={textCenter}>{t(`sign_up_employee_congrats_screen.callout_${state}`)}</Title3>
      </View>
      {approved ? (
        <PageButtons.Primary
          text={t('sign_up_employee_congrats_screen.goto_login')}
          onPress={() => startOver('SIGN_IN_SCREEN', { method: 'email', value: email })}
        />
      ) : (
        <PageButtons.Primary
          text={t('sign_up_employee_congrats_screen.ok')}
          onPress={() => navigate.reset({ name: 'WELCOME_SCREEN' })}
        />
      )}
    </PageScrollView>
  );
}

/**
 * flexGrow lets short content fill the screen and be centred in it, while longer content can still
 * grow and scroll.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center' },
  texts: { gap: Spacing.s3, padding: GridMetrics.marginSize },
});
