/*
 * Shows a search field over a list of countries and hands the pressed one to its caller. The typed
 * text is the only state: it goes through `Countries.search`, and what comes back is listed in
 * that order. The choice itself is the caller's, who gives it back as `selected` to have its row
 * marked.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Countries, type Country } from '#/form/fields/Countries';
import { TextInput } from '#/form/fields/TextInput';
import { t } from '#/i18n/I18n';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { List } from '#/ui/lists/List';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

const { Body } = Nork__UI_Text;

/**
 * `selected` is compared as it stands with `cca2`, which `Countries` gives in capitals: "DE" marks
 * a row, "de" marks none.
 */
type Props = { selected: string | undefined; onSelect: (country: Country) => void };

/** Every country with its calling code, to be searched. */
export function CountryList({ selected, onSelect }: Props) {
  const [text, setText] = useState('');
  // A search filters and sorts all countries, so it runs again for a new text but not for a new
  // `selected`. "49" is looked up as "+49" among the calling codes, and "viet" as a part of the
  // names.
  const countries = useMemo(() => Countries.search(text), [text]);
  return (
    <View style={NorkStyles.flex}>
      <TextInput
        autoFocus
        value={text}
        onChangeText={setText}
        placeholder={t('search')}
        autoCorrect={false}
        autoCapitalize="none"
        clearButtonMode="always"
      />
      <Nork__UI_SeparatorLine marginLeft={0} />
      <List
        items={countries}
        keyExtractor={(country) => country.cca2}
        renderItem={(country) => (
          <Nork__UI_TouchableContainer
            touchableType="highlight"
            accessibilityState={{ selected: country.cca2 === selected }}
            onPress={() => onSelect(country)}
          >
            <GridLayout.Row style={styles.row}>
              <Nork__UI_Text.Title2Regular>{country.flag}</Nork__UI_Text.Title2Regular>
              <Body numberOfLines={1} style={NorkStyles.flex}>
                {country.name}
              </Body>
              <Body color="secondaryLabel">{country.callingCode}</Body>
              {country.cca2 === selected && (
                <Nork__UI_Icon.Checkmark width={16} height={16} fill="indigo" stroke="none" />
              )}
            </GridLayout.Row>
          </Nork__UI_TouchableContainer>
        )}
      />
    </View>
  );
}

/**
 * The fixed height goes with a name that is cut to one line.
 */
const styles = StyleSheet.create({ row: { height: 56, alignItems: 'center', gap: Spacing.s3 } });
