import type { AppSettings } from '#/models/launch/appCreationParams';
import type { Id } from '#/models/types';
import { firstScreenShown } from '#/platform/firstScreen';
import { crashReporter } from './crashReporter';

export const DEBUG = false;

export function initialize(settings: AppSettings) {
  crashReporter.start({ dsn: settings.crashReportDsn, release: settings.appVersion, after: firstScreenShown });
}

/** For bugs and broken data, not for a failed request. */
export const captureException = (error: unknown) => crashReporter.captureException(error);

export const captureMessage = (message: string) => crashReporter.captureMessage(message);

/** Says what the next report is about. */
export const addErrorBreadcrumb = (message: string, data: Record<string, unknown>) =>
  crashReporter.addBreadcrumb({ category: 'error', level: 'error', message, data });

export function setLoggedScope(userId: Id | undefined, ownerMemberId: Id | null | undefined) {
  crashReporter.setUser({ id: userId });
  crashReporter.setExtra('ownerId', { ownerMemberId });
}

/** Reports carry no page of their own. */
export function setPageScope() {}
