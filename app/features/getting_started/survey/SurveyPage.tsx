/*
 * Lays out a survey page as scrolling questions above a submit button, and a question as a
 * heading, its answers and an optional error. No state is kept here: the caller passes the
 * submitting flag, the submit callback and, if it wants to scroll by itself, a ref to the scroll
 * view. The question component is attached to the page component, so callers import one name for
 * both.
 */
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextInput } from '#/form/fields/TextInput';
import { t } from '#/i18n/I18n';
import { BottomBar } from '#/ui/controls/BottomBar';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { KeyboardScrollView } from '#/ui/keyboard/KeyboardScrollView';
import type { PageScrollView } from '#/ui/lists/PageScrollView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

type Props = {
  submitting: boolean;
  onSubmit: () => void;
  scrollView?: Ref<PageScrollView>;
  children: ReactNode;
};

/** Questions that scroll, over a button that stays. */
function Page({ submitting, onSubmit, scrollView, children }: Props) {
  return (
    <View style={NorkStyles.flex}>
      <KeyboardScrollView ref={scrollView} contentContainerStyle={styles.questions}>
        {children}
      </KeyboardScrollView>
      <BottomBar>
        <Nork__UI_Button.PrimaryButton text={t('submit')} loading={submitting} onPress={onSubmit} />
      </BottomBar>
    </View>
  );
}

/**
 * The error is compared with undefined, so an empty string would still reach renderError and take
 * up its margin.
 */
function Question({ text, error, children }: { text: string; error?: string; children: ReactNode }) {
  return (
    <View>
      <Nork__UI_Text.Headline accessibilityRole="header">{text}</Nork__UI_Text.Headline>
      <View style={styles.answers}>{children}</View>
      {error !== undefined && TextInput.renderError(error, { marginTop: Spacing.s1 })}
    </View>
  );
}

const styles = StyleSheet.create({
  questions: { gap: Spacing.s5, paddingHorizontal: GridMetrics.marginSize, paddingVertical: Spacing.s3 },
  answers: { flexDirection: 'row', flexWrap: 'wrap', gap: GridMetrics.gutterSize, marginTop: Spacing.s3 },
});

export const SurveyPage = Object.assign(Page, { Question });
