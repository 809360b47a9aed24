/*
 * Draws the text and button blocks that messages and notifications have in common. `ButtonsBlock`
 * lays out one `ButtonBlock` per element, and each button draws its label with `TextBlock`. A
 * press either follows an address or runs an action through the `ButtonRules` handed down, so the
 * caller decides what differs between the two places.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { DeviceHooks } from '#/core/DeviceHooks';
import { useTapGuard } from '#/core/useTapGuard';
import type { PerformAction } from '#/features/messaging/ChatHooks';
import type {
  BlockButton,
  BlockButtons,
  BlockText,
} from '#/features/messaging/conversation/blocks/MessageBlocks';
import { UrlNavigator } from '#/navigation/api/UrlNavigator';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/**
 * The keys are the decoded styles of `BlockText`, the values names of theme colors. A style added
 * in `MessageBlocks` needs an entry here too.
 */
const colorCodes = {
  Normal: 'label',
  Primary: 'indigo',
  Danger: 'pink',
  Warning: 'orange',
  Secondary: 'secondaryLabel',
} as const;

export function TextBlock({ block, style }: { block: BlockText; style?: StyleProp<TextStyle> }) {
  // Size and style are both optional in a decoded block. Without them the text is `Body` in the
  // `Normal` color.
  const Text = Nork__UI_Text[block.size ?? 'Body'];
  return (
    <Text color={colorCodes[block.style ?? 'Normal']} style={style}>
      {block.text}
    </Text>
  );
}

/** How buttons act: in a notification otherwise than in a chat message. */
export type ButtonRules = {
  onPerformAction: PerformAction;
  /**
   * Called after a 'navigate' button has followed its address, not after other actions.
   */
  onNavigated?: () => void;
  /**
   * Unless this is true, a button's confirmation message is ignored and the action runs at once.
   */
  asksForConfirmation?: boolean;
};

export function ButtonBlock({ block, rules }: { block: BlockButton; rules: ButtonRules }) {
  const { actionId, value, confirmationMessage: message } = block;
  const confirm = DeviceHooks.useConfirmation();
  const [loading, setLoading] = useState(false);
  const guard = useTapGuard();

  // The guard is taken before the state changes, because `loading` only shows with the next render
  // and a second tap could come sooner.
  function run() {
    if (!guard.take()) return;
    setLoading(true);
    const end = () => {
      guard.release();
      setLoading(false);
    };
    // The same `end` serves as all three callbacks, so whichever is called frees the button. The
    // action has to call one of them, or the button stays loading and ignores further taps.
    rules.onPerformAction([actionId, value], end, end, end);
  }
  function press() {
    // The value of a 'navigate' button is an address. It is followed without guard or question and
    // does not reach `onPerformAction`.
    if (actionId === 'navigate') {
      UrlNavigator.navigate(value);
      rules.onNavigated?.();
    } else if (rules.asksForConfirmation && message !== undefined) {
      confirm({ message, confirmText: block.text, onConfirm: run });
    } else run();
  }
  return (
    <Nork__UI_Button onPress={press} loading={loading} style={styles.button}>
      <TextBlock block={block} style={styles.label} />
    </Nork__UI_Button>
  );
}

export function ButtonsBlock({ block, rules }: { block: BlockButtons; rules: ButtonRules }) {
  const { separator: borderColor } = Theme.useColors();
  // A missing direction stacks the buttons. In a row the cells share the width, and each one after
  // the first has a line on its left.
  const isRow = block.direction === 'Row';
  return (
    <View style={[styles.buttons, isRow && NorkStyles.row]}>
      {block.elements.map((button, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: blocks have no other identity
          key={index}
          style={[
            styles.cell,
            { borderColor },
            isRow && NorkStyles.flex,
            isRow && index > 0 && styles.beside,
          ]}
        >
          <ButtonBlock block={button} rules={rules} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  button: { flexGrow: 1, minHeight: 44, padding: Spacing.s1 },
  label: { textAlign: 'center', maxWidth: '100%' },
  buttons: { marginTop: Spacing.s2 },
  cell: { borderTopWidth: StyleSheet.hairlineWidth },
  beside: { borderLeftWidth: StyleSheet.hairlineWidth },
});
