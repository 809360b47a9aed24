import type { PostHog } from 'posthog-react-native';

export type PostHogClient = Pick<PostHog, 'capture' | 'group' | 'identify' | 'reset'>;

// The setting is written out here, so that the bundler leaves the package out of a release without a key.
const sdk: typeof import('posthog-react-native') | undefined = process.env.EXPO_PUBLIC_POSTHOG_API_KEY
  ? require('posthog-react-native')
  : undefined;

/** The product analytics. Builds without a key have no client, and everything that takes one takes none as well. */
export const postHog = {
  Provider: sdk?.PostHogProvider,
  useClient: (sdk?.usePostHog ?? (() => undefined)) as () => PostHogClient | undefined,
  capture: (client: PostHogClient | undefined, event: string) => client?.capture(event),
};
