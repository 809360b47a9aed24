/*
 * Lays out a form as a scrolling page of field groups within one table section. The keyboard's
 * navigation bar is placed after the scroll view, not inside it, so it does not scroll away with
 * the fields.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { KeyboardScrollView } from '#/ui/keyboard/KeyboardScrollView';
import { Nork__UI_KeyboardAccessoryNavigation } from '#/ui/keyboard/Nork__UI_KeyboardAccessoryNavigation';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { GridLayout } from '#/ui/theme/GridLayout';

/** A form's groups of fields, with a line between them. */
export function FormPage({ children }: { children: readonly ReactNode[] }) {
  // `children` is typed as an array, so a page needs at least two groups in JSX; a single child
  // does not fit the type.
  return (
    <GridLayout.Grid>
      <KeyboardScrollView>
        <Nork__UI_TableView.Section
          separatorMarginLeft={0}
          showHeaderSeparator={false}
          showFooterSeparator={false}
          containerStyle={styles.groups}
        >
          {children}
        </Nork__UI_TableView.Section>
      </KeyboardScrollView>
      <Nork__UI_KeyboardAccessoryNavigation />
    </GridLayout.Grid>
  );
}

/**
 * Lets the page's own background show through behind the groups.
 */
const styles = StyleSheet.create({ groups: { backgroundColor: 'transparent' } });
