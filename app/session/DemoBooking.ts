import { buildSettings } from '#/platform/buildSettings';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';

const baseUrl = buildSettings.DEMO_BOOKING_URL || 'https://norvik.example/demo';

/** The page on which one books a demo, filled in. Nobody can book without an e-mail address. */
function useCalendlyUrl(): string | undefined {
  const { name, email } = CurrentUserHooks.useCurrentUser();
  if (!email) return undefined;
  return `${baseUrl}?name=${encodeURIComponent(name)}&email=${encodeURIComponent(email)}`;
}

export const DemoBooking = { baseUrl, useCalendlyUrl };
