/*
 * Asks whether somebody is a business owner or an employee, and opens the first screen of that
 * road. The pick is kept in local state, and pressing a card only changes it; the button below
 * looks up the route and navigates. Texts, picture and route of both roads come from one table.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DeviceHooks } from '#/core/DeviceHooks';
import { Terms } from '#/features/sign_in/Terms';
import { SignUpPage } from '#/features/sign_up/SignUpPage';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Nork__UI_CircleCheckMark } from '#/ui/controls/Nork__UI_CircleCheckMark';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Illustrations } from '#/ui/illustrations/Illustrations';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Footnote, Headline } = Nork__UI_Text;

/**
 * The text is part of a translation key: "employee" gives the headline, and "employee_sub" the
 * line below it. Keeping the literals lets both the keys and the routes be type checked.
 */
const roads = {
  business: {
    text: 'business_owner',
    Picture: Illustrations.EmployerSignupAccount,
    route: 'SIGN_UP_BUSINESS_OWNER_INFO_SCREEN',
  },
  employee: {
    text: 'employee',
    Picture: Illustrations.EmployeeSignupAccount,
    route: 'SIGN_UP_EMPLOYEE_JOIN_CODE_SCREEN',
  },
} as const;

type Choice = keyof typeof roads;

/**
 * Reads the styles declared at the end of the file. That works because they are set by the time
 * anything renders.
 */
export function CheckMark({ active }: { active: boolean }) {
  return <Nork__UI_CircleCheckMark checked={active} style={styles.mark} />;
}

/**
 * Acts as a radio button and tells screen readers whether it is checked, since the border colour
 * and the mark can only be seen.
 */
function ChoiceCard({ choice, active, onPress }: { choice: Choice; active: boolean; onPress: () => void }) {
  const { indigo, separator } = Theme.useColors();
  const { text, Picture } = roads[choice];
  return (
    <Nork__UI_TouchableContainer
      accessibilityRole="radio"
      accessibilityState={{ checked: active }}
      onPress={onPress}
      style={[styles.card, { borderColor: active ? indigo : separator }]}
    >
      <CheckMark active={active} />
      <View style={styles.texts}>
        <Headline>{t(`sign_up_welcome_screen.${text}`)}</Headline>
        <Footnote color="secondaryLabel">{t(`sign_up_welcome_screen.${text}_sub`)}</Footnote>
      </View>
      <Picture width={51} height={71} />
    </Nork__UI_TouchableContainer>
  );
}

/** Where somebody says whether they create a business or join one. */
export function Nork__SignUp_WelcomeScreen() {
  // One road is chosen from the start, so the button has a route to open even if no card was
  // pressed.
  const [chosen, setChosen] = useState<Choice>('business');
  const [scrollView, scrollToEnd] = DeviceHooks.useScrollViewScrollToEnd();
  return (
    <SignUpPage.Content ref={scrollView}>
      <SignUpPage.Titles
        title={t('sign_up_welcome_screen.title')}
        subtitle={t('sign_up_welcome_screen.sub_title')}
      />
      <View style={styles.cards}>
        {(['business', 'employee'] as const).map((choice) => (
          <ChoiceCard
            key={choice}
            choice={choice}
            active={choice === chosen}
            onPress={() => {
              // Scrolls here and not in an effect, so pressing the card that is already chosen
              // also brings the button into view, and nothing moves on the first render.
              scrollToEnd();
              setChosen(choice);
            }}
          />
        ))}
      </View>
      <SignUpPage.Button text={t('get_started')} onPress={() => navigate(roads[chosen].route)} />
      <Terms size="Caption1" />
    </SignUpPage.Content>
  );
}

/**
 * The texts take up the room left between the mark and the picture, so long translations wrap and
 * don't push the picture out. The border is equally wide in both states, so choosing a card
 * doesn't shift the layout.
 */
const styles = StyleSheet.create({
  cards: { gap: Spacing.s4, marginTop: Spacing.s2, paddingHorizontal: GridMetrics.marginSize },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.s3,
    padding: Spacing.s4,
    borderWidth: 1,
    borderRadius: 13,
  },
  mark: { marginLeft: 0 },
  texts: { flex: 1, gap: Spacing.s1 },
});
