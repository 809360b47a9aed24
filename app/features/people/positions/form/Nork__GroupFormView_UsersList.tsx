/*
 * Lists the chosen members of a form and lets the user change them. The list is controlled:
 * `users` comes from the parent, the picker reports a new selection through `onSelect`, and the
 * rows change once the parent passes it back. The picker component wraps everything and draws the
 * heading, the button and the rows through a render function.
 */
import { StyleSheet, View } from 'react-native';
import { MemberRow } from '#/features/people/positions/MemberRow';
import { Nork__Form_EmployeesSelect } from '#/form/pickers/Nork__Form_EmployeesSelect';
import type { User } from '#/graphql/fragments/users.generated';
import { t } from '#/i18n/I18n';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { Spacing } from '#/ui/theme/Spacing';

const { Headline, Body, Caption1 } = Nork__UI_Text;

type Props = {
  users: readonly User[];
  /** Gets the whole new list. */
  onSelect: (users: readonly User[]) => void;
  /** Shown in the picker. */
  note?: string;
  /**
   * On unless a caller passes false; Nork__GroupFormView leaves it on, as its changes are stored
   * only by Save.
   */
  showSaveReminder?: boolean;
};

/** A form's list of members, with the button that opens the picker. */
export function Nork__GroupFormView_UsersList({ users, onSelect, note, showSaveReminder = true }: Props) {
  // Compared with each member by id and not by name, so a namesake does not get the "(You)".
  const me = CurrentUserHooks.useCurrentUser();
  const title = t('member_plural', { count: 2 });
  // `open` comes from the picker, which is why the button is drawn in here. With no users it reads
  // "+ Add", and from one user on "+ Add more".
  const render = (open: () => void) => (
    <View>
      <GridLayout.Row style={styles.heading}>
        <Headline accessibilityRole="header">{title}</Headline>
        <Nork__UI_Button.TextButton onPress={open}>
          <Body color="indigo">{`+ ${t(users.length > 0 ? 'add_more' : 'add')}`}</Body>
        </Nork__UI_Button.TextButton>
      </GridLayout.Row>
      {showSaveReminder && (
        <GridLayout.Row style={styles.reminder}>
          <Caption1 color="secondaryLabel">
            {t('company_management_edit_group_screen.save_your_changes')}
          </Caption1>
        </GridLayout.Row>
      )}
      <Nork__UI_TableView.Section
        showHeaderSeparator={false}
        showFooterSeparator={false}
        containerStyle={styles.rows}
      >
        {users.map((user) => (
          <MemberRow
            key={user.id}
            user={user}
            avatarSize={24}
            title={user.id === me.id ? `${user.name} (${t('you')})` : user.name}
          />
        ))}
      </Nork__UI_TableView.Section>
    </View>
  );
  return (
    <Nork__Form_EmployeesSelect
      title={title}
      value={users}
      onSelect={onSelect}
      note={note}
      type_="all"
      render={render}
    />
  );
}

const styles = StyleSheet.create({
  heading: { minHeight: 52, alignItems: 'center', justifyContent: 'space-between' },
  reminder: { marginBottom: Spacing.s2 },
  rows: { backgroundColor: 'transparent' },
});
