/*
 * Lays out a settings row with a round icon and a label at the left and a switch at the right. It
 * holds no state: the caller gives the position and hears of each change, so the switch shows a
 * new position only when the caller passes one. The styles are exported with the component for
 * others to use.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Nork__UserMenu_RoundIcon } from '#/features/user_settings/Nork__UserMenu_RoundIcon';
import { Nork__UI_Switch } from '#/ui/controls/Nork__UI_Switch';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';

/**
 * The label box has a fixed height of 64, which sets the row's height even when the label takes
 * one line. Its flex lets a long label use the free width without pushing the switch out.
 */
const Styles = StyleSheet.create({
  row: { alignItems: 'center', justifyContent: 'space-between' },
  contentContainer: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  labelContainer: { flex: 1, height: 64, justifyContent: 'center' },
});

type Props = {
  icon: ReactNode;
  label: string;
  numberOfLines: number;
  value: boolean;
  onValueChange: (value: boolean) => void;
};

/** A setting that needs no screen of its own. Only the switch can be pressed. */
function MenuSwitchItem({ icon, label, numberOfLines, value, onValueChange }: Props) {
  return (
    <GridLayout.Row style={Styles.row}>
      <View style={Styles.contentContainer}>
        <Nork__UserMenu_RoundIcon>{icon}</Nork__UserMenu_RoundIcon>
        <View style={Styles.labelContainer}>
          <Nork__UI_Text.Body numberOfLines={numberOfLines}>{label}</Nork__UI_Text.Body>
        </View>
      </View>
      <Nork__UI_Switch value={value} onValueChange={onValueChange} accessibilityLabel={label} />
    </GridLayout.Row>
  );
}

export const SwitchItem = Object.assign(MenuSwitchItem, { Styles });
