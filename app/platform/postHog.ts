import { type PostHog, usePostHog } from 'posthog-react-native';
import { buildSettings } from '#/platform/buildSettings';

export type PostHogClient = Pick<PostHog, 'capture' | 'group' | 'identify' | 'reset'>;

/** The product analytics. Builds without a key have no client, and everything that takes one takes none as well. */
export const postHog = {
  // The package complains in the log when it is asked for a client that isn't there.
  useClient: (buildSettings.POSTHOG_API_KEY ? usePostHog : () => undefined) as () =>
    | PostHogClient
    | undefined,
  capture: (client: PostHogClient | undefined, event: string) => client?.capture(event),
};
