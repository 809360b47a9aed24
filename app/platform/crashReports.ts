import { captureException, init } from '@sentry/react-native';

export type CrashReports = {
  /** Without an address the reports go nowhere, and the package stays unloaded. */
  start: (dsn: string | undefined) => void;
  report: (error: unknown) => void;
};

let isStarted = false;

export const crashReports: CrashReports = {
  // At once, not after the first screen: a crash on the way there is the one that matters most.
  start(dsn) {
    if (!dsn) return;
    init({ dsn });
    isStarted = true;
  },
  report(error) {
    if (isStarted) captureException(error);
  },
};
