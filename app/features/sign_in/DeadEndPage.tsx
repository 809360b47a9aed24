/*
 * Draws a signed-out page for somebody who can't go on: a description, the identifier if there is
 * one, an instruction and two buttons. Apart from the title it decides nothing, since the texts
 * and the buttons' handlers come from the screen that uses it.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageButtons } from '#/features/sign_in/PageButtons';
import { SignedOutPage } from '#/features/sign_in/SignedOutPage';
import { t } from '#/i18n/I18n';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

type Props = {
  description: string;
  /** The address or the number in question. */
  identifier?: string;
  instruction: string;
  /**
   * Typed by the buttons' own props and spread onto them, so a change to those props reaches the
   * callers through the type checker.
   */
  primary: ComponentProps<typeof PageButtons.Primary>;
  secondary: ComponentProps<typeof PageButtons.Secondary>;
};

/** Says why the road ends here, and shows two others. */
export function DeadEndPage({ description, identifier, instruction, primary, secondary }: Props) {
  // An empty `identifier` counts as none. The ternary then gives null, where `&&` would put a bare
  // string into a View.
  return (
    <SignedOutPage title={t('oops')}>
      <View style={styles.texts}>
        <Nork__UI_Text.Body style={NorkStyles.textCenter}>{description}</Nork__UI_Text.Body>
        {identifier ? (
          <Nork__UI_Text.Headline style={NorkStyles.textCenter}>{identifier}</Nork__UI_Text.Headline>
        ) : null}
        <Nork__UI_Text.Body style={NorkStyles.textCenter}>{instruction}</Nork__UI_Text.Body>
      </View>
      <PageButtons.Primary {...primary} />
      <PageButtons.Secondary {...secondary} />
    </SignedOutPage>
  );
}

const styles = StyleSheet.create({
  texts: { gap: Spacing.s4, marginTop: Spacing.s5, paddingHorizontal: GridMetrics.paddingSize },
});
