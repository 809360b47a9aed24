import { useEffect } from 'react';
import { FlashMessage } from '#/core/FlashMessage';
import { UrlNavigator } from '#/navigation/api/UrlNavigator';
import { type PushMessage, push } from '#/platform/push';
import { Theme } from '#/ui/theme/Theme';

function receive({ title, body, url }: PushMessage) {
  if (url?.includes('onboarding_survey')) return UrlNavigator.navigate(url);
  if (!title || !body) return;
  FlashMessage.showCustomMessage({
    type: 'info',
    message: title,
    description: body,
    backgroundColor: Theme.privateColors.indigo,
    onPress: url ? () => UrlNavigator.navigate(url) : undefined,
  });
}

/** The phone shows no notification of the application in front, so the application shows it itself. */
export const useReceiveForegroundNotification = () => useEffect(() => push.subscribe(receive), []);
