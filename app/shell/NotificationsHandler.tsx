import { View } from 'react-native';
import { NotificationClearing } from '#/hooks/NotificationClearing';
import { useHandleBootstrapFromNotification } from '#/hooks/useHandleBootstrapFromNotification';
import { useReceiveForegroundNotification } from '#/hooks/useReceiveForegroundNotification';

/** Takes care of push messages as long as the application runs. It shows nothing itself. */
export function NotificationsHandler({ clearOnMounted = true }: { clearOnMounted?: boolean }) {
  NotificationClearing.useClearNotificationsWhenAppMounted(clearOnMounted);
  useHandleBootstrapFromNotification();
  useReceiveForegroundNotification();
  return <View />;
}
