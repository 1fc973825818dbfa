import { useState } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { tap } from 'rxjs';
import { isUserLogged } from '#/models/user/selectors';
import { goToDefaultHomeRoute } from '#/navigation/actions/drawer';
import { logOutKnowingly } from '#/services/app-context/logOutKnowingly';
import { fetchUser4LastMobileNumberDigit } from '#/services/auth/securingActions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { useLoad } from '#/views/components/hooks/useLoad';
import { FullScreenLoader } from '#/views/components/loaders/FullScreenLoader';
import { white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { Cgu } from '../terms/Cgu';
import { toImageSource } from '../toImageSource';
import { Securing } from './Securing';

type Props = {
  /** With the password, the account that is being created. Without them, the one that is signed in. */
  email?: string;
  password?: string;
  /** Of the terms. */
  mainColor?: string;
  backgroundImage?: ImageSourcePropType;
  needsCGUValidation?: boolean;
  needsAccountValidation?: boolean;
  /** The terms are refused, and nobody is signed in. */
  onGoBack?: () => void;
};

type AccountValidationStep = 'cgu' | 'securing';

/** The terms, then the proof of an address or a phone. It ends when its caller no longer shows it. */
export function AccountValidation({ needsCGUValidation = true, needsAccountValidation = true, ...props }: Props) {
  const dispatch = useAppDispatch();
  const design = useDesign();
  const isLogged = useAppSelector(isUserLogged);
  const ownEmail = useAppSelector((state) => state.userProfile.email);
  const [step, setStep] = useState<AccountValidationStep>(needsCGUValidation ? 'cgu' : 'securing');
  const [mobileNumber, setMobileNumber] = useState('');
  const [cguVersion, setCguVersion] = useState<number>();

  // That the terms are due may be known only after the securing has begun: the configuration follows the login.
  const [wereTermsDue, setWereTermsDue] = useState(needsCGUValidation);
  if (needsCGUValidation !== wereTermsDue) {
    setWereTermsDue(needsCGUValidation);
    if (needsCGUValidation) setStep('cgu');
  }

  const email = props.email ?? ownEmail ?? '';
  const { isLoading } = useLoad(email || undefined, () =>
    dispatch(fetchUser4LastMobileNumberDigit(email)).pipe(
      tap(({ body }) => body?.digits && setMobileNumber(`XX-XX-XX-${body.digits}`)),
    ),
  );

  const leave = (fallback?: () => void) => (isLogged ? dispatch(logOutKnowingly({ fromGate: true })) : fallback?.());
  const acceptTerms = (version: number | undefined) => {
    setCguVersion(version);
    if (needsAccountValidation) setStep('securing');
    else dispatch(goToDefaultHomeRoute());
  };

  const mainColor = props.mainColor ?? design.mainColor;
  const backgroundImage = props.backgroundImage ?? toImageSource(design.backgroundImageUrl);
  const nbrSteps = mobileNumber ? 3 : 2;
  return (
    <View style={styles.layer}>
      {isLoading && <FullScreenLoader loaderColor={mainColor} />}
      {!isLoading && step === 'cgu' && (
        <Cgu
          {...{ nbrSteps, mainColor, backgroundImage }}
          hideTabs={!needsAccountValidation || isLogged}
          onCugAccepted={acceptTerms}
          onCguRefused={() => leave(props.onGoBack)}
        />
      )}
      {!isLoading && step === 'securing' && (
        <Securing
          account={{ email, password: props.password, cguVersion, mobileNumber }}
          frame={{ nbrSteps, backgroundImage, hideTabs: !needsCGUValidation }}
          onGoBack={() => leave(() => setStep('cgu'))}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ layer: { position: 'absolute', inset: 0, backgroundColor: white } });
