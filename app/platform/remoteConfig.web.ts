import { panel } from '#/platform/panel.web';
import type { RemoteConfigFacility } from '#/platform/remoteConfig';

// The application asks once at its start, so another answer of the panel starts it once more.
panel.subscribe('remoteConfig', () => location.reload());

export const remoteConfig: RemoteConfigFacility = { fetch: async () => panel.get('remoteConfig') };
