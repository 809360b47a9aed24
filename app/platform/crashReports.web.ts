import type { CrashReports } from '#/platform/crashReports';

/** The package is a download of its own, for which the first screen doesn't wait. */
let sentry: Promise<typeof import('@sentry/browser') | undefined> | undefined;

const report = (error: unknown) => void sentry?.then((loaded) => loaded?.captureException(error));

export const crashReports: CrashReports = {
  start(dsn) {
    if (!dsn) return;
    // Until the package listens by itself.
    const early = new AbortController();
    window.addEventListener('error', ({ error }) => report(error), { signal: early.signal });
    window.addEventListener('unhandledrejection', ({ reason }) => report(reason), { signal: early.signal });
    sentry = import('@sentry/browser')
      .then((loaded) => {
        loaded.init({ dsn });
        return loaded;
      })
      .catch(() => undefined)
      .finally(() => early.abort());
  },
  report,
};
