import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { SharedElements } from '#/navigation/api/SharedElements';
import { SearchBar } from '#/ui/controls/SearchBar';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { SharedElement } = SharedElements;

/** Leaves room for the search screen's cancel button. */
const width = GridMetrics.currentScreenWidth - 2 * GridMetrics.marginSize - 56 - Spacing.s3;

type Props = Pick<ComponentProps<typeof SearchBar>, 'ref' | 'editable' | 'onChangeText'> & {
  isOrigin?: boolean;
};

/** The field that slides from the people screen to the search screen. Its background fills the row. */
function Bar({ isOrigin, ...field }: Props) {
  const { gray6: backgroundColor } = Theme.useColors();
  return (
    <View style={NorkStyles.flex}>
      <SharedElement id="searchBarBackground" isOrigin={isOrigin} style={StyleSheet.absoluteFill}>
        <View style={[styles.background, { backgroundColor }]} />
      </SharedElement>
      <SharedElement id="searchBar" isOrigin={isOrigin} style={styles.field}>
        <SearchBar {...field} autoFocus={false} />
      </SharedElement>
    </View>
  );
}

const styles = StyleSheet.create({
  background: { height: 36, borderRadius: 10 },
  // "Cancel" is longer in some languages.
  field: { width, maxWidth: '100%' },
});

export const SharedSearchBar = Object.assign(Bar, { width });
