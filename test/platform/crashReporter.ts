import type { CrashReporterService } from '#/platform/reporting/crashReporter';

/** What has been sent to the crash reporter: errors, messages and breadcrumbs, in order. */
export const crashReports: unknown[] = [];

beforeEach(() => {
  crashReports.length = 0;
});

export const crashReporter = {
  start: () => {},
  captureException: (error) => void crashReports.push(error),
  captureMessage: (message) => void crashReports.push(message),
  addBreadcrumb: (crumb) => void crashReports.push(crumb),
  setUser: () => {},
  setExtra: () => {},
} satisfies CrashReporterService;
