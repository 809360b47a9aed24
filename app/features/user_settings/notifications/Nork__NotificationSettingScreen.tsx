import { EmailSettings } from '#/features/user_settings/notifications/EmailSettings';
import { NotificationSetting } from '#/features/user_settings/notifications/NotificationSetting';
import { t } from '#/i18n/I18n';
import { TabViewBinding } from '#/ui/controls/TabViewBinding';

/** How a person is told of news: by e-mail, and by push notifications on this device. */
export function Nork__NotificationSettingScreen() {
  return (
    <TabViewBinding.NorkTabView
      lazy_
      routes={[
        { key: 'email', title: t('notification_setting_screen.title') },
        { key: 'notification', title: t('notifications') },
      ]}
      renderScene={({ route }) => (route.key === 'email' ? <EmailSettings /> : <NotificationSetting />)}
    />
  );
}
