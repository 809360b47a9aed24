/*
 * Draws an illustration above a short centred text, with no props and no state of its own.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { t } from '#/i18n/I18n';
import { Illustrations } from '#/ui/illustrations/Illustrations';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/** In place of a feature that the workspace has switched off. */
export function Nork__UI_FeatureDisabled() {
  // The illustration's fill takes a colour value, while Body looks up a name by itself.
  const { label } = Theme.useColors();
  return (
    <GridLayout.Grid>
      <ScrollView style={NorkStyles.flex} contentContainerStyle={styles.content}>
        <Illustrations.ManRocketControl width={150} height={150} fill={label} />
        <GridLayout.Row style={styles.text}>
          <Nork__UI_Text.Body color="secondaryLabel" style={NorkStyles.textCenter}>
            {t('feature_disabled.desc')}
          </Nork__UI_Text.Body>
        </GridLayout.Row>
      </ScrollView>
    </GridLayout.Grid>
  );
}

/**
 * With minHeight the content is centred while it is shorter than the screen, and can still grow
 * and scroll when large text makes it taller.
 */
const styles = StyleSheet.create({
  content: { minHeight: '100%', alignItems: 'center', justifyContent: 'center' },
  text: { marginTop: Spacing.s10 },
});
