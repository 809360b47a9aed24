import { useState } from 'react';
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { TimeFormatHooks } from '#/core/time/TimeFormatHooks';
import { SettingsOperations } from '#/features/user_settings/SettingsOperations';
import { SwitchItem } from '#/features/user_settings/SwitchItem';
import { t } from '#/i18n/I18n';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';

const getSaved = () => AppStoreSetup.getAppState().session.user?.settings?._24HourTime ?? false;

/** Whether times are written with 24 hours. The switch moves at once, and back if the server doesn't follow. */
function TimeFormatItem() {
  const dispatch = AppStore.useDispatch();
  const saved = TimeFormatHooks.useIs24hTimeFormat();
  const [state, setState] = useState({ saved, isOn: saved });
  if (state.saved !== saved) setState({ saved, isOn: saved });
  const turn = (isOn: boolean) => setState({ saved, isOn });
  const [updateUserSettings] = SettingsOperations.UpdateUserSettingsNorkMutation.use();

  const change = (isOn: boolean) => {
    turn(isOn);
    const turnBack = () => turn(getSaved());
    updateUserSettings({
      variables: { input: { _24HourTime: isOn } },
      onCompleted: (user) => user && dispatch(AppAction.Session.SetUser(user)),
      onError: turnBack,
      onFailure: turnBack,
    });
  };
  return (
    <SwitchItem
      icon={<Nork__UI_Icon.ClockOutlineIcon width={24} height={24} fill="white" stroke="none" />}
      label={t('24_hour_time')}
      numberOfLines={1}
      value={state.isOn}
      onValueChange={change}
    />
  );
}

export const Nork__UserMenu_24hFormatItem = Object.assign(TimeFormatItem, { Styles: SwitchItem.Styles });
