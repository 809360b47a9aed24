/*
 * Shows one step of a walkthrough: dots for the progress when there is more than one step, a
 * title, a text and a row of buttons. It holds no state of its own. The caller keeps the step
 * number, and a press only calls back, so the next step appears when new props arrive.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '#/i18n/I18n';
import { Carousel } from '#/ui/controls/Carousel';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { ColorTools } from '#/ui/theme/ColorTools';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

type Props = {
  title: string;
  content: string;
  /**
   * Of 3 steps, step 2 gives the dots index 1, and step 3 drops the skip button and turns the
   * label from "next" to "got_it". A total of 1 shows no dots.
   */
  totalStep: number;
  /** From 1. */
  currentStep: number;
  /**
   * Runs on the last step too, so the caller must tell from its own step number whether to advance
   * or to finish.
   */
  onNext: () => void;
  /** Without it nothing can be skipped. */
  onSkip?: () => void;
};

/** What a walkthrough's tooltip says; the tooltip itself is the caller's. */
export function Nork__UI_WalkthroughTooltipContent({
  title,
  content,
  totalStep,
  currentStep,
  onNext,
  onSkip,
}: Props) {
  const { separator, indigo } = Theme.useColors();
  return (
    <View>
      {totalStep > 1 && (
        <Carousel.Dots count={totalStep} index={currentStep - 1} size={6} style={styles.dots} />
      )}
      <Nork__UI_Text.Title3 style={NorkStyles.textBold}>{title}</Nork__UI_Text.Title3>
      <Nork__UI_Text.Body style={styles.content}>{content}</Nork__UI_Text.Body>
      <View style={styles.buttons}>
        {onSkip && currentStep < totalStep ? (
          <Nork__UI_Button.RectButton onPress={onSkip} style={[styles.skip, { borderColor: separator }]}>
            <Nork__UI_Text.Body>{t('skip')}</Nork__UI_Text.Body>
          </Nork__UI_Button.RectButton>
        ) : (
          <View style={NorkStyles.flex} />
        )}
        <Nork__UI_Button.RectButton
          onPress={onNext}
          style={[styles.next, { backgroundColor: ColorTools.withAlpha(indigo, 0.1) }]}
        >
          <Nork__UI_Text.Body color="indigo" style={NorkStyles.textBold}>
            {t(currentStep === totalStep ? 'got_it' : 'next')}
          </Nork__UI_Text.Body>
        </Nork__UI_Button.RectButton>
      </View>
    </View>
  );
}

/**
 * The skip button is as wide as its label and padding; `flex: 1` gives the next button the rest of
 * the row.
 */
const styles = StyleSheet.create({
  dots: { justifyContent: 'flex-end', gap: 4, height: 12, marginBottom: Spacing.s2 },
  content: { marginTop: Spacing.s2, marginBottom: Spacing.s5 },
  buttons: { flexDirection: 'row' },
  skip: {
    borderWidth: 1,
    borderRadius: 8,
    height: 44,
    marginRight: Spacing.s3,
    paddingHorizontal: Spacing.s8,
  },
  next: { flex: 1, height: 44, borderRadius: 8 },
});
