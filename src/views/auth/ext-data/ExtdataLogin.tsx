import { useState } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { getCurrentOwnerMemberId } from '#/models/app-context/selectors';
import { logInBehindLoader } from '#/services/auth/logInBehindLoader';
import { loginExtData } from '#/services/auth/requests';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { FullScreenLoader } from '#/views/components/loaders/FullScreenLoader';
import { toastFailure, useSingleRequest } from '../steps/useSingleRequest';
import { Cgu } from '../terms/Cgu';
import { ExtdataLoginCommon } from './ExtdataLoginCommon';
import { type Entries, LOGIN_LOADER_MS } from './entries';

type Props = {
  logo?: ImageSourcePropType;
  backgroundImage?: ImageSourcePropType;
  mainColor: string;
  onGoBack: () => void;
};

/** The login by an employee number, and by what the organisation knows of its owner. */
export function ExtdataLogin(frame: Props) {
  const dispatch = useAppDispatch();
  const ownerId = useAppSelector(getCurrentOwnerMemberId);
  const { isLoading, run } = useSingleRequest();
  const [showsTerms, setShowsTerms] = useState(false);
  const [entries, setEntries] = useState<Entries>({ identifier: '', email: '', password: '', fields: {} });

  const logIn = (acceptedCguVersion?: number) =>
    run(() => dispatch(logInBehindLoader(loginExtData({ ...entries, ownerId, acceptedCguVersion }), LOGIN_LOADER_MS)), {
      onFailure(failure) {
        toastFailure(failure, 'global-user:login.loginInvalid');
        setShowsTerms(false);
      },
    });

  if (isLoading) return <FullScreenLoader loaderColor={frame.mainColor} />;
  if (showsTerms) {
    return <Cgu hideTabs backgroundImage={frame.backgroundImage} onCugAccepted={logIn} onCguRefused={frame.onGoBack} />;
  }
  return (
    <ExtdataLoginCommon
      frame={frame}
      entries={entries}
      onChange={(changes) => setEntries((current) => ({ ...current, ...changes }))}
      onValidate={(askToValidateCgu) => (askToValidateCgu ? setShowsTerms(true) : logIn())}
    />
  );
}
