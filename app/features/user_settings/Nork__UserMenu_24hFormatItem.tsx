/*
 * Renders one switch row for the 24-hour setting. The current setting passes through a
 * quick-change value, which supplies the position to show and the function a press calls, and that
 * function sends the wanted position through the user settings mutation.
 */
import { TimeFormatHooks } from '#/core/time/TimeFormatHooks';
import { SettingsOperations } from '#/features/user_settings/SettingsOperations';
import { SwitchItem } from '#/features/user_settings/SwitchItem';
import { QuickChanges } from '#/graphql/QuickChanges';
import { t } from '#/i18n/I18n';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';

/** Whether times are written with 24 hours. The switch moves at once, and back if the server doesn't follow. */
function TimeFormatItem() {
  const updateUserSettings = SettingsOperations.useUpdateUserSettings();
  // The parameter carries the name of the input field, so the shorthand builds the input:
  // switching on sends { _24HourTime: true }.
  const [isOn, turn] = QuickChanges.useValue(TimeFormatHooks.useIs24hTimeFormat(), (_24HourTime) =>
    updateUserSettings({ input: { _24HourTime } }),
  );
  return (
    <SwitchItem
      icon={<Nork__UI_Icon.ClockOutlineIcon width={24} height={24} fill="white" stroke="none" />}
      label={t('24_hour_time')}
      numberOfLines={1}
      value={isOn}
      onValueChange={(wanted) => void turn(wanted)}
    />
  );
}

export const Nork__UserMenu_24hFormatItem = Object.assign(TimeFormatItem, { Styles: SwitchItem.Styles });
