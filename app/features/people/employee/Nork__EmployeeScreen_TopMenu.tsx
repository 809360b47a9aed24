/*
 * Builds the menu for a member from what the viewer may do: edit, unarchive and archive. Editing
 * just navigates. The other two share one path: a press asks for confirmation, confirming sends
 * the mutation, and its completion shows a message, closes the menu and goes back.
 */
import { StyleSheet } from 'react-native';
import { DeviceHooks } from '#/core/DeviceHooks';
import { FlashMessage } from '#/core/FlashMessage';
import { useArchiveMember, useUnarchiveMember } from '#/features/people/ArchiveMemberOperations';
import type { UserProfile } from '#/graphql/fragments/profiles.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useWhileInFront } from '#/navigation/api/useWhileInFront';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { MoreMenu, type MoreMenuItem } from '#/ui/overlays/MoreMenu';
import { Theme } from '#/ui/theme/Theme';

/**
 * Shared with the pencil button of the top bar, so both open the same page with the same
 * parameters.
 */
export const editProfile = ({ id, name }: UserProfile) =>
  navigate('EDIT_USER_PROFILE_SCREEN', { employeeId: id, employeeName: name });

/** The "more" button of those who manage a member, with its menu. */
export function Nork__EmployeeScreen_TopMenu({ employee }: { employee: UserProfile }) {
  const can = PolicyHooks.useNorkUserPolicy(employee);
  const confirm = DeviceHooks.useConfirmation();
  const whileInFront = useWhileInFront();
  // Both hooks run on every render, whatever the permissions, because stateItem is called
  // conditionally and so must not call hooks itself.
  const mutations = { archive: useArchiveMember(), unarchive: useUnarchiveMember() };

  function stateItem(action: 'archive' | 'unarchive'): MoreMenuItem {
    const [mutate, loading] = mutations[action];
    // Carries the menu's close function through to the completion of the mutation.
    const send = (close: () => void) =>
      mutate({
        variables: { input: { userId: employee.id } },
        onCompleted() {
          // The suffix makes 'archived' or 'unarchived' out of the action.
          FlashMessage.showSuccessMessage(`${action}d`, 1, t('member'));
          close();
          // The page may have been left while the answer was on its way.
          whileInFront(navigate.back);
        },
      });
    // keepsOpen holds the menu up during the question and the request, so that loading can be
    // seen. Closing is then up to this item: cancelling does it, and so does completion.
    return {
      icon: <Nork__UI_Icon.TrayAndArrowDownIcon width={22} height={20} fill="indigo" stroke="none" />,
      loading: loading,
      title: t(action),
      description: t(`employee_screen.top_menu.${action}_description`),
      keepsOpen: true,
      onPress(close) {
        confirm({
          message: t(`employee_screen.${action}_member_confirmation`, { employeeName: employee.name }),
          confirmText: t(action),
          confirmStyle: action === 'archive' ? 'destructive' : 'default',
          onConfirm: () => void send(close),
          onCancel: close,
        });
      },
    };
  }

  // An action that is not permitted leaves false in the list instead of an item.
  return (
    <MoreMenu
      dotColor={Theme.useColors().white}
      style={styles.button}
      items={[
        can('update') && {
          icon: <Nork__UI_Icon.PencilSquare width={20} height={20} fill="indigo" stroke="none" />,
          title: t('edit'),
          description: t('employee_screen.top_menu.edit_description'),
          onPress: () => editProfile(employee),
        },
        can('unarchive') && stateItem('unarchive'),
        can('archive') && stateItem('archive'),
      ]}
    />
  );
}

const styles = StyleSheet.create({ button: { backgroundColor: 'rgba(88, 86, 214, 0.3)' } });
