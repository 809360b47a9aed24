/*
 * Shows the state of an address search as rows: a spinner, the places found, a note that there are
 * none, or an error with a retry. It keeps no state itself. Pressing a place hands its prediction
 * to `onChoose`, and what the search does with it comes back through `search`.
 */
import { StyleSheet, View } from 'react-native';
import type { AddressSearch } from '#/features/company/address/useAddressSearch';
import { t } from '#/i18n/I18n';
import type { PlacePrediction } from '#/platform/places';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Body, Footnote } = Nork__UI_Text;

type Props = { search: AddressSearch; onChoose: (prediction: PlacePrediction) => void };

/**
 * The order of the checks matters. `AddressSuggestions` has already dealt with a closed search, so
 * once "failed" is handled, whatever isn't "found" is still searching.
 */
function Rows({ search, onChoose }: Props) {
  // The retry repeats the very request that failed, be it the one for suggestions or the one for
  // the position of a chosen place.
  if (search.kind === 'failed') {
    return (
      <GridLayout.Row style={styles.row}>
        <Footnote color="red" accessibilityLiveRegion="polite" style={NorkStyles.flex}>
          {t('new_job_site_screen.address_search_failed')}
        </Footnote>
        <Nork__UI_Button.DoneButton buttonText={t('retry')} onPress={search.retry} />
      </GridLayout.Row>
    );
  }
  if (search.kind !== 'found') {
    return (
      <GridLayout.Row style={[styles.row, NorkStyles.center]}>
        <Nork__UI_LoadingSpinner />
      </GridLayout.Row>
    );
  }
  if (search.predictions.length === 0) {
    return (
      <GridLayout.Row style={styles.row}>
        <Footnote color="secondaryLabel" accessibilityLiveRegion="polite" style={NorkStyles.flex}>
          {t('new_job_site_screen.address_not_found')}
        </Footnote>
      </GridLayout.Row>
    );
  }
  // The rows stay pressable while a chosen place is being located, and another press replaces the
  // choice. The spinner's row is found by identity, which works because the chosen prediction is
  // the same object as the one in the list.
  return search.predictions.map((prediction, index) => (
    <View key={prediction.place_id}>
      {index > 0 && <Nork__UI_SeparatorLine />}
      <Nork__UI_TouchableContainer touchableType="highlight" onPress={() => onChoose(prediction)}>
        <GridLayout.Row style={styles.row}>
          <View style={styles.texts}>
            <Body>{prediction.structured_formatting.main_text}</Body>
            <Footnote color="secondaryLabel">{prediction.structured_formatting.secondary_text}</Footnote>
          </View>
          {prediction === search.chosen && <Nork__UI_LoadingSpinner />}
        </GridLayout.Row>
      </Nork__UI_TouchableContainer>
    </View>
  ));
}

/** Under the address field. It has no scrolling of its own: it is part of the form's page. */
export function AddressSuggestions(props: Props) {
  // Read before the early return, since hooks have to run in the same order on each render.
  const backgroundColor = Theme.useColor('secondarySystemGroupedBackground');
  if (props.search.kind === 'closed') return null;
  return (
    <View style={{ backgroundColor }}>
      <Nork__UI_SeparatorLine marginLeft={0} />
      <Rows {...props} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 48, alignItems: 'center', gap: Spacing.s3, paddingVertical: Spacing.s3 },
  texts: { flex: 1, gap: Spacing.s1 },
});
