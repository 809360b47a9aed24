/*
 * Lays out a set-up page: a centred title and the children in a scroll view, and below it a bar
 * that doesn't scroll along. Page keeps no state; the ref and the size callback go straight to the
 * scroll view, and the fields of button to PrimaryButton. Note is an extra line with an
 * information icon, which callers place themselves as StepPage.Note.
 */
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomBar } from '#/ui/controls/BottomBar';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { KeyboardScrollView } from '#/ui/keyboard/KeyboardScrollView';
import type { PageScrollView } from '#/ui/lists/PageScrollView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

const { Title2, Body, Caption1 } = Nork__UI_Text;

type Props = {
  title: string;
  subtitle?: string;
  /** The button below the page. */
  button?: { text: string; onPress: () => void; loading?: boolean; disabled?: boolean };
  /** In place of the button. */
  footer?: ReactNode;
  /**
   * With this ref and onContentSizeChange together, a parent can scroll to something it has just
   * added, since the callback comes only after the new content has been measured.
   */
  scrollView?: Ref<PageScrollView>;
  onContentSizeChange?: () => void;
  /** They get the whole width, without margins. */
  children?: ReactNode;
};

/**
 * If both button and footer are given, the button wins and the footer isn't drawn. With neither,
 * BottomBar is still rendered, without content. An empty subtitle counts as none, so it leaves no
 * gap under the title.
 */
function Page({ title, subtitle, button, footer, scrollView, onContentSizeChange, children }: Props) {
  return (
    <View style={NorkStyles.flex}>
      <KeyboardScrollView
        ref={scrollView}
        tabIndex={0}
        onContentSizeChange={onContentSizeChange}
        contentContainerStyle={styles.content}
      >
        <View style={styles.heading}>
          <Title2 accessibilityRole="header" style={styles.centered}>
            {title}
          </Title2>
          {subtitle ? (
            <Body color="secondaryLabel" style={styles.centered}>
              {subtitle}
            </Body>
          ) : null}
        </View>
        {children}
      </KeyboardScrollView>
      <BottomBar>{button ? <Nork__UI_Button.PrimaryButton {...button} /> : footer}</BottomBar>
    </View>
  );
}

function Note({ text }: { text: string }) {
  return (
    <GridLayout.Row style={styles.note}>
      <View>
        <Nork__UI_Icon.InformationIcon width={16} height={16} fill="secondaryLabel" stroke="none" />
      </View>
      <Caption1 color="secondaryLabel" style={styles.noteText}>
        {text}
      </Caption1>
    </GridLayout.Row>
  );
}

/**
 * flexGrow stretches short content to the height of the scroll view, so children can share out the
 * space left over, while longer content still scrolls. flexShrink makes a long note wrap beside
 * its icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: Spacing.s2 },
  heading: { gap: Spacing.s2, paddingHorizontal: GridMetrics.marginSize, paddingVertical: Spacing.s4 },
  centered: { textAlign: 'center' },
  note: { justifyContent: 'center', gap: Spacing.s2, paddingVertical: Spacing.s4 },
  noteText: { flexShrink: 1 },
});

/** The frame of every set-up step: a titled page that scrolls, over a button that stays. */
export const StepPage = Object.assign(Page, { Note });
