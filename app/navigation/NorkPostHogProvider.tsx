import type { PropsWithChildren } from 'react';
import { SharedUtils } from '#/core/SharedUtils';
import { buildSettings } from '#/platform/buildSettings';
import { postHog } from '#/platform/postHog';

/** Only builds with a key tell the product analytics anything. */
export function NorkPostHogProvider({ children }: PropsWithChildren) {
  if (!postHog.Provider) return children;
  return (
    <postHog.Provider
      apiKey={buildSettings.POSTHOG_API_KEY}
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
    </postHog.Provider>
  );
}
