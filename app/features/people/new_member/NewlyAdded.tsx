/*
 * Lists the members it is given under a header with their count, and shows a tip while there are
 * none. It keeps no state, so order and names are the caller's to maintain. A press on a row opens
 * that member's edit page.
 */
import { StyleSheet } from 'react-native';
import type { User } from '#/graphql/fragments/users.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_UserRow } from '#/ui/lists/Nork__UI_UserRow';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

/** Who was added since the screen opened, or a tip while nobody was. */
export function NewlyAdded({ members }: { members: readonly User[] }) {
  // One member gives the header 'Newly Added / 1'. The tip and the rows exclude each other, since
  // the tip needs a length of 0. Rows are keyed by id, so they keep their identity when a new
  // member is put in front of them or a name changes.
  return (
    <Nork__UI_TableView.Section
      headerText={`${t('new_user_screen.newly_added')} / ${members.length}`}
      separatorMarginLeft={Nork__UI_UserRow.separatorMarginLeft}
      showHeaderSeparator={false}
      showFooterSeparator={false}
    >
      {members.length === 0 && (
        <GridLayout.Row style={styles.tip}>
          <Nork__UI_Icon.LightBulbIcon width={24} height={24} fill="secondaryLabel" stroke="none" />
          <Nork__UI_Text.Footnote color="secondaryLabel" style={NorkStyles.flex}>
            {t('new_user_screen.protip')}
          </Nork__UI_Text.Footnote>
        </GridLayout.Row>
      )}
      {members.map(({ id, name, avatarUrl }) => (
        <Nork__UI_UserRow
          key={id}
          name={name}
          avatarUrl={avatarUrl}
          onPress={() =>
            navigate('EDIT_USER_PROFILE_SCREEN', { employeeId: id, employeeName: name, fromAddingNew: true })
          }
        />
      ))}
    </Nork__UI_TableView.Section>
  );
}

const styles = StyleSheet.create({ tip: { gap: Spacing.s3, paddingVertical: Spacing.s4 } });
