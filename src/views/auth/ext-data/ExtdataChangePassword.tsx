import { useState } from 'react';
import { tap } from 'rxjs';
import { useTranslation } from '#/i18n/useTranslation';
import { isValidPassword, PASSWORD_STATUS } from '#/models/auth/passwordRules';
import { isText } from '#/models/helpers/shapes';
import { changeExtDataPassword, fetchHiddenEmailForLmsLearnerId } from '#/services/auth/accountActions';
import { TOAST_TYPE, toast } from '#/services/toasts/toast';
import { toastOnFailure } from '#/services/toasts/toastOnFailure';
import { useAppDispatch } from '#/store/hooks';
import { useLoad } from '#/views/components/hooks/useLoad';
import { PulseSpinner } from '#/views/components/loaders/spinners';
import { useDesign } from '#/views/components/theme/useDesign';
import { PasswordInputWithStrengthBar } from '../password/PasswordInputWithStrengthBar';
import { StepButton, StepText } from '../steps/stepParts';
import { toastFailure, useSingleRequest } from '../steps/useSingleRequest';

export function ExtdataChangePassword({ identifier, onValidate }: { identifier: string; onValidate: () => void }) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { mainColor } = useDesign();
  const [maskedEmail, setMaskedEmail] = useState('');
  const [password, setPassword] = useState('');
  const change = useSingleRequest();

  const { isLoading } = useLoad(identifier, () =>
    dispatch(fetchHiddenEmailForLmsLearnerId(identifier)).pipe(
      tap(({ body }) => setMaskedEmail(isText(body) ? body : '')),
      toastOnFailure(),
    ),
  );

  const type = (text: string) => {
    change.abandon();
    setPassword(text);
  };
  const send = () =>
    change.run(() => dispatch(changeExtDataPassword({ identifier, password })), {
      onAnswer() {
        const text = `${t('global-user:login.emailTo')} ${maskedEmail} \r\n ${t('global-user:login.emailConfirm')}`;
        toast({ type: TOAST_TYPE.INFO, text });
        onValidate();
      },
      onFailure: toastFailure,
    });

  if (isLoading) return <PulseSpinner size={60} color={mainColor} />;
  return (
    <>
      <StepText isBold>{t('global-user:login.passwordForgotten.passwordLabel')}</StepText>
      <StepText>{t('global-user:login.emailWillBeSentTo')}</StepText>
      <StepText isBold>{maskedEmail}</StepText>
      <PasswordInputWithStrengthBar password={password} mainColor={mainColor} onPasswordChange={type} />
      <StepButton
        text={t('global-user:validate')}
        disabled={isValidPassword(password).status !== PASSWORD_STATUS.GOOD}
        isLoading={change.isLoading}
        onPress={send}
      />
    </>
  );
}
