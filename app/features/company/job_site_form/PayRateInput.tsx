import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Nork__Form_RowItem } from '#/form/fields/Nork__Form_RowItem';
import { TextField } from '#/form/fields/TextField';
import { t } from '#/i18n/I18n';
import { keyboard } from '#/platform/keyboard';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Body } = Nork__UI_Text;

type Props = { value: number; onChange: (value: number) => void };

/** A whole number that is edited in its row, until the keyboard hides. A tap beside the box hides it. */
export function PayRateInput({ value, onChange }: Props) {
  const { indigo } = Theme.useColors();
  const [isEditing, setEditing] = useState(false);
  useEffect(() => keyboard.subscribe({ onShow: () => {}, onHide: () => setEditing(false) }), []);

  const label = t('new_job_site_screen.pay_rate');
  const text = String(value);
  const renderValue = () => (
    <View style={styles.value}>
      {isEditing ? (
        <TextField
          autoFocus
          selectTextOnFocus
          accessibilityLabel={label}
          keyboardType="number-pad"
          maxLength={9}
          value={text}
          onChangeText={(typed) => onChange(Number(typed.replace(/\D/g, '')))}
          style={[
            Nork__UI_Text.Internal.Styles.headline,
            styles.box,
            { borderColor: indigo, color: indigo, width: Math.max(56, 11 * text.length + Spacing.s4) },
          ]}
        />
      ) : (
        <Body color="secondaryLabel">{text}</Body>
      )}
      <Body color="secondaryLabel" numberOfLines={1} style={styles.unit}>
        {t('new_job_site_screen.pay_rate_unit')}
      </Body>
    </View>
  );
  return (
    <Nork__Form_RowItem
      label={label}
      renderValue={renderValue}
      showAccessory={false}
      touchable={!isEditing}
      onPress={() => setEditing(true)}
    />
  );
}

const styles = StyleSheet.create({
  value: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: Spacing.s1 },
  unit: { flexShrink: 1 },
  box: { height: 36, marginRight: Spacing.s1, borderWidth: 1, borderRadius: 8, textAlign: 'center' },
});
