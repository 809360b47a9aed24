/*
 * Shows one position in the list, with its name, number of members and colour. A tap opens the
 * details; a swipe, for those who may manage positions, asks for confirmation and then deletes
 * through PositionChanges.useDelete.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { PositionChanges } from '#/features/people/positions/PositionChanges';
import type { FullGroup } from '#/graphql/fragments/groups.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { Nork__UI_SwipeableDeleteRow } from '#/ui/lists/Nork__UI_SwipeableDeleteRow';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Theme } from '#/ui/theme/Theme';

type Props = { group: FullGroup; hasSeparatorLine: boolean };

export function Nork__GroupsScreen_Item({ group, hasSeparatorLine }: Props) {
  const { run, deleting, question } = PositionChanges.useDelete(group);
  // Painted on the body that moves with the swipe, which would otherwise have no background of its
  // own.
  const { systemBackground: backgroundColor } = Theme.useColors();
  const open = () =>
    navigate('COMPANY_MANAGEMENT_GROUP_DETAILS_SCREEN', { group, headerBackTitle: t('position_plural') });
  // The height is 64 for the row plus a hairline for the separator, and stays the same for the
  // last row, which has no line. `bringBack` serves as onKept, so a row whose deletion was refused
  // or failed returns to its place.
  return (
    <Nork__UI_SwipeableDeleteRow
      height={64 + StyleSheet.hairlineWidth}
      swipeable={PositionChanges.useCanManage()}
      loading={deleting}
      confirmationMessage={question}
      onConfirm={(bringBack) => run({ onKept: bringBack })}
      renderBody={(style) => (
        <Animated.View style={[{ backgroundColor }, style]}>
          <Nork__UI_TableView.Row
            title={group.name}
            content={{ subTitle: t('personWithCount', { count: group.users.length }) }}
            accessoryView={<View style={[styles.swatch, { backgroundColor: group.color }]} />}
            onPress={open}
          />
          {hasSeparatorLine && <Nork__UI_SeparatorLine />}
        </Animated.View>
      )}
    />
  );
}

const styles = StyleSheet.create({ swatch: { width: 20, height: 20, borderRadius: 10 } });
