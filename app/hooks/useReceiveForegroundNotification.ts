/*
 * Handles a push message that arrives while the application is in front. A message about the
 * onboarding survey opens its screen at once; another one becomes a flash message that opens its
 * address when pressed, unless its text is incomplete or its conversation is already on the
 * screen. The subscription lasts as long as the component that uses the hook.
 */
import { useEffect } from 'react';
import { FlashMessage } from '#/core/FlashMessage';
import { ConversationInFront } from '#/hooks/ConversationInFront';
import { UrlNavigator } from '#/navigation/api/UrlNavigator';
import { type PushMessage, push } from '#/platform/push';
import { Theme } from '#/ui/theme/Theme';

/**
 * Needs the slash after the id: 'channels/42/messages' gives '42', while 'channels/42' and a
 * missing address give undefined.
 */
const channelOf = (url: string | undefined) => /^(?:norvik:\/\/)?channels\/([^/]+)\//.exec(url ?? '')?.[1];

function receive({ title, body, url }: PushMessage) {
  // Stands before the check of title and body, so a survey opens even when its message has no
  // text.
  if (url?.includes('onboarding_survey')) return UrlNavigator.navigate(url);
  if (!title || !body) return;
  const channelId = channelOf(url);
  // Without a channel in the address there is no conversation to compare, and the message is
  // shown.
  if (channelId && ConversationInFront.is(channelId)) return;
  FlashMessage.showCustomMessage({
    type: 'info',
    message: title,
    description: body,
    isShort: true,
    backgroundColor: Theme.privateColors.indigo,
    onPress: url ? () => UrlNavigator.navigate(url) : undefined,
  });
}

/** The phone shows no notification of the application in front, so the application shows it itself. */
export const useReceiveForegroundNotification = () => useEffect(() => push.subscribe(receive), []);
