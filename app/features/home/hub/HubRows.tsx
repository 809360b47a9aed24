import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type PlainTextKey, t } from '#/i18n/I18n';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { GridMetrics } from '#/ui/theme/GridMetrics';

const { columnSize, gutterSize, marginSize } = GridMetrics;
const iconCellWidth = columnSize + 2 * gutterSize;

function Section({ title, children }: { title?: PlainTextKey; children: ReactNode }) {
  return (
    <Nork__UI_TableView.Section
      headerText={title && t(title)}
      showHeaderSeparator={false}
      showFooterSeparator={false}
      separatorMarginLeft={iconCellWidth}
      style={styles.section}
      containerStyle={styles.card}
    >
      {children}
    </Nork__UI_TableView.Section>
  );
}

const renderIcon = (icon: ReactNode) => <View style={styles.iconCell}>{icon}</View>;

type RowProps = {
  icon: Exclude<keyof typeof Nork__UI_Icon, 'Make' | 'Industries' | 'Particle'>;
  title: PlainTextKey;
  /** In the headline style, at the right. */
  value?: string;
  /** In place of the chevron. */
  accessory?: ReactNode;
  onPress: () => void;
};

function Row({ icon, title, value, accessory = Nork__UI_TableView.disclosureIndicator, onPress }: RowProps) {
  const Icon = Nork__UI_Icon[icon];
  return (
    <Nork__UI_TableView.Row
      size="M"
      wraps
      title={t(title)}
      content={value ? { labelValue: value } : 'labelOnly'}
      imageView={renderIcon(<Icon width={24} height={24} fill="indigo" stroke="none" />)}
      accessoryView={accessory}
      onPress={() => onPress()}
    />
  );
}

const styles = StyleSheet.create({
  section: { marginHorizontal: marginSize },
  card: { borderRadius: 12, overflow: 'hidden' },
  iconCell: { width: iconCellWidth, marginLeft: -marginSize, alignItems: 'center' },
});

export const HubRows = { Section, Row };
