import { buildSettings } from '#/platform/buildSettings';

const url = buildSettings.WEB_DASHBOARD_URL || 'https://app.norvik.example';

/** The web application for managers. `host` is the address as texts show it. */
export const WebDashboard = { url, host: url.replace(/^https?:\/\/|\/+$/g, '') };
