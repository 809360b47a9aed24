import { crashReports } from '#/platform/crashReports';

/** For a step whose failure may neither take the answer at hand with it nor the application. It is only reported. */
export function safely<Result>(step: () => Result): Result | undefined {
  try {
    return step();
  } catch (error) {
    crashReports.report(error);
    return undefined;
  }
}
