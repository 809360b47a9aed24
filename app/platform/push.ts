import {
  getInitialNotification,
  getMessaging,
  getToken,
  onMessage,
  onNotificationOpenedApp,
  type RemoteMessage,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging';
import { hasFirebase } from '#/platform/hasFirebase';
import { storage } from '#/platform/storage';

export type PushMessage = {
  title?: string;
  body?: string;
  /** Where the message leads. */
  url?: string;
};

type Subscribe = (listener: (message: PushMessage) => void) => () => void;

export type PushFacility = {
  /** Where the push service finds this device. Absent when it doesn't say so soon: nobody may wait for it for ever. */
  getToken: () => Promise<string | undefined>;
  /** Messages that come while the application is in front, and which the phone therefore doesn't show. */
  subscribe: Subscribe;
  /** Messages whose notification was tapped and brought the running application to the front. */
  subscribeToOpened: Subscribe;
  /** The message whose notification started the application. */
  getInitial: () => Promise<PushMessage | undefined>;
  /** For the life of the process, also when the phone starts the application without a screen. */
  handleInBackground: (handler: () => Promise<void>) => void;
};

const toMessage = ({ notification, data }: RemoteMessage): PushMessage => ({
  title: notification?.title,
  body: notification?.body,
  url: typeof data?.url === 'string' ? data.url : undefined,
});

const openedKey = '@openedMessages';

/**
 * Whether the message hasn't opened its screen before. Android hands it over once more when the application, ended by
 * the system, comes back from the list of recent ones, and so does the package when it is asked again.
 */
async function isFirstOpening({ messageId }: RemoteMessage): Promise<boolean> {
  if (!messageId) return true;
  const opened: string[] = JSON.parse((await storage.get(openedKey)) ?? '[]');
  if (opened.includes(messageId)) return false;
  // The package remembers a hundred messages, too.
  await storage.set(openedKey, JSON.stringify([messageId, ...opened].slice(0, 100)));
  return true;
}

const tokenTimeout = 10_000;

export const push: PushFacility = {
  async getToken() {
    if (!hasFirebase()) return undefined;
    const tooLate = new Promise<undefined>((resolve) => setTimeout(resolve, tokenTimeout));
    return Promise.race([getToken(getMessaging()), tooLate]);
  },
  subscribe: (listener) =>
    hasFirebase() ? onMessage(getMessaging(), (message) => listener(toMessage(message))) : () => {},
  subscribeToOpened: (listener) =>
    hasFirebase()
      ? onNotificationOpenedApp(getMessaging(), async (message) => {
          listener(toMessage(message));
          await isFirstOpening(message).catch(() => {});
        })
      : () => {},
  async getInitial() {
    const message = hasFirebase() ? await getInitialNotification(getMessaging()) : null;
    return message && (await isFirstOpening(message).catch(() => true)) ? toMessage(message) : undefined;
  },
  handleInBackground(handler) {
    if (hasFirebase()) setBackgroundMessageHandler(getMessaging(), handler);
  },
};
