import { useEffect } from 'react';
import { UrlNavigator } from '#/navigation/api/UrlNavigator';
import { type PushMessage, push } from '#/platform/push';

function open(message: PushMessage | undefined) {
  if (message?.url) UrlNavigator.navigate(message.url);
}

/** Opens what a tapped notification is about, whether the tap started the application or brought it back. */
export function useHandleBootstrapFromNotification(): void {
  useEffect(() => {
    push.getInitial().then(open, () => {});
    return push.subscribeToOpened(open);
  }, []);
}
