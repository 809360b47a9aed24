import { analytics } from '#/platform/analytics';
import { crashReports } from '#/platform/crashReports';

type Parameters = Record<string, string | boolean>;

const log = (name: string, parameters?: Parameters) =>
  void analytics.logEvent(name, parameters).catch(crashReports.report);

/** Counts what people do with the application. The names stand in `AnalyticEvents`. */
export const Analytics = {
  logEvent: (name: string) => log(name),
  logEventWithParams: (name: string, parameters: Parameters) => log(name, parameters),
};
