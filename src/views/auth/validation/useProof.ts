import { useEffect, useEffectEvent } from 'react';
import { type Observable, of } from 'rxjs';
import { isUserAccountSecured, isUserLogged } from '#/models/user/selectors';
import type { UserProfile } from '#/models/user/userProfile';
import { logInBehindLoader } from '#/services/auth/logInBehindLoader';
import { loginMobile } from '#/services/auth/requests';
import { rawRequest } from '#/services/request/fsaRequest';
import { fetchUserUrl } from '#/services/user/requests';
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
  ({ email, password = '' }: SecuringProps['account'], leastMs = 0): Thunk<Observable<unknown>> =>
  (dispatch, getState) =>
    isUserLogged(getState()) ? of(null) : dispatch(logInBehindLoader(loginMobile(email, password), leastMs));

/** The store is not told yet: a secured account takes this step away, and with it the loader that follows. */
export const fetchAccount: RequestThunk<UserProfile> = (dispatch, getState) =>
  rawRequest(dispatch, getState, fetchUserUrl());
