import { PreferenceHooks } from '#/core/PreferenceHooks';
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import { SwitchItem } from '#/features/user_settings/SwitchItem';
import { t } from '#/i18n/I18n';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';

/** Whether the clock of a running shift shows what is left of it. The choice stays on this device. */
export function Nork__UserMenu_UseCountDownShiftTimerItem() {
  const dispatch = AppStore.useDispatch();
  return (
    <SwitchItem
      icon={<Nork__UI_Icon.StopWatchIcon width={26} height={26} fill="white" stroke="none" />}
      label={t('shift_countdown_timer')}
      numberOfLines={2}
      value={PreferenceHooks.useCountDownShiftTimer()}
      onValueChange={() => dispatch(AppAction.Session.ToggleCountDownShiftTimer())}
    />
  );
}
