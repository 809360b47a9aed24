/*
 * Draws a small round button for emptying a text field and works out when it is due. `isWanted`
 * turns a field's mode and focus into the yes or no that a caller can pass as `isShown`; the
 * button holds no text and only reports the press.
 */
import type { TextInputProps } from 'react-native';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Theme } from '#/ui/theme/Theme';

type Mode = TextInputProps['clearButtonMode'];

function isWanted(mode: Mode, isFocused: boolean): boolean {
  // With the focus 'while-editing' matches, without it 'unless-editing'; 'never' and undefined
  // match neither.
  return mode === 'always' || mode === (isFocused ? 'while-editing' : 'unless-editing');
}

/** Empties a text field. Only one platform draws such a button by itself. */
function FieldClearButton({ isShown, onPress }: { isShown: boolean; onPress: () => void }) {
  const { gray3 } = Theme.useColors();
  if (!isShown) return null;
  return (
    <Nork__UI_Button.RoundButton
      size={18}
      accessibilityLabel={t('clear')}
      onPress={onPress}
      style={{ backgroundColor: gray3, alignSelf: 'center' }}
    >
      <Nork__UI_Icon.XIcon width={8} height={8} fill="systemBackground" stroke="none" />
    </Nork__UI_Button.RoundButton>
  );
}

export const ClearButton = Object.assign(FieldClearButton, { isWanted });
