import type { Ref } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { t } from '#/i18n/I18n';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const Styles = StyleSheet.create({
  container: {
    borderRadius: 10,
    flexDirection: 'row',
    ...NorkStyles.center,
    height: 36,
    paddingHorizontal: Spacing.s3,
    width: '100%',
  },
  // In a browser a field is twenty letters wide at least.
  textInput: { fontSize: 17, flex: 1, minWidth: 0, margin: 0, padding: 0 },
});

type Props = Pick<TextInputProps, 'onFocus' | 'onChangeText' | 'autoFocus' | 'editable' | 'placeholder'> & {
  onSearchIconPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** The text field, to focus, leave or clear it. */
  ref?: Ref<TextInput>;
};

/** Reports every letter: who asks a server waits for a pause first. */
function Bar({
  onSearchIconPress,
  containerStyle,
  autoFocus = true,
  editable = true,
  placeholder = t('search'),
  ...props
}: Props) {
  const { gray6, gray2, label } = Theme.useColors();
  const icon = <Nork__UI_Icon.Search fill="gray" stroke="none" width={14} height={14} />;
  return (
    <View style={[Styles.container, { backgroundColor: gray6 }, containerStyle]}>
      {onSearchIconPress ? (
        <Nork__UI_TouchableContainer
          accessibilityLabel={t('search')}
          onPress={onSearchIconPress}
          style={styles.icon}
        >
          {icon}
        </Nork__UI_TouchableContainer>
      ) : (
        <View style={styles.icon}>{icon}</View>
      )}
      <TextInput
        {...props}
        allowFontScaling={false}
        autoFocus={autoFocus}
        editable={editable}
        // What can't be typed into leaves presses to what lies around it.
        {...(!editable && { pointerEvents: 'none', tabIndex: -1 })}
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        placeholderTextColor={gray2}
        autoCapitalize="none"
        autoCorrect={false}
        clearButtonMode="always"
        enablesReturnKeyAutomatically
        keyboardAppearance={Theme.useKeyboardAppearance()}
        underlineColorAndroid="transparent"
        style={[Styles.textInput, styles.field, { color: label }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  icon: { marginRight: Spacing.s1 },
  // A browser draws a ring of its own.
  field: { outlineWidth: 0, outlineStyle: 'solid' },
});

export const SearchBar = Object.assign(Bar, { Styles });
