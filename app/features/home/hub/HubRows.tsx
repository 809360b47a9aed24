/*
 * Supplies the card and the row that the menu's sections are built from, both of which take
 * translation keys as titles and translate them here.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { IconRow, type IconRowProps } from '#/features/home/IconRow';
import { type PlainTextKey, t } from '#/i18n/I18n';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { GridMetrics } from '#/ui/theme/GridMetrics';

function Section({ title, children }: { title?: PlainTextKey; children: ReactNode }) {
  return (
    <Nork__UI_TableView.Section
      headerText={title && t(title)}
      showHeaderSeparator={false}
      showFooterSeparator={false}
      separatorMarginLeft={IconRow.iconWidth}
      style={styles.section}
      containerStyle={styles.card}
    >
      {children}
    </Nork__UI_TableView.Section>
  );
}

type RowProps = Omit<IconRowProps, 'title'> & { title: PlainTextKey };
/**
 * `title` is taken out of the spread because `IconRow` expects the translated text, not the key.
 */
const Row = ({ title, ...row }: RowProps) => <IconRow {...row} title={t(title)} />;

/**
 * `overflow: 'hidden'` clips the rows to the card's rounded corners; otherwise their own square
 * corners could cover them.
 */
const styles = StyleSheet.create({
  section: { marginHorizontal: GridMetrics.marginSize },
  card: { borderRadius: 12, overflow: 'hidden' },
});

export const HubRows = { Section, Row };
