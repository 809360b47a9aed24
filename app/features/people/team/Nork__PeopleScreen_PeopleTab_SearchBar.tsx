/*
 * Draws a read-only copy of the search field and lays a button over the whole row. The field takes
 * no touches and is hidden from screen readers, so both taps and assistive technology meet the
 * button alone. `isOrigin` marks this copy as the starting point of the shared transition.
 */
import { StyleSheet, View } from 'react-native';
import { SharedSearchBar } from '#/features/people/search/SharedSearchBar';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { PlainButton } from '#/ui/controls/PlainButton';
import { GridLayout } from '#/ui/theme/GridLayout';
import { Spacing } from '#/ui/theme/Spacing';

/** Looks like the search field, and opens the screen that has it. */
export function Nork__PeopleScreen_PeopleTab_SearchBar() {
  return (
    <GridLayout.Row style={styles.row}>
      <View aria-hidden pointerEvents="none" style={styles.field}>
        <SharedSearchBar editable={false} isOrigin />
      </View>
      <PlainButton
        label={t('search')}
        style={StyleSheet.absoluteFill}
        onPress={() => navigate('PEOPLE_SEARCH_SCREEN')}
      />
    </GridLayout.Row>
  );
}

const styles = StyleSheet.create({
  row: { marginTop: Spacing.s1, paddingVertical: Spacing.s1 },
  field: { flex: 1, flexDirection: 'row' },
});
