import { captureException, init } from '@sentry/browser';
import type { CrashReports } from '#/platform/crashReports';

export const crashReports: CrashReports = {
  start: (dsn) => void init({ dsn }),
  report: (error) => void captureException(error),
};
