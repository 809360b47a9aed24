/*
 * Offers a demo booking on a page with a cover, a text and two footer buttons: one goes back, the
 * other opens the booking address in the web view screen. The address comes from the session's
 * hook, and without it the page draws nothing.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { StepPage } from '#/features/getting_started/steps/StepPage';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { DemoBooking } from '#/session/DemoBooking';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Illustrations } from '#/ui/illustrations/Illustrations';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { PrimaryButton } = Nork__UI_Button;
const texts = 'get_started_steps_screen.book_demo_screen';

export function Nork__GetStartedSteps_BookDemoScreen() {
  const uri = DemoBooking.useCalendlyUrl();
  const { width } = useWindowDimensions();
  const { indigo, gray6 } = Theme.useColors();
  // Comes after the hooks, since React needs them called in the same order on every render.
  if (!uri) return null;

  // Both containers flex, so the two buttons share the row. The first is drawn as an outline, its
  // border in the same indigo as its text.
  const buttons = (
    <View style={styles.buttons}>
      <PrimaryButton
        text={t('maybe_later')}
        textColor="indigo"
        backgroundColor="systemBackground"
        style={{ borderWidth: 1, borderColor: indigo }}
        containerStyle={NorkStyles.flex}
        onPress={() => navigate.back()}
      />
      <PrimaryButton
        text={t(`${texts}.book_now`)}
        containerStyle={NorkStyles.flex}
        onPress={() => navigate('WEB_VIEW_SCREEN', { title: t('book_a_demo.title'), uri })}
      />
    </View>
  );
  // The cover spans the window and keeps a ratio of 375 to 200: a width of 750 gives a height of
  // 400.
  return (
    <StepPage title={t(`${texts}.title`)} subtitle={t(`${texts}.subtitle`)} footer={buttons}>
      <Illustrations.GetStartedStepsBookDemoCover width={width} height={(width * 200) / 375} />
      <View style={[styles.card, { backgroundColor: gray6 }]}>
        <Nork__UI_Text.Body>{t(`${texts}.content`)}</Nork__UI_Text.Body>
      </View>
      <StepPage.Note text={t(`${texts}.note`)} />
    </StepPage>
  );
}

const styles = StyleSheet.create({
  buttons: { flex: 1, flexDirection: 'row', gap: Spacing.s3 },
  card: {
    marginTop: Spacing.s4,
    marginHorizontal: GridMetrics.marginSize,
    padding: Spacing.s4,
    borderRadius: Spacing.card,
  },
});
