import { type Observable, switchMap, tap, timer } from 'rxjs';
import { goToHome } from '#/navigation/actions/drawer';
import { reloadEverything } from '#/services/auth/reloadEverything';
import { fetchUser } from '#/services/user/actions';
import { useAppDispatch } from '#/store/hooks';
import type { Thunk } from '#/store/types';
import { FullScreenLoader } from '#/views/components/loaders/FullScreenLoader';
import { useDesign } from '#/views/components/theme/useDesign';
import { toastFailure, useSingleRequest } from '../steps/useSingleRequest';
import { logInIfNeeded } from './useProof';
import { ValidationByEmail } from './ValidationByEmail';
import { ValidationBySMS } from './ValidationBySMS';
import type { SecuringProps } from './ValidationFrame';

export type ValidationMode = 'sms' | 'email';

/** The least time for which the loader stands. */
const FINISH_LOADER_MS = 2000;

/** The last step: the proof, and then the way into the app. */
export function Validation({ validationMode, ...props }: SecuringProps & { validationMode: ValidationMode }) {
  const dispatch = useAppDispatch();
  const { mainColor } = useDesign();
  const { isLoading, run } = useSingleRequest();
  const finish = () => run(() => dispatch(enter(props.account)), { onFailure: toastFailure });

  if (isLoading) return <FullScreenLoader loaderColor={mainColor} />;
  const Proof = validationMode === 'sms' ? ValidationBySMS : ValidationByEmail;
  return <Proof {...props} onValidationSuccess={finish} />;
}

const enter =
  (account: SecuringProps['account']): Thunk<Observable<unknown>> =>
  (dispatch) => {
    // A new account signs in, which opens the home by itself.
    if (account.password) return dispatch(logInIfNeeded(account, FINISH_LOADER_MS));
    dispatch(goToHome());
    // The profile, once it says that the account is secured, takes this step away.
    return timer(FINISH_LOADER_MS).pipe(
      switchMap(() => dispatch(fetchUser())),
      tap(() => dispatch(reloadEverything())),
    );
  };
