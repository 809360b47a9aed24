/*
 * Shows the sample-data offer and, once it is pressed, a timed series of progress texts under the
 * button. Two things run side by side: the request that the parent makes through createSampleData,
 * and a local stage counter driven by a timer. The note is left only when both have ended,
 * whichever is last. A failure resets the counter, which hides the texts and frees the button for
 * another try.
 */
import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WelcomeNoteSampleData } from '#/features/getting_started/welcome_note/drawings';
import { useGoToNextScreen } from '#/features/getting_started/welcome_note/useGoToNextScreen';
import { t } from '#/i18n/I18n';
import sampleSchedule from '#/images/welcome_note_sample_data.webp';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Title2, Body } = Nork__UI_Text;

/**
 * Milliseconds for each stage before done. Six stages come before it, so the texts take about 6
 * seconds however fast the server answers.
 */
const stageDuration = 1000;
/**
 * The order is the order on screen, and each name is also the last part of a translation key. The
 * done entry must stay last, because the timer stops there.
 */
const stages = [
  'creating_employee',
  'creating_schedule',
  'creating_leave',
  'creating_timesheet',
  'creating_unavailability',
  'finishing',
  'done',
] as const;

type Props = {
  /**
   * The caller must call one of the two callbacks in the end: without onDone the note stays open,
   * and without onFailed the button keeps loading.
   */
  createSampleData: (onDone: () => void, onFailed: () => void) => void;
  creatingSampleData: boolean;
};

/** Offers the sample data, and leaves the note once the server has answered and all stages have shown. */
export function DemoData({ createSampleData, creatingSampleData }: Props) {
  const { yellow } = Theme.useColors();
  const goToNextScreen = useGoToNextScreen();
  const [isCreated, setCreated] = useState(false);
  // An index into stages; undefined means that nothing has started or that the last try failed.
  const [step, setStep] = useState<number>();
  const stage = step === undefined ? undefined : stages[step];

  useEffect(() => {
    if (step === undefined || stages[step] === 'done') return;
    // The step is compared again when the timer fires, so a late timer cannot restart the stages
    // after a failure has set the step to undefined.
    const timer = setTimeout(() => setStep((now) => (now === step ? step + 1 : now)), stageDuration);
    return () => clearTimeout(timer);
  }, [step]);
  useEffect(() => {
    // If the answer comes after 2 seconds, this waits for done at about 6; if it comes after 9,
    // the done text stays up until then.
    if (isCreated && stage === 'done') goToNextScreen();
  }, [isCreated, stage, goToNextScreen]);

  function start() {
    // Set before the request, so the button is already loading and the first text shows while the
    // server works.
    setStep(0);
    createSampleData(
      () => setCreated(true),
      () => setStep(undefined),
    );
  }

  return (
    <View style={styles.section}>
      <Title2>{t('welcome_note_owner.sample_data_title')}</Title2>
      <Body>{t('welcome_note_owner.sample_data_sub')}</Body>
      <View style={styles.pictures}>
        <Image source={sampleSchedule} contentFit="contain" accessibilityLabel="" style={styles.schedule} />
        <View style={styles.people}>
          <WelcomeNoteSampleData width={150} height={130} />
        </View>
      </View>
      <View>
        <Nork__UI_Button.PrimaryButton
          text={t('welcome_note_owner.start_with_sample_data')}
          loading={creatingSampleData || stage !== undefined}
          onPress={start}
        />
        <View style={[NorkStyles.center, styles.badge, { backgroundColor: yellow }]}>
          <Nork__UI_Icon.BigThumpUp width={16} height={16} fill="black" stroke="none" />
        </View>
      </View>
      <View accessibilityLiveRegion="polite" style={styles.stage}>
        {stage && (
          <Body style={NorkStyles.textCenter}>
            {t(`welcome_note_owner.sample_data_step_loading.${stage}`)}
          </Body>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: Spacing.s3 },
  pictures: { height: 230, marginVertical: Spacing.s1 },
  schedule: { width: 201, height: 220 },
  people: { position: 'absolute', right: 0, bottom: 0 },
  badge: {
    position: 'absolute',
    top: -8,
    right: 0,
    width: 28,
    height: 28,
    borderRadius: 14,
    pointerEvents: 'none',
  },
  stage: { minHeight: 24 },
});
