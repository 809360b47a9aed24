/*
 * Fills the screen with an illustration and one translated sentence, centred both ways. It takes
 * no props and checks no setting itself, so the caller decides when it is shown.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { t } from '#/i18n/I18n';
import { GridLayout } from '#/ui/GridLayout';
import { Illustrations } from '#/ui/Illustrations';
import { Nork__UI_Text } from '#/ui/Nork__UI_Text';
import { NorkStyles } from '#/ui/NorkStyles';
import { Spacing } from '#/ui/Spacing';
import { Theme } from '#/ui/Theme';

/** In place of a feature that the workspace has switched off. */
export function Nork__UI_FeatureDisabled() {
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
 * The least height lets short content be centred in the whole view, while content taller than the
 * screen can still grow and scroll.
 */
const styles = StyleSheet.create({
  content: { minHeight: '100%', alignItems: 'center', justifyContent: 'center' },
  text: { marginTop: Spacing.s10 },
});
