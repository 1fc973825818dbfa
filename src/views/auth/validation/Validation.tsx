import { map, type Observable, switchMap } from 'rxjs';
import { goToHome } from '#/navigation/actions/drawer';
import { updateRefreshKey } from '#/services/app-context/actions';
import { loadEverything } from '#/services/auth/loadEverything';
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

const SHORTEST_FINISH_MS = 2000;

/** The last step: the proof, and then the way to the home. */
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
  (dispatch) =>
    dispatch(logInIfNeeded(account)).pipe(
      switchMap(() => dispatch(loadEverything(SHORTEST_FINISH_MS))),
      map(() => {
        dispatch(updateRefreshKey());
        dispatch(goToHome());
      }),
    );
