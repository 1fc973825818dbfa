import { useRef, useState } from 'react';
import { finalize, type Observable } from 'rxjs';
import { type TextKey, translate } from '#/i18n/translate';
import { captureException } from '#/platform/reporting/crashReports';
import { isRequestError } from '#/services/request/send';
import type { RequestError } from '#/services/request/types';
import { defaultErrorToast } from '#/services/toasts/toast';

type Outcomes<Value> = {
  readonly onAnswer?: (value: Value) => void;
  /** A bug is reported, and arrives here as a failure of the server. */
  readonly onFailure?: (failure: RequestError) => void;
};

/** One request at a time. It outlives its screen, which a login removes while there is still work to do. */
export function useSingleRequest() {
  const current = useRef<object>(undefined);
  const [isLoading, setIsLoading] = useState(false);

  /** What is under way goes on, but its outcome is no longer told. */
  const abandon = () => {
    current.current = undefined;
    setIsLoading(false);
  };

  const run = <Value>(start: () => Observable<Value>, { onAnswer, onFailure }: Outcomes<Value> = {}) => {
    if (current.current) return;
    const request = {};
    current.current = request;
    setIsLoading(true);
    const isWanted = () => current.current === request;
    start()
      .pipe(finalize(() => isWanted() && abandon()))
      .subscribe({
        next: (value) => isWanted() && onAnswer?.(value),
        error(error) {
          if (!isRequestError(error)) captureException(error);
          if (isWanted())
            onFailure?.(isRequestError(error) ? error : { isNetworkError: true, status: 500, message: '' });
        },
      });
  };

  return { isLoading, run, abandon };
}

/** Without an answer, nothing says that what was typed is at fault. */
export const toastFailure = ({ status }: RequestError, text: TextKey = 'global-user:toast.error') =>
  defaultErrorToast({ text: translate(status ? text : 'global-user:login.networkUnavailable') });
