/*
 * Draws a navigation row for one way of adding members: the way picks both the icon and the
 * translated title, and the caller supplies what a press does. A small row shows a rounded tile in
 * place of the circle.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '#/i18n/I18n';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/**
 * Sets the circle's size, its radius of 44 / 2 = 22 and the exported title inset, so separators
 * stay in line with the titles of the large rows.
 */
const circleSize = 44;

/**
 * The keys define the type of `way` and end the title's translation key, so a new way needs an
 * entry here and a text.
 */
const icons = {
  add_team_member: 'PersonBadgePlus',
  import_from_contacts: 'BookCloseIcon',
  share_join_code: 'LinkBadgePlus',
} as const;

type Props = { way: keyof typeof icons; onPress: () => void; small?: boolean };

function Row({ way, onPress, small = false }: Props) {
  const { indigo } = Theme.useColors();
  const Icon = Nork__UI_Icon[icons[way]];
  const size = small ? 20 : 24;
  return (
    <Nork__UI_TableView.NavigationRow
      imageView={
        <View style={[styles.circle, small && styles.tile, { backgroundColor: indigo }]}>
          <Icon width={size} height={size} fill="white" stroke="none" />
        </View>
      }
      title={t(`add_your_team_screen.${way}`)}
      content="labelOnly"
      size="M"
      wraps
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  circle: {
    ...NorkStyles.center,
    width: circleSize,
    height: circleSize,
    borderRadius: circleSize / 2,
    marginRight: Spacing.s3,
  },
  tile: { width: 32, height: 32, borderRadius: 8 },
});

/** A row that leads to one of the ways to bring people in. */
export const WayToAdd = Object.assign(Row, { titleInset: GridMetrics.marginSize + circleSize + Spacing.s3 });
