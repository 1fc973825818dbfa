import { type Observable, tap } from 'rxjs';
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
    if (account.password) return dispatch(logInIfNeeded(account));
    dispatch(goToHome());
    return dispatch(fetchUser()).pipe(tap(() => dispatch(reloadEverything())));
  };
