import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Nork__UI_CircleCheckMark } from '#/ui/controls/Nork__UI_CircleCheckMark';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

const Styles = StyleSheet.create({
  itemContainer: { minHeight: 64, alignItems: 'center', justifyContent: 'space-between' },
  item: { flex: 1 },
});

type Props = {
  children: ReactNode;
  /** In place of the circle that is checked or not. */
  mark?: ReactNode;
  /** One of several, or each by itself. */
  role: 'radio' | 'checkbox';
  isChecked: boolean;
  onPress: () => void;
  disabled?: boolean;
};

/** An option of a select list: what it is at the left, its mark at the right. */
function Row({
  children,
  role,
  isChecked,
  mark = <Nork__UI_CircleCheckMark checked={isChecked} />,
  onPress,
  disabled,
}: Props) {
  return (
    <Nork__UI_TouchableContainer
      touchableType="highlight"
      accessibilityRole={role}
      accessibilityState={{ checked: isChecked, disabled }}
      onPress={onPress}
      disabled={disabled}
    >
      <GridLayout.Row style={Styles.itemContainer}>
        <View style={Styles.item}>{children}</View>
        {mark}
      </GridLayout.Row>
    </Nork__UI_TouchableContainer>
  );
}

/** Says something about the options above them. */
function renderNote(text: string) {
  return (
    <GridLayout.Row style={styles.note}>
      <Nork__UI_Text.Caption1 color="secondaryLabel" style={NorkStyles.flex}>
        {text}
      </Nork__UI_Text.Caption1>
    </GridLayout.Row>
  );
}

const styles = StyleSheet.create({ note: { paddingVertical: Spacing.s2 } });

export const SelectRow = Object.assign(Row, { Styles, renderNote });
