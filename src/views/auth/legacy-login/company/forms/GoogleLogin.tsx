import { useEffect, useEffectEvent, useState } from 'react';
import { EMPTY, finalize, from, switchMap } from 'rxjs';
import { useTranslation } from '#/i18n/useTranslation';
import { getCurrentOwnerMemberId } from '#/models/app-context/selectors';
import type { LoginConfig } from '#/models/launch/appCreationParams';
import { googleSignIn } from '#/platform/sign-in/googleSignIn';
import { doLoginGoogle } from '#/services/auth/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { GridSpinner } from '#/views/components/loaders/spinners';
import { black } from '#/views/components/theme/palette';
import { StepColumn } from '../../../steps/stepParts';
import { useSingleRequest } from '../../../steps/useSingleRequest';
import { StepError } from '../../steps/stepErrors';

/** Signs in as soon as it is shown. In a browser the button that led here has done so, and this only waits. */
export function GoogleLogin({ loginConfig, goToContent }: { loginConfig: LoginConfig; goToContent: () => void }) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const ownerId = useAppSelector(getCurrentOwnerMemberId);
  const [hasEnded, setHasEnded] = useState(false);

  const { run } = useSingleRequest();

  const signIn = useEffectEvent(() => {
    if (!googleSignIn) return;
    const login = from(googleSignIn(loginConfig).catch(warn)).pipe(
      switchMap((user) => (user ? dispatch(doLoginGoogle(user, ownerId)) : EMPTY)),
      finalize(() => setHasEnded(true)),
    );
    run(() => login, { onAnswer: goToContent, onFailure: warn });
  });
  useEffect(() => signIn(), []);

  return (
    <StepColumn>
      {hasEnded ? <StepError>{t('global-user:toast.error')}</StepError> : <GridSpinner size={50} color={black} />}
    </StepColumn>
  );
}

const warn = () => console.warn('WRONG SIGNIN');
