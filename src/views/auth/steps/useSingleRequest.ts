import { useEffect, useRef, useState } from 'react';
import { defer, finalize, type Observable, Subscription } from 'rxjs';
import { type TextKey, translate } from '#/i18n/translate';
import { isUserLogged } from '#/models/user/selectors';
import { reportUnlessRequest } from '#/services/request/fireAndForget';
import { isRequestError } from '#/services/request/send';
import type { RequestError } from '#/services/request/types';
import { defaultErrorToast } from '#/services/toasts/toast';
import { useAppStore } from '#/store/hooks';

type Outcomes<Value> = {
  readonly onAnswer?: (value: Value) => void;
  /** A bug is reported, and arrives here as a failure of the server. */
  readonly onFailure?: (failure: RequestError) => void;
};

/**
 * One request at a time. It ends with a step that is left, so that no login opens a session behind one's back, but
 * outlives a screen that a login removes while there is still work to do. A field abandons it when it is edited: the
 * answer would be that for the old text. Only an account that is being created can't be taken back.
 */
export function useSingleRequest() {
  const store = useAppStore();
  const running = useRef<Subscription>(undefined);
  const [isLoading, setIsLoading] = useState(false);

  useEffect(() => () => void (isUserLogged(store.getState()) || running.current?.unsubscribe()), [store]);

  const run = <Value>(start: () => Observable<Value>, { onAnswer, onFailure }: Outcomes<Value> = {}) => {
    if (running.current) return;
    const request = new Subscription();
    running.current = request;
    setIsLoading(true);
    const end = () => {
      running.current = undefined;
      setIsLoading(false);
    };
    request.add(
      defer(start)
        .pipe(finalize(end))
        .subscribe({
          next: onAnswer,
          error(error) {
            reportUnlessRequest(error);
            onFailure?.(isRequestError(error) ? error : { isNetworkError: true, status: 500, message: '' });
          },
        }),
    );
  };

  return { isLoading, run, abandon: () => running.current?.unsubscribe() };
}

/** Without an answer, nothing says that what was typed is at fault. */
export const toastFailure = ({ status }: RequestError, text: TextKey = 'global-user:toast.error') =>
  defaultErrorToast({ text: translate(status ? text : 'global-user:login.networkUnavailable') });
