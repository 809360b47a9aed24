import { captureException, init } from '@sentry/react-native';

export type CrashReports = {
  /** Without an address the reports go nowhere. */
  start: (dsn: string | undefined) => void;
  report: (error: unknown) => void;
};

export const crashReports: CrashReports = {
  start: (dsn) => init({ dsn }),
  report: (error) => void captureException(error),
};
