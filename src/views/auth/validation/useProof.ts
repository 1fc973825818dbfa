import { useEffect, useEffectEvent } from 'react';
import { type Observable, of } from 'rxjs';
import { isUserAccountSecured, isUserLogged } from '#/models/user/selectors';
import { doLoginMobile } from '#/services/auth/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import type { RequestThunk, Thunk } from '#/store/types';
import { toastFailure, useSingleRequest } from '../steps/useSingleRequest';
import type { SecuringProps } from './ValidationFrame';

export type ProofProps = SecuringProps & { onValidationSuccess: () => void };

/** Has the code or the link sent when the step appears, and again on demand. An account that is secured needs none. */
export function useProof(request: RequestThunk) {
  const dispatch = useAppDispatch();
  const isSecured = useAppSelector(isUserAccountSecured);
  const first = useSingleRequest();
  const again = useSingleRequest();
  const send = ({ run }: typeof first) => {
    if (!isSecured) run(() => dispatch(request), { onFailure: toastFailure });
  };

  const sendFirst = useEffectEvent(() => send(first));
  useEffect(() => sendFirst(), []);

  return { isResending: again.isLoading, resend: () => send(again) };
}

export const logInIfNeeded =
  ({ email, password = '' }: SecuringProps['account']): Thunk<Observable<unknown>> =>
  (dispatch, getState) =>
    isUserLogged(getState()) ? of(null) : dispatch(doLoginMobile(email, password));
