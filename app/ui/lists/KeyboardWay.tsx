import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { reach } from '#/ui/controls/reach';
import { Spacing } from '#/ui/theme/Spacing';

type Props = { onPress: () => void; takesFocus: boolean };

/** Opens a swipeable row for those who can't swipe. Only the focus of a keyboard or a screen reader makes it visible. */
export function KeyboardWay({ onPress, takesFocus }: Props) {
  const [isFocused, setFocused] = useState(false);
  return (
    <View
      {...(takesFocus ? reach.onOpening : undefined)}
      style={[styles.keyboardWay, !isFocused && styles.unseen]}
      onFocus={() => setFocused(true)}
      onBlur={() => setFocused(false)}
    >
      <Nork__UI_Button.MoreButton
        accessibilityLabel={t('accessibility.row_actions')}
        onPress={onPress}
        // Drawn without colours: a phone takes what is wholly transparent for absent.
        {...(!isFocused && { dotColor: 'transparent', style: styles.clear })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  keyboardWay: {
    position: 'absolute',
    right: Spacing.s3,
    top: 0,
    bottom: 0,
    justifyContent: 'center',
  },
  unseen: { pointerEvents: 'none' },
  clear: { backgroundColor: 'transparent' },
});
