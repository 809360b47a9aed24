import { Nork__UI_ErrorScreen } from '#/ui/status/Nork__UI_ErrorScreen';

/** These routes have no settings, and nothing leads to them. */
function UnavailableSettingScreen() {
  return <Nork__UI_ErrorScreen message="" errorType="cannot_load" />;
}

export const Nork__ReminderSettingScreen = UnavailableSettingScreen;
export const Nork__PrivacySettingScreen = UnavailableSettingScreen;
