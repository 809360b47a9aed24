/*
 * Draws a form row in which a button opens a list of countries and a text field takes the national
 * number, with the calling code shown between them. The row keeps its own country and text, tells
 * the form of each change through two separate callbacks, and takes over new defaults when the
 * form passes different ones. A press on the row beside the controls opens the keyboard for the
 * field, unless the row is disabled. The error stands below the input, and the row's measures and
 * its way of drawing errors are exported with the component.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextInputProps, View, type ViewStyle } from 'react-native';
import { ClearButton } from '#/form/fields/ClearButton';
import { Countries, type Country } from '#/form/fields/Countries';
import { CountryList } from '#/form/fields/CountryList';
import { Nork__Form_Modal } from '#/form/fields/Nork__Form_Modal';
import { TextField, type TextFieldHandle } from '#/form/fields/TextField';
import { TextInput } from '#/form/fields/TextInput';
import { t } from '#/i18n/I18n';
import { keyboard } from '#/platform/keyboard';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const minHeight = 64;

const Styles = StyleSheet.create({
  container: { minHeight },
  input: { minHeight, flexDirection: 'row', alignItems: 'center' },
  textInput: { flex: 1, paddingVertical: Spacing.s4, marginLeft: Spacing.s2 },
  errorContainer: {},
});

/**
 * Wraps the text row's error in a view, so the style given here is that of a container and not of
 * the letters.
 */
function renderError(message: string, style?: StyleProp<ViewStyle>) {
  return <View style={[Styles.errorContainer, style]}>{TextInput.renderError(message)}</View>;
}

type Props = Pick<TextInputProps, 'returnKeyType' | 'onSubmitEditing'> & {
  disabled?: boolean;
  /** The country and the number to begin with. Where the form later gives others, these show. */
  defaultCode?: string;
  defaultValue?: string;
  /**
   * Gets the text just as typed, blanks included, and also the empty text when the field is
   * cleared.
   */
  onChangeText: (text: string) => void;
  onChangeCountry: (country: Country) => void;
  placeholder?: string;
  autoFocus?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  error?: string;
  errorStyle?: StyleProp<ViewStyle>;
  /**
   * Reaches the text field itself, so a form can focus it.
   */
  ref?: Ref<TextFieldHandle>;
};

/**
 * Without a code no lookup is made, and the row shows a globe and no calling code.
 */
const findCountry = (code: string | undefined) => (code ? Countries.get(code) : undefined);

/** A form's row for a phone number: the country, and the number as people write it there. */
function FormPhoneNumberInput({
  disabled = false,
  defaultCode,
  defaultValue = '',
  onChangeText,
  onChangeCountry,
  placeholder,
  autoFocus = false,
  containerStyle,
  error,
  errorStyle,
  ref,
  ...props
}: Props) {
  // Passed as a function, so the lookup runs when the row mounts and not again with each render.
  const [country, setCountry] = useState(() => findCountry(defaultCode));
  const [text, setText] = useState(defaultValue);
  // The defaults as last seen. They are compared with the props and not with the text, because the
  // text moves away from them as soon as someone types.
  const [given, setGiven] = useState({ defaultCode, defaultValue });
  // State set while rendering makes React render again at once, before the old values reach the
  // screen. The new defaults must be remembered here, or the condition would stay true and the
  // render would repeat without end.
  if (given.defaultCode !== defaultCode || given.defaultValue !== defaultValue) {
    setGiven({ defaultCode, defaultValue });
    // A form may hand back what was typed without its outer blanks. With "912 " in the field and
    // "912" coming back the two count as equal, so the blank stays and typing can go on to "912
    // 3".
    if (defaultValue !== text.trim()) setText(defaultValue);
    // If the form merely returns the country just chosen, the codes match and nothing is set. A
    // default that is taken away clears the country.
    if (defaultCode !== country?.cca2) setCountry(findCountry(defaultCode));
  }
  const field = useRef<TextFieldHandle>(null);
  // React attaches the inner field's ref before it makes this handle, so the field is already
  // there when the form receives it, which is what the cast relies on.
  useImperativeHandle(ref, () => field.current as TextFieldHandle);
  const changeText = (next: string) => {
    setText(next);
    onChangeText(next);
  };
  const changeCountry = (next: Country) => {
    setCountry(next);
    onChangeCountry(next);
  };
  return (
    <GridLayout.Row style={[Styles.container, containerStyle]}>
      <View style={NorkStyles.flex}>
        <View
          style={Styles.input}
          onStartShouldSetResponder={() => !disabled}
          onResponderRelease={() => keyboard.openFor(field.current)}
        >
          <Nork__Form_Modal
            title={t('accessibility.select_country')}
            renderInputRow={(open) => <CountryButton country={country} onPress={open} disabled={disabled} />}
            renderBody={(close) => (
              <CountryList
                selected={country?.cca2}
                onSelect={(next) => {
                  close();
                  changeCountry(next);
                }}
              />
            )}
          />
          {country && (
            <Nork__UI_Text.Headline style={styles.callingCode}>{country.callingCode}</Nork__UI_Text.Headline>
          )}
          <TextField
            {...props}
            ref={field}
            accessibilityLabel={t('phone')}
            value={text}
            onChangeText={changeText}
            editable={!disabled}
            placeholder={placeholder}
            autoFocus={autoFocus}
            keyboardType="phone-pad"
            textContentType="telephoneNumber"
            autoComplete="tel-national"
            style={Styles.textInput}
          />
          <ClearButton
            isShown={text !== '' && !disabled}
            onPress={() => {
              // Goes the same way as typing, so the form hears of the empty text too. The keyboard
              // then opens for the next number.
              changeText('');
              keyboard.openFor(field.current);
            }}
          />
        </View>
        {error !== undefined && renderError(error, errorStyle)}
      </View>
    </GridLayout.Row>
  );
}

type CountryButtonProps = { country: Country | undefined; onPress: () => void; disabled: boolean };

/**
 * With no country chosen, a globe takes the place of the flag and the accessibility value has no
 * text.
 */
function CountryButton({ country, onPress, disabled }: CountryButtonProps) {
  const { revertButtonBackground } = Theme.useColors();
  return (
    <View style={styles.countryShape}>
      <Nork__UI_TouchableContainer
        accessibilityLabel={t('accessibility.select_country')}
        accessibilityValue={{ text: country?.name }}
        onPress={onPress}
        disabled={disabled}
        style={[styles.country, { backgroundColor: revertButtonBackground }]}
      >
        {country ? (
          <Nork__UI_Text.Title2Regular>{country.flag}</Nork__UI_Text.Title2Regular>
        ) : (
          <Nork__UI_Icon.GlobeIcon width={24} height={24} fill="indigo" stroke="none" />
        )}
        <Nork__UI_Icon.ChevronDown width={12} height={6} fill="none" stroke="indigo" />
      </Nork__UI_TouchableContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  // The press feedback stays within the corners.
  countryShape: { borderRadius: 8, overflow: 'hidden' },
  country: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.s1,
    height: 44,
    paddingHorizontal: Spacing.s3,
  },
  callingCode: { marginLeft: Spacing.s3 },
});

/**
 * Other code can line up with this row through its height and styles, or draw the same error
 * without the row.
 */
export const PhoneNumberInput = Object.assign(FormPhoneNumberInput, { renderError, minHeight, Styles });
