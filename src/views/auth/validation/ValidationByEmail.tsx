import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { switchMap } from 'rxjs';
import { useTranslation } from '#/i18n/useTranslation';
import { isUserLogged } from '#/models/user/selectors';
import { sendEmailValidationCode } from '#/services/auth/securingActions';
import { sendSecureAccountEmail } from '#/services/user/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { useDesign } from '#/views/components/theme/useDesign';
import { EmailSentIcon } from '../steps/pictograms';
import { StepAlert, StepButton, StepText } from '../steps/stepParts';
import { toastFailure, useSingleRequest } from '../steps/useSingleRequest';
import { fetchAccount, logInIfNeeded, type ProofProps, useProof } from './useProof';
import { ValidationFrame } from './ValidationFrame';

const TEXTS = 'global-user:login.secureAccount.validation';

/** The learner follows a link outside the app. The profile then tells whether they have. */
export function ValidationByEmail({ account, frame, onGoBack, onValidationSuccess }: ProofProps) {
  const { email, password, cguVersion } = account;
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { mainColor } = useDesign();
  const isLogged = useAppSelector(isUserLogged);
  const { isResending, resend } = useProof(
    isLogged ? sendSecureAccountEmail() : sendEmailValidationCode({ login: email, password, cguVersion }),
  );
  const { isLoading, run } = useSingleRequest();
  const [hasError, setHasError] = useState(false);

  const check = () =>
    run(() => dispatch(logInIfNeeded(account)).pipe(switchMap(() => dispatch(fetchAccount))), {
      onAnswer: ({ body }) => (body.isAccountSecured ? onValidationSuccess() : setHasError(true)),
      onFailure: (failure) => (failure.status ? setHasError(true) : toastFailure(failure)),
    });

  return (
    <ValidationFrame {...frame} label={t(`${TEXTS}.title`)} currentStep={frame.nbrSteps} onGoBack={onGoBack}>
      <EmailSentIcon fill={mainColor} style={styles.icon} />
      <StepText>{t(`${TEXTS}.EmailInfo`)}</StepText>
      <StepText isBold>{email}</StepText>
      <StepButton text={t(`${TEXTS}.EmailValidateButton`)} isLoading={isLoading} onPress={check} />
      {hasError && <StepAlert style={styles.error}>{t(`${TEXTS}.EmailValidateError`)}</StepAlert>}
      <StepText>{t(`${TEXTS}.EmailResendInfo`)}</StepText>
      <StepButton look="secondary" text={t(`${TEXTS}.EmailResendButton`)} isLoading={isResending} onPress={resend} />
    </ValidationFrame>
  );
}

const styles = StyleSheet.create({
  icon: { width: 100, height: 100 },
  error: { textDecorationLine: 'underline' },
});
