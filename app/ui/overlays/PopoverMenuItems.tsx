import { createContext, type ReactNode, use, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FlashMessage } from '#/core/FlashMessage';
import { t } from '#/i18n/I18n';
import { clipboard } from '#/platform/clipboard';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme, type ThemeColor } from '#/ui/theme/Theme';

/** Closes the menu in which an item stands. */
export const CloseMenu = createContext(() => {});
const IsInRow = createContext(false);

/** Items side by side. Those with an icon show only that. */
export function MenuRow({ children }: { children: ReactNode }) {
  return (
    <View style={[styles.below, styles.row, { borderColor: Theme.useColors().separator }]}>
      <IsInRow value>{children}</IsInRow>
    </View>
  );
}

type ItemProps = {
  /** What a screen reader says, too, where only the icon shows. */
  title: string;
  icon?: ReactNode;
  color?: ThemeColor;
  onPress: (close: () => void) => void;
  /** The menu stays until the item calls `close`. */
  keepsOpen?: boolean;
};

export function MenuItem({ title, icon, color, onPress, keepsOpen = false }: ItemProps) {
  const close = use(CloseMenu);
  const isInRow = use(IsInRow);
  const isIconOnly = isInRow && icon !== undefined;
  const { separator } = Theme.useColors();
  return (
    <Nork__UI_TouchableContainer
      accessibilityLabel={title}
      onPress={() => {
        if (!keepsOpen) close();
        onPress(close);
      }}
      style={
        isIconOnly
          ? styles.iconOnly
          : [styles.item, isInRow ? styles.beside : styles.below, { borderColor: separator }]
      }
    >
      {!isIconOnly && (
        <Nork__UI_Text.Body color={color} style={styles.title}>
          {title}
        </Nork__UI_Text.Body>
      )}
      {icon}
    </Nork__UI_TouchableContainer>
  );
}

type CopyItemProps = {
  text: string;
  title?: string;
  icon?: ReactNode;
  copiedIcon?: ReactNode;
  /** How long "Copied" shows before the menu closes, in milliseconds. */
  closeAfter?: number;
};

/** Puts a text on the clipboard, says so, and closes the menu. */
export function CopyItem({
  text,
  title = t('copy'),
  icon,
  copiedIcon = icon,
  closeAfter = 1500,
}: CopyItemProps) {
  const close = use(CloseMenu);
  const [isCopied, setCopied] = useState(false);
  useEffect(() => {
    if (!isCopied) return undefined;
    const timer = setTimeout(close, closeAfter);
    return () => clearTimeout(timer);
  }, [isCopied, close, closeAfter]);

  async function copy() {
    if (await clipboard.copy(text)) setCopied(true);
    else FlashMessage.showDefaultError();
  }
  return (
    <MenuItem
      keepsOpen
      title={isCopied ? t('copied') : title}
      icon={isCopied ? copiedIcon : icon}
      onPress={copy}
    />
  );
}

const { buttonSize } = Nork__UI_Button;
const line = StyleSheet.hairlineWidth;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-around' },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.s4,
    minHeight: buttonSize,
    paddingHorizontal: Spacing.s4,
  },
  title: { flexShrink: 1 },
  iconOnly: { ...NorkStyles.center, minWidth: buttonSize, minHeight: buttonSize },
  // Each item brings the line before it; the first one's lies outside the menu, which clips it.
  below: { borderTopWidth: line, marginTop: -line },
  beside: { borderLeftWidth: line, marginLeft: -line, flexShrink: 1 },
});
