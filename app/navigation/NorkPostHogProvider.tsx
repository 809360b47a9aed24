import { PostHogProvider } from 'posthog-react-native';
import type { PropsWithChildren } from 'react';
import { SharedUtils } from '#/core/SharedUtils';
import { buildSettings } from '#/platform/buildSettings';

/** Only builds with a key tell the product analytics anything. */
export function NorkPostHogProvider({ children }: PropsWithChildren) {
  const { POSTHOG_API_KEY } = buildSettings;
  if (!POSTHOG_API_KEY) return children;
  return (
    <PostHogProvider
      apiKey={POSTHOG_API_KEY}
      autocapture
      options={{
        enableSessionReplay: true,
        sessionReplayConfig: {
          // Codes, faces and conversations stay on the phone.
          maskAllTextInputs: true,
          maskAllImages: true,
          captureLog: false,
          captureNetworkTelemetry: true,
          throttleDelayMs: SharedUtils.PlatformEx.isIOS ? 1000 : 500,
        },
      }}
    >
      {children}
    </PostHogProvider>
  );
}
