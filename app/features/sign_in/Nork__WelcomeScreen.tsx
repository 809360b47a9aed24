/*
 * Lays out the first screen: the carousel on top, two buttons for signing up and logging in below
 * it, and a line for those who have a join code. It keeps no state of its own, and each press only
 * navigates.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Nork__WelcomeScreen_Carousel } from '#/features/sign_in/Nork__WelcomeScreen_Carousel';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Routes } from '#/navigation/api/Routes';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme, type ThemeColor } from '#/ui/theme/Theme';

/**
 * Both colours are names from the theme. The text takes its name as it is, while ground has to be
 * turned into a value for the style.
 */
type WayProps = { text: string; color: ThemeColor; ground: ThemeColor; onPress: () => void };

function Way({ text, color, ground, onPress }: WayProps) {
  // Theme.useColor is a hook, though it stands inside a style. It has to run at each render, with
  // no condition around it.
  return (
    <Nork__UI_Button.RectButton
      onPress={onPress}
      containerStyle={styles.wayShape}
      style={[styles.way, { backgroundColor: Theme.useColor(ground) }]}
    >
      <Nork__UI_Text.Headline color={color} style={NorkStyles.textCenter}>
        {text}
      </Nork__UI_Text.Headline>
    </Nork__UI_Button.RectButton>
  );
}

/** What somebody sees first: what the application is for, and the ways into it. */
export function Nork__WelcomeScreen() {
  // The inset keeps the last row clear of the system's area at the lower edge. Where it is 0, the
  // added spacing still leaves a margin.
  const { bottom } = useSafeAreaInsets();
  return (
    <GridLayout.Grid style={{ paddingBottom: bottom + Spacing.s5 }}>
      <Nork__WelcomeScreen_Carousel />
      <GridLayout.Row style={styles.ways}>
        <Way
          text={t('signup')}
          color="indigo"
          ground="revertButtonBackground"
          onPress={() => navigate(Routes.signUpWelcomeScreen)}
        />
        <Way text={t('login')} color="white" ground="indigo" onPress={() => navigate(Routes.signInScreen)} />
      </GridLayout.Row>
      <GridLayout.Row style={styles.joinCode}>
        <Nork__UI_Text.Footnote color="secondaryLabel">
          {t('welcome_screen.have_join_code.first')}
        </Nork__UI_Text.Footnote>
        <Nork__UI_Button.TextButton onPress={() => navigate(Routes.signUpEmployeeJoinCodeScreen)}>
          <Nork__UI_Text.Footnote color="indigo" style={NorkStyles.textBold}>
            {t('welcome_screen.have_join_code.second')}.
          </Nork__UI_Text.Footnote>
        </Nork__UI_Button.TextButton>
      </GridLayout.Row>
    </GridLayout.Grid>
  );
}

/**
 * As much as the button's height of 56, and so more than the 28 that fully round ends need.
 */
const radius = 56;

/**
 * flex: 1 gives both buttons the same width, however long their texts are. The radius stands on
 * the outer shape and on the coloured ground, so that their outlines match.
 */
const styles = StyleSheet.create({
  ways: { gap: Spacing.s2, marginTop: Spacing.s5, marginBottom: Spacing.s2 },
  wayShape: { flex: 1, borderRadius: radius },
  way: { height: 56, borderRadius: radius },
  joinCode: { justifyContent: 'center', marginTop: Spacing.s4 },
});
