/*
 * Shows a centred sentence about the terms, whose last words open them through the in-app browser.
 */
import { StyleSheet } from 'react-native';
import { LegalPages } from '#/core/LegalPages';
import { t } from '#/i18n/I18n';
import { InAppBrowserBinding } from '#/ui/text/InAppBrowserBinding';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

/** What somebody agrees to by signing in or up, with the link to it. */
export function Terms({ size = 'Footnote' }: { size?: 'Footnote' | 'Caption1' }) {
  // Picked once and used for the sentence and the link inside it, so that both have the same size.
  const Text = Nork__UI_Text[size];
  const openUrl = InAppBrowserBinding.useOpenUrl();
  // The link is a text within the text, so it wraps along with the sentence as a separate button
  // could not. The full stop stays outside it.
  return (
    <GridLayout.Row style={styles.terms}>
      <Text color="secondaryLabel" style={NorkStyles.textCenter}>
        {t('term_description')}
        <Text
          color="secondaryLabel"
          style={NorkStyles.textBold}
          accessibilityRole="link"
          onPress={() => openUrl(LegalPages.termsOfService)}
        >
          {t('our_terms_and_policies')}
        </Text>
        .
      </Text>
    </GridLayout.Row>
  );
}

const styles = StyleSheet.create({ terms: { justifyContent: 'center', marginTop: Spacing.s5 } });
