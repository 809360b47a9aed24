/*
 * Tells somebody signing up that an email address or phone number already has an account, and
 * offers two ways on. One returns to the owner's step to change it, the other goes to sign-in with
 * it. The parent owns the visibility, and both ways call its close.
 */
import { StyleSheet, View } from 'react-native';
import { startOver } from '#/features/sign_in/startOver';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_InfoModal } from '#/ui/overlays/Nork__UI_InfoModal';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Body, Callout, Headline } = Nork__UI_Text;
const card = Nork__UI_InfoModal.styles;

/** An address or a number that belongs to an account already. */
export type Taken = { method: 'email' | 'phone_number'; value: string };

type Props = { data: Taken | undefined; isVisible: boolean; close: () => void };

/** Offers to change what is taken, or to sign in with it. */
export function SignUpErrorModal({ data, isVisible, close }: Props) {
  // Stands before the early return because hooks have to run in the same order on every render,
  // with data or without.
  const palette = Theme.useColors();
  if (!data) return null;
  // For email the prefix ends in already_joined.email, and .info, .instruction and .button are
  // added to it below. The const assertion keeps the literal type for t.
  const texts = `sign_up_business_industry_screen.already_joined.${data.method}` as const;

  // Closes first, so that the card is not left open when this screen is shown again.
  function change() {
    close();
    navigate('SIGN_UP_BUSINESS_OWNER_INFO_SCREEN');
  }
  // The method and value go along as parameters of the sign-in screen. The stack is reset on the
  // way, so going back leads to the welcome screen and not into the sign-up.
  function signIn() {
    close();
    startOver('SIGN_IN_SCREEN', data);
  }

  return (
    <Nork__UI_InfoModal.Card isShown={isVisible} title={t('oops')} style={styles.card}>
      <Callout color="secondaryLabel">{t(`${texts}.info`)}</Callout>
      <Callout>{data.value}</Callout>
      <Callout color="secondaryLabel">{t(`${texts}.instruction`)}</Callout>
      <View style={styles.buttons}>
        <Nork__UI_Button.RectButton
          containerStyle={card.buttonContainer}
          style={[card.cancelButton(palette), styles.change]}
          onPress={change}
        >
          <Body color="indigo" style={NorkStyles.textCenter}>
            {t(`${texts}.button`)}
          </Body>
        </Nork__UI_Button.RectButton>
        <Nork__UI_Button.RectButton
          containerStyle={card.buttonContainer}
          style={card.button(palette)}
          onPress={signIn}
        >
          <Headline color="white">{t('login')}</Headline>
        </Nork__UI_Button.RectButton>
      </View>
    </Nork__UI_InfoModal.Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: Spacing.s3 },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s2, marginTop: Spacing.s3 },
  change: { paddingHorizontal: Spacing.s1 },
});
