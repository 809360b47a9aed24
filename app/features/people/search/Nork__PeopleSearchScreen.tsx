/*
 * Lets people be searched by keyword, with a hint in place of results as long as there is no
 * keyword. The text field reports to useKeyword, and the keyword it gives back decides which of
 * the two is drawn. Focus and cancelling both run through effects, because each has to wait: one
 * for the end of the transition, the other for the cleared field to be seen.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Nork__PeopleSearchScreen_SearchResults } from '#/features/people/search/Nork__PeopleSearchScreen_SearchResults';
import { SearchHeading } from '#/features/people/search/SearchHeading';
import { SharedSearchBar } from '#/features/people/search/SharedSearchBar';
import type { TextFieldHandle } from '#/form/fields/TextField';
import { useKeyword } from '#/form/pickers/useKeyword';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useHasArrived } from '#/navigation/api/useHasArrived';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { PageScrollView } from '#/ui/lists/PageScrollView';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/** The emptied field shows for a moment before it slides back. */
const cancelDelay = 150;

function PeopleSearchScreen() {
  const { systemBackground, gray6 } = Theme.useColors();
  // The route hides its header, so the bar itself has to keep clear of the status bar.
  const paddingTop = useSafeAreaInsets().top + Spacing.s2;
  const [keyword, search] = useKeyword();
  const field = useRef<TextFieldHandle>(null);

  const hasArrived = useHasArrived();
  // Focusing earlier would bring up the keyboard while the screen is still moving in.
  useEffect(() => {
    if (hasArrived) field.current?.focus();
  }, [hasArrived]);

  const [isCancelled, setCancelled] = useState(false);
  // Setting the flag twice changes nothing, so a double tap on Cancel goes back once. If the
  // screen goes away within the 150 ms, the cleanup stops the timer, which would otherwise take
  // one more screen off.
  useEffect(() => {
    if (!isCancelled) return undefined;
    field.current?.clear();
    const timer = setTimeout(() => navigate.back(), cancelDelay);
    return () => clearTimeout(timer);
  }, [isCancelled]);

  return (
    <View style={[NorkStyles.flex, { backgroundColor: gray6 }]}>
      <GridLayout.Row style={[styles.bar, { backgroundColor: systemBackground, paddingTop }]}>
        <SharedSearchBar ref={field} onChangeText={search} />
        <Nork__UI_Button.CancelButton onPress={() => setCancelled(true)} />
      </GridLayout.Row>
      {keyword === undefined ? (
        // A tap beside the controls hides the keyboard, as it does in the list.
        <PageScrollView keyboardShouldPersistTaps="handled">
          <SearchHeading text={t('people_search_screen.search_hint')} />
        </PageScrollView>
      ) : (
        // Nothing of an earlier keyword stays: neither its answer nor its scroll position.
        <Nork__PeopleSearchScreen_SearchResults key={keyword} keyword={keyword} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'center', gap: Spacing.s3, paddingBottom: Spacing.s2 },
});

/**
 * The width hangs on the component, so whoever needs it for a transition doesn't have to know the
 * search bar.
 */
export const Nork__PeopleSearchScreen = Object.assign(PeopleSearchScreen, {
  searchBarWidth: SharedSearchBar.width,
});
