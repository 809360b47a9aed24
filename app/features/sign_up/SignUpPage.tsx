/*
 * Provides the parts that sign-up pages are built from, exported together as SignUpPage. Step is
 * the frame, with the counter in the navigation header and the progress bar on top; Content
 * scrolls inside it and holds the titles, questions and answers. The way on is either Button,
 * placed within the content, or FixedButton, placed after it in the frame, and both draw the same
 * PrimaryButton.
 */
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '#/i18n/I18n';
import { useHeader } from '#/navigation/api/useHeader';
import { BottomBar } from '#/ui/controls/BottomBar';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { KeyboardScrollView } from '#/ui/keyboard/KeyboardScrollView';
import { PageScrollView } from '#/ui/lists/PageScrollView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { BigTitle, Headline, LargeTitle, Title2, Title3 } = Nork__UI_Text;

type StepProps = { step: number; total: number; children: ReactNode };

/** One of several steps: its number in the header, and the progress bar under it. */
function Step({ step, total, children }: StepProps) {
  const { gray6, label } = Theme.useColors();
  // The header lies outside this component's own tree, so the counter is handed over through a
  // hook instead of being rendered below.
  useHeader({
    right: (
      <Headline color="secondaryLabel" numberOfLines={1} style={styles.indicator}>
        {t('step_indicator', { step, total })}
      </Headline>
    ),
  });
  // The current step counts as reached: step 1 of 3 fills about 33.3% of the track and step 3 of 3
  // all of it. The total has to be above 0 for the division.
  return (
    <View style={NorkStyles.flex}>
      <View style={[styles.track, { backgroundColor: gray6 }]}>
        <View style={[styles.bar, { backgroundColor: label, width: `${(100 * step) / total}%` }]} />
      </View>
      {children}
    </View>
  );
}

type ContentProps = { ref?: Ref<PageScrollView>; hasInputs?: boolean; children: ReactNode };

/**
 * The ref travels in the rest props to whichever scroll view is chosen. The two are different
 * component types, so switching hasInputs on a mounted page would remount the children and lose
 * their state. Taps are set to handled so that a button reacts to the first press even while the
 * keyboard is open.
 */
function Content({ hasInputs, ...props }: ContentProps) {
  const Scroll = hasInputs ? KeyboardScrollView : PageScrollView;
  return (
    <Scroll
      {...props}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingBottom: Spacing.s5 }}
    />
  );
}

/**
 * An empty greeting or subtitle is left out just like an undefined one. Only the title is marked
 * as a header for accessibility.
 */
function Titles({ greeting, title, subtitle }: { greeting?: string; title: string; subtitle?: string }) {
  return (
    <View style={styles.titles}>
      {greeting ? <LargeTitle>{greeting}</LargeTitle> : null}
      <BigTitle accessibilityRole="header">{title}</BigTitle>
      {subtitle ? <Title3 color="secondaryLabel">{subtitle}</Title3> : null}
    </View>
  );
}

/** Has a ground of its own, so that answers can pass under it. */
function Question({ text }: { text: string }) {
  const { systemBackground } = Theme.useColors();
  return (
    <View style={[styles.question, { backgroundColor: systemBackground }]}>
      <Title2 accessibilityRole="header">{text}</Title2>
    </View>
  );
}

/** Boxes, two in a row. */
const Answers = ({ children }: { children: ReactNode }) => <View style={styles.answers}>{children}</View>;

type ButtonProps = { text: string; onPress: () => void; loading?: boolean };

const PrimaryButton = (props: ButtonProps) => (
  <Nork__UI_Button.PrimaryButton {...props} containerStyle={NorkStyles.flex} />
);

/** The way on, at the end of the content. */
const Button = (props: ButtonProps) => (
  <GridLayout.Row style={styles.button}>
    <PrimaryButton {...props} />
  </GridLayout.Row>
);

/** The way on, under content that scrolls. */
const FixedButton = ({ margin = Spacing.s3, ...props }: ButtonProps & { margin?: number }) => (
  <BottomBar margin={margin}>
    <PrimaryButton {...props} />
  </BottomBar>
);

const { gutterSize, marginSize } = GridMetrics;

/**
 * The bar repeats the height and radius of the track, so that their rounded ends coincide. Answers
 * wrap onto new rows, with the page margin on the left only.
 */
const styles = StyleSheet.create({
  indicator: { minWidth: 100, textAlign: 'right' },
  track: { height: 8, borderRadius: 4, marginHorizontal: marginSize, marginBottom: Spacing.s1 },
  bar: { height: 8, borderRadius: 4 },
  titles: { gap: Spacing.s2, paddingHorizontal: marginSize, paddingVertical: Spacing.s4 },
  question: { paddingHorizontal: marginSize, paddingVertical: Spacing.s3 },
  button: { paddingTop: Spacing.s6 },
  answers: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: gutterSize,
    rowGap: Spacing.s3,
    paddingLeft: marginSize,
    paddingBottom: Spacing.s3,
  },
});

/** What the pages of sign-up are put together from. */
export const SignUpPage = { Step, Content, Titles, Question, Answers, Button, FixedButton };
