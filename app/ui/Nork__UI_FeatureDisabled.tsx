import { ScrollView, StyleSheet } from 'react-native';
import { t } from '#/i18n/I18n';
import { GridLayout } from './GridLayout';
import { Illustrations } from './Illustrations';
import { Nork__UI_Text } from './Nork__UI_Text';
import { NorkStyles } from './NorkStyles';
import { Spacing } from './Spacing';
import { Theme } from './Theme';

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

const styles = StyleSheet.create({
  content: { minHeight: '100%', alignItems: 'center', justifyContent: 'center' },
  text: { marginTop: Spacing.s10 },
});
