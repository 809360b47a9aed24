/*
 * Shows numbered instructions for adding the address to a calendar, in one tab for Google and one
 * for the iPhone. The two lists hold ends of translation keys; the chosen tab hands its list to
 * the rows, which number and translate it.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '#/i18n/I18n';
import { TabViewBinding } from '#/ui/controls/TabViewBinding';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

const { Footnote, SubHead } = Nork__UI_Text;

const texts = 'shift_schedule_export_screen.sync_with_gg_calendar.how_to_use';
/**
 * The order here is the order on the screen. The number shown comes from the position, not from
 * the name, and `step1` is the same text in both tabs.
 */
const googleSteps = [
  'step1',
  'google.step2',
  'google.step3',
  'google.step4',
  'google.step5',
  'google.step6',
  'google.step7',
] as const;
const iphoneSteps = ['step1', 'ios.step2', 'ios.step3', 'ios.step4', 'ios.step5'] as const;

/**
 * The step names also serve as React keys, so a list must not name a step twice.
 */
function Steps({ steps }: { steps: typeof googleSteps | typeof iphoneSteps }) {
  return steps.map((step, index) => (
    <GridLayout.Row key={step} style={styles.step}>
      <Footnote color="secondaryLabel" style={styles.number}>{`${index + 1}. `}</Footnote>
      <Footnote color="secondaryLabel" style={styles.text}>
        {t(`${texts}.${step}`)}
      </Footnote>
    </GridLayout.Row>
  ));
}

/**
 * A route with any key but `google-calendar` gets the iPhone steps, so a third tab would need its
 * own case.
 */
export function HowToUse() {
  return (
    <View style={styles.section}>
      <GridLayout.Row>
        <SubHead color="secondaryLabel">{t(`${texts}.subhead`)}</SubHead>
      </GridLayout.Row>
      <TabViewBinding.NorkTabView
        routes={[
          { key: 'google-calendar', title: t('google_calendar') },
          { key: 'iphone-calendar', title: t('iphone_calendar') },
        ]}
        renderScene={({ route }) => (
          <Steps steps={route.key === 'google-calendar' ? googleSteps : iphoneSteps} />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { minHeight: 400, paddingTop: Spacing.s4 },
  step: { marginBottom: Spacing.s2 },
  number: { width: Spacing.s5 },
  text: { ...NorkStyles.flex, minWidth: 0 },
});
