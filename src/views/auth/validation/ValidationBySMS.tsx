import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { finalize } from 'rxjs';
import { useTranslation } from '#/i18n/useTranslation';
import { isLandscape } from '#/models/app-context/screenClasses';
import { isLargeScreen } from '#/models/app-context/screenSelectors';
import { useKeyboardShown } from '#/platform/input/useKeyboardShown';
import {
  type CodeVerdict,
  checkValidationCodeThenCreateUser,
  sendSMSValidationCode,
} from '#/services/auth/securingActions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { useDesign } from '#/views/components/theme/useDesign';
import { CodePicto } from '../steps/pictograms';
import { StepAlert, StepButton, StepText } from '../steps/stepParts';
import { toastFailure, useSingleRequest } from '../steps/useSingleRequest';
import { CODE_LENGTH, CodeInput } from './CodeInput';
import { type ProofProps, useProof } from './useProof';
import { ValidationFrame } from './ValidationFrame';

const TEXTS = 'global-user:login.secureAccount.validation';

type ValidationError = 'codeError' | 'codeExpired';

export function ValidationBySMS({ account, frame, onGoBack, onValidationSuccess }: ProofProps) {
  const { email: login, password, cguVersion } = account;
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { mainColor } = useDesign();
  const isLarge = useAppSelector(isLargeScreen);
  const isKeyboardShown = useKeyboardShown();
  const { isResending, resend } = useProof(sendSMSValidationCode({ login, password, cguVersion }));
  const { isLoading, run } = useSingleRequest();
  const [code, setCode] = useState('');
  const [error, setError] = useState<ValidationError>();

  const type = (text: string) => {
    setCode(text);
    setError(undefined);
  };
  const check = () =>
    run(() => dispatch(checkValidationCodeThenCreateUser({ login, code })).pipe(finalize(() => Keyboard.dismiss())), {
      onAnswer({ body }) {
        const found = findError(body ?? {});
        if (found) setError(found);
        else onValidationSuccess();
      },
      onFailure: toastFailure,
    });

  const hidePicto = isKeyboardShown && (!isLarge || isLandscape());
  return (
    <ValidationFrame
      {...frame}
      hideTabs={frame.hideTabs || (isKeyboardShown && !isLarge)}
      label={t(`${TEXTS}.title`)}
      currentStep={frame.nbrSteps}
      onGoBack={onGoBack}
    >
      {!hidePicto && (
        <>
          <CodePicto fill={mainColor} style={styles.picto} />
          <View>
            <StepText>
              {t(`${TEXTS}.SMSInfo`)} <StepText isBold>{account.mobileNumber}</StepText>
            </StepText>
            <StepText>{t(`${TEXTS}.SMSValidity`)}</StepText>
          </View>
        </>
      )}
      <CodeInput code={code} label={t(`${TEXTS}.SMSEnterCode`)} mainColor={mainColor} onCodeChange={type} />
      <StepButton
        text={t(`${TEXTS}.SMSValidateButton`)}
        disabled={code.length !== CODE_LENGTH}
        isLoading={isLoading}
        onPress={check}
      />
      {error && <StepAlert>{t(`${TEXTS}.${error}`)}</StepAlert>}
      <StepText isBold>{t(`${TEXTS}.SMSResendInfo`)}</StepText>
      <StepButton look="secondary" text={t(`${TEXTS}.SMSResendButton`)} isLoading={isResending} onPress={resend} />
    </ValidationFrame>
  );
}

function findError({ validationCodeHasError, validationCodeMessage }: CodeVerdict): ValidationError | undefined {
  const isSpent = validationCodeMessage === 'MUST_ASK_FOR_NEW_TOKEN';
  if (validationCodeHasError) return isSpent ? 'codeExpired' : 'codeError';
  return isSpent || validationCodeMessage === 'INVALID_TOKEN' ? 'codeError' : undefined;
}

const styles = StyleSheet.create({ picto: { width: 110, height: 80 } });
