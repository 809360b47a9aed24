import { View } from 'react-native';
import { NotificationClearing } from '#/navigation/NotificationClearing';
import { useHandleBootstrapFromNotification } from '#/navigation/useHandleBootstrapFromNotification';
import { useReceiveForegroundNotification } from '#/shell/useReceiveForegroundNotification';

/** Takes care of push messages as long as the application runs. It shows nothing itself. */
export function NotificationsHandler({ clearOnMounted = true }: { clearOnMounted?: boolean }) {
  NotificationClearing.useClearNotificationsWhenAppMounted(clearOnMounted);
  useHandleBootstrapFromNotification();
  useReceiveForegroundNotification();
  return <View />;
}
