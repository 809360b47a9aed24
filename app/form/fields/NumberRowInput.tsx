import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EditableRow, type EditableRowProps } from '#/form/fields/EditableRow';
import { TextField } from '#/form/fields/TextField';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Body } = Nork__UI_Text;

/** A whole number has no fraction: "12.50" is 12. With a third digit it is a group: "12.500", like "12,500". */
const fraction = /[.,]\d{0,2}$/;

const toDigits = (text: string) => text.replace(fraction, '').replace(/\D/g, '');

/** What the field keeps of a typed text. */
function settle(typed: string): string {
  const [end = ''] = fraction.exec(typed) ?? [];
  return toDigits(typed).replace(/^0+(?=\d)/, '') + end;
}

type Props = Pick<EditableRowProps, 'error' | 'disabled' | 'onBegin'> & {
  label: string;
  value?: number;
  /** Called at once for each change that is typed: Save may be the next thing that is pressed. */
  onChange: (value: number) => void;
  maxLength?: number;
  /** Stands after the number. */
  unit?: string;
  /** The number while nobody types. */
  renderValue?: () => ReactNode;
};

function NumberField({
  label,
  value,
  onChange,
  maxLength,
  onDone,
}: Pick<Props, 'label' | 'value' | 'onChange' | 'maxLength'> & { onDone: () => void }) {
  const { indigo } = Theme.useColors();
  const [text, setText] = useState(value ? String(value) : '');
  return (
    <TextField
      accessibilityLabel={label}
      value={text}
      onChangeText={(typed) => {
        const kept = settle(typed);
        setText(kept);
        onChange(Number(toDigits(kept)));
      }}
      onSubmitEditing={onDone}
      onBlur={onDone}
      placeholder="0"
      autoFocus
      selectTextOnFocus
      keyboardType="number-pad"
      returnKeyType="done"
      maxLength={maxLength}
      style={[
        Nork__UI_Text.Internal.Styles.headline,
        styles.box,
        { borderColor: indigo, color: indigo, width: Math.max(64, 11 * text.length + Spacing.s4) },
      ]}
    />
  );
}

/** A form's row with a whole number, which is typed in its place. */
export function NumberRowInput({
  label,
  value = 0,
  onChange,
  maxLength,
  unit,
  renderValue = () => <Body color="secondaryLabel">{value}</Body>,
  ...row
}: Props) {
  const withUnit = (number: ReactNode) =>
    unit === undefined ? (
      number
    ) : (
      <View style={styles.value}>
        {number}
        <Body color="secondaryLabel" numberOfLines={1} style={styles.unit}>
          {unit}
        </Body>
      </View>
    );
  return (
    <EditableRow
      {...row}
      label={label}
      renderValue={() => withUnit(renderValue())}
      renderEditor={(end) =>
        withUnit(
          <NumberField label={label} value={value} onChange={onChange} maxLength={maxLength} onDone={end} />,
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  value: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: Spacing.s1 },
  unit: { flexShrink: 1 },
  box: { height: 36, borderWidth: 1, borderRadius: 3, textAlign: 'center' },
});
