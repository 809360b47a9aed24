/*
 * Renders the log-out row of the menu. A press only opens a confirmation, and agreeing to it
 * starts the log-out, whose progress comes back as a flag that puts a spinner into the row.
 */
import { DeviceHooks } from '#/core/DeviceHooks';
import { Nork__UserMenu_RoundIcon } from '#/features/user_settings/Nork__UserMenu_RoundIcon';
import { t } from '#/i18n/I18n';
import { LogOutHooks } from '#/session/LogOutHooks';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';

export function Nork__UserMenu_LogoutItem() {
  const confirm = DeviceHooks.useConfirmation();
  // While loggingOut is false the accessory is false too, which React renders as nothing, so the
  // spinner takes up no place in the idle row.
  const [logOut, loggingOut] = LogOutHooks.useLogOut();
  return (
    <Nork__UI_TableView.Row
      imageView={
        <Nork__UserMenu_RoundIcon>
          <Nork__UI_Icon.Logout width={24} height={24} fill="none" stroke="white" />
        </Nork__UserMenu_RoundIcon>
      }
      title={t('logout')}
      content="labelOnly"
      size="M"
      accessoryView={loggingOut && <Nork__UI_LoadingSpinner />}
      onPress={() =>
        confirm({
          message: t('user_menu_screen.sign_out_confirmation'),
          confirmText: t('agree'),
          onConfirm: logOut,
        })
      }
    />
  );
}
