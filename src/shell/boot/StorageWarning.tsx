import { useEffect } from 'react';
import { filter } from 'rxjs';
import { translate } from '#/i18n/translate';
import { defaultErrorToast } from '#/services/toasts/toast';
import { hasStorageFailed } from '#/store/storageFailures';

/** Tells the learner that what they do may not outlast a restart. It must be mounted after the toasts' container. */
export function StorageWarning() {
  useEffect(() => {
    const failures = hasStorageFailed
      .pipe(filter(Boolean))
      .subscribe(() => defaultErrorToast({ text: translate('global-user:toast.storageError'), duration: 8000 }));
    return () => failures.unsubscribe();
  }, []);

  return null;
}
