/*
 * Lets a newcomer pick the member they are, or nobody, before the account form. The members arrive
 * in the route parameters, the choice lives in local state, and the button passes it on together
 * with the workspace and the code. Nothing is sent to the server here, as the choice takes effect
 * only with the join request.
 */
import type { ReactNode } from 'react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SignUpPage } from '#/features/sign_up/SignUpPage';
import type { CompactUser } from '#/graphql/fragments/users.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { Nork__UI_CircleCheckMark } from '#/ui/controls/Nork__UI_CircleCheckMark';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { List } from '#/ui/lists/List';
import { Nork__UI_UserRow } from '#/ui/lists/Nork__UI_UserRow';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

type ItemProps = { selected: boolean; onPress: () => void; children: ReactNode };

/**
 * One option of a single choice. The caller owns the selection, and the item only displays it, as
 * a check mark and as the radio state for screen readers. The whole row can be pressed, not just
 * the mark.
 */
export function UserItem({ selected, onPress, children }: ItemProps) {
  return (
    <Nork__UI_TouchableContainer
      touchableType="highlight"
      accessibilityRole="radio"
      accessibilityState={{ checked: selected }}
      onPress={onPress}
    >
      <GridLayout.Row style={styles.item}>
        <View style={NorkStyles.flex}>{children}</View>
        <Nork__UI_CircleCheckMark checked={selected} />
      </GridLayout.Row>
    </Nork__UI_TouchableContainer>
  );
}

/** The newcomer says which of the members without an e-mail address they are. Whoever is none of them just goes on. */
export function Nork__SignUp_EmployeeSelectMissingInfoUserScreen() {
  const params = useRouteParams<'SIGN_UP_EMPLOYEE_SELECT_MISSING_INFO_USER_SCREEN'>();
  // Without the parameter the list is empty, and the titles and the button still appear.
  const { workspaceId, workspaceName, joinCode, users = [] } = params;
  // Undefined until a row is pressed. A press on another row replaces the choice, so there is one
  // member at most.
  const [selectedUser, select] = useState<CompactUser>();
  // Rows are matched by id, not by object. The button lies outside the list and works without a
  // choice: selectedUser is then undefined, and the account form starts from the drafted name and
  // sends no userId.
  return (
    <View style={NorkStyles.flex}>
      <List
        items={users}
        header={
          <SignUpPage.Titles
            title={t('sign_up_employee_select_account_screen.title')}
            subtitle={t('sign_up_employee_select_account_screen.subtitle')}
          />
        }
        renderItem={(user) => (
          <UserItem selected={user.id === selectedUser?.id} onPress={() => select(user)}>
            <Nork__UI_UserRow name={user.name} avatarUrl={user.avatarUrl} fluid showAccessory={false} />
          </UserItem>
        )}
      />
      <SignUpPage.FixedButton
        text={t('next')}
        margin={Spacing.s4}
        onPress={() =>
          navigate('SIGN_UP_EMPLOYEE_NEW_ACCOUNT_SCREEN', {
            workspaceId,
            workspaceName,
            joinCode,
            selectedUser,
          })
        }
      />
    </View>
  );
}

/**
 * A minimum height, not a fixed one, so that a row can grow with larger text.
 */
const styles = StyleSheet.create({ item: { minHeight: 64, alignItems: 'center' } });
