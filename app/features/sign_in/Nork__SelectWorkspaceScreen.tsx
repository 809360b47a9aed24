/*
 * Greets a person and lets them pick one of their workspaces, or says that there is none. The list
 * comes from the route's params or from the choice saved in the session. A pick stays in local
 * state until the main button hands it to `SessionSwitch`. With or without workspaces, the person
 * can also sign out, after a question, and start over at the sign-in screen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DeviceHooks } from '#/core/DeviceHooks';
import { AppStore } from '#/core/store/AppStore';
import { PageButtons } from '#/features/sign_in/PageButtons';
import { SignedOutPage } from '#/features/sign_in/SignedOutPage';
import { startOver } from '#/features/sign_in/startOver';
import type { Workspace } from '#/graphql/fragments/workspace.generated';
import { t } from '#/i18n/I18n';
import { Routes } from '#/navigation/api/Routes';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { SessionSwitch } from '#/session/SessionSwitch';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

function Instruction({ children }: { children: string }) {
  return (
    <Nork__UI_Text.Headline color="secondaryLabel" style={[NorkStyles.textCenter, styles.instruction]}>
      {children}
    </Nork__UI_Text.Headline>
  );
}

function ReLoginButton() {
  const confirm = DeviceHooks.useConfirmation();
  // Runs only once the question is agreed to. The session is left before the navigation starts
  // over, so the sign-in screen isn't opened ahead of that.
  const signOut = () => {
    SessionSwitch.leave();
    startOver(Routes.signInScreen);
  };
  return (
    <PageButtons.Secondary
      text={t('select_workspace_screen.or_login_with_another_account')}
      onPress={() =>
        confirm({
          message: t('user_menu_screen.sign_out_confirmation'),
          confirmText: t('agree'),
          onConfirm: signOut,
        })
      }
    />
  );
}

type ItemProps = { name: string; selected: boolean; onPress: () => void };

/**
 * Made once, outside the component, so that React gets the same element on each render and can
 * skip it.
 */
const checkMark = <Nork__UI_Icon.Checkmark width={16} height={16} fill="indigo" stroke="none" />;

/**
 * Keeps no state of its own: `selected` both draws the mark and tells screen readers which radio
 * is checked, so the two can't disagree.
 */
function WorkspaceItem({ name, selected, onPress }: ItemProps) {
  return (
    <Nork__UI_TouchableContainer
      touchableType="highlight"
      onPress={onPress}
      accessibilityRole="radio"
      accessibilityState={{ checked: selected }}
    >
      <Nork__UI_TableView.Row
        title={name}
        content="labelOnly"
        size="M"
        accessoryView={selected ? checkMark : undefined}
      />
    </Nork__UI_TouchableContainer>
  );
}

function Nork__SelectWorkspaceScreen_WorkspacesList({
  workspaces,
}: {
  /**
   * The type asks for at least one workspace, so that `workspaces[0]` below is never undefined. An
   * empty list has to go to the other component.
   */
  workspaces: readonly [Workspace, ...Workspace[]];
}) {
  // The first one is selected from the start, so the main button has a workspace to enter even if
  // no row was pressed. This initial value is read on the first render only.
  const [selected, setSelected] = useState(workspaces[0]);
  return (
    <>
      <Instruction>{t('select_workspace_screen.invited_description')}</Instruction>
      <View accessibilityRole="radiogroup">
        <Nork__UI_TableView.Section>
          {workspaces.map((workspace) => (
            <WorkspaceItem
              key={workspace.id}
              name={workspace.name}
              selected={workspace.id === selected.id}
              onPress={() => setSelected(workspace)}
            />
          ))}
        </Nork__UI_TableView.Section>
      </View>
      <PageButtons.Primary
        text={t('select_workspace_screen.get_started')}
        onPress={() => SessionSwitch.enterWorkspace(selected)}
      />
      <ReLoginButton />
    </>
  );
}

function Nork__SelectWorkspaceScreen_NoWorkspace() {
  return (
    <>
      <Instruction>{t('select_workspace_screen.no_membership_description.default')}</Instruction>
      <Instruction>{t('select_workspace_screen.no_membership_instruction')}</Instruction>
      <ReLoginButton />
    </>
  );
}

/** Where somebody chooses into which of their workspaces they sign in. An interrupted choice is in the session. */
export function Nork__SelectWorkspaceScreen() {
  const saved = AppStore.useSelector((state) => state.session.workspaceChoice);
  // The params are spread last, so a key they carry wins over the saved choice, while a key they
  // lack is filled from it. Spreading a missing choice adds nothing. With neither source the list
  // is empty and there is no name.
  const { whoami, workspaces = [] } = {
    ...(saved && SessionSwitch.readChoice(saved)),
    ...useRouteParams<'SELECT_WORKSPACE_SCREEN'>(),
  };
  // Taking the list apart shows the type checker that it isn't empty: once `first` is known to
  // exist, `[first, ...others]` fits the type that the list component asks for.
  const [first, ...others] = workspaces;
  // The name up to its first blank: "Ada May Lee" gives "Ada". Without `whoami` the whole chain
  // stops at undefined, which selects the greeting without a name.
  const currentUserName = whoami?.name.split(' ')[0];
  return (
    <SignedOutPage
      title={
        currentUserName === undefined
          ? t('select_workspace_screen.greeting')
          : t('select_workspace_screen.greeting_with_user', { currentUserName })
      }
    >
      {first ? (
        <Nork__SelectWorkspaceScreen_WorkspacesList workspaces={[first, ...others]} />
      ) : (
        <Nork__SelectWorkspaceScreen_NoWorkspace />
      )}
    </SignedOutPage>
  );
}

const styles = StyleSheet.create({
  instruction: {
    marginTop: Spacing.s4,
    marginBottom: Spacing.s4,
    paddingHorizontal: GridMetrics.paddingSize,
  },
});
