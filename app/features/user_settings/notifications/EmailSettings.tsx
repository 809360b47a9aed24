/*
 * Lists the e-mail settings of the current workspace as switches. Each row reads its position from
 * the membership settings in the session and sends a change through the shared settings operation,
 * whose answer updates that session again.
 */
import { Nork__NotificationSettingScreen_Switch } from '#/features/user_settings/Nork__NotificationSettingScreen_Switch';
import { SettingsOperations } from '#/features/user_settings/SettingsOperations';
import { t } from '#/i18n/I18n';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { PageScrollView } from '#/ui/lists/PageScrollView';

/**
 * `field` names both the setting that is read and the input field that is sent, while `text` is
 * the stem of two translation keys: 'shift_reminder' also gives 'shift_reminder_desc'.
 */
const rows = [
  { field: 'emailSchedulePosted', text: 'shift_published', height: 64 },
  { field: 'emailShiftReminder', text: 'shift_reminder', height: 84 },
  { field: 'emailShiftOfferRequest', text: 'shift_offer_request', height: 64 },
  { field: 'emailShiftSwapRequest', text: 'shift_swap_request', height: 64 },
] as const;

function EmailSwitch({ field, text, height }: (typeof rows)[number]) {
  // A setting that is null or undefined shows as on, also when there are no membership settings at
  // all. A stored false stays false, since ?? replaces only null and undefined.
  const { id: userId, membershipSettings } = CurrentUserHooks.useCurrentUser();
  // Called once per row, so `loading` disables just the switch whose change is under way. The
  // outcomes passed on in onChange are the callbacks for completion, error and failure, in the
  // order this function expects.
  const [update, loading] = SettingsOperations.useUpdateMembershipSettings();
  return (
    <Nork__NotificationSettingScreen_Switch
      label={t(`notification_setting_screen.${text}`)}
      description={t(`notification_setting_screen.${text}_desc`)}
      value={membershipSettings?.[field] ?? true}
      onChange={(isOn, ...outcomes) => update({ input: { userId, [field]: isOn } }, ...outcomes)}
      disabled={loading}
      height={height}
    />
  );
}

/** Which e-mails the member gets from this workspace. */
export function EmailSettings() {
  return (
    <PageScrollView>
      <Nork__UI_TableView.Section showHeaderSeparator={false} showFooterSeparator={false}>
        {rows.map((row) => (
          <EmailSwitch key={row.field} {...row} />
        ))}
      </Nork__UI_TableView.Section>
    </PageScrollView>
  );
}
