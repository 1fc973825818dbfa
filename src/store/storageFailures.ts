import { BehaviorSubject } from 'rxjs';
import { captureException } from '#/platform/reporting/crashReports';

/** Whether the stored state or SQLite has failed in this launch. It may do so before any screen can say it. */
export const hasStorageFailed = new BehaviorSubject(false);

/** A full disk fails every write from then on, so only a launch's first failure is reported. */
export function reportStorageFailure(error: unknown) {
  if (hasStorageFailed.value) return;
  captureException(error);
  hasStorageFailed.next(true);
}
