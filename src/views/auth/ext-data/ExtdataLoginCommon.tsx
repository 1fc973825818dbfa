import { type ComponentProps, useState } from 'react';
import { useTranslation } from '#/i18n/useTranslation';
import { isRecord } from '#/models/helpers/shapes';
import { checkLoginWithLms } from '#/services/auth/actions';
import { useAppDispatch } from '#/store/hooks';
import { LabeledTextInput } from '#/views/components/form/LabeledTextInput';
import { CommonLoginViewsWrapper } from '../frames/CommonLoginViewsWrapper';
import { StepButton, StepColumn } from '../steps/stepParts';
import { toastFailure, useSingleRequest } from '../steps/useSingleRequest';
import { ExtdataChangePassword } from './ExtdataChangePassword';
import type { Demands, EntriesProps } from './entries';
import { LoginAndSecuring } from './LoginAndSecuring';
import { LoginWithPass } from './LoginWithPass';

type Props = EntriesProps & {
  frame: ComponentProps<typeof CommonLoginViewsWrapper>;
  onValidate: (askToValidateCgu: boolean) => void;
};

type Step = 'check_identifier' | 'login_with_extdata' | 'login_with_pass' | 'change_password';

/** The identifier, and then whatever the server asks for it. */
export function ExtdataLoginCommon({ frame, onValidate, ...typed }: Props) {
  const identifier = typed.entries.identifier.trim();
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { isLoading, run, abandon } = useSingleRequest();
  const [step, setStep] = useState<Step>('check_identifier');
  const [isInvalid, setIsInvalid] = useState(false);
  const [demands, setDemands] = useState(readDemands(undefined));

  const askForData = (body: unknown) => {
    setDemands(readDemands(body));
    setStep('login_with_extdata');
  };
  const check = () => {
    if (!identifier) return;
    setIsInvalid(false);
    typed.onChange({ identifier });
    run(() => dispatch(checkLoginWithLms(identifier)), {
      onAnswer: ({ body }) => askForData(body),
      onFailure(failure) {
        const body = failure.response?.body;
        if (body?.message === 'INVALID_IDENTIFIER') setIsInvalid(true);
        else if (body?.message === 'MUST_ASK_PASSWORD') setStep('login_with_pass');
        else if (body?.message === 'NO_SUCH_LMS_ACCOUNT') askForData(body);
        else toastFailure(failure);
      },
    });
  };
  const typeIdentifier = (text: string) => {
    abandon();
    setIsInvalid(false);
    typed.onChange({ identifier: text });
  };

  const changePassword = () => {
    typed.onChange({ password: '' });
    setStep('change_password');
  };

  return (
    <CommonLoginViewsWrapper {...frame}>
      <StepColumn>
        {step === 'check_identifier' && (
          <>
            <LabeledTextInput
              label={t('global-user:login.extData.fieldName')}
              placeholder={t('global-user:login.extData.fieldNamePlaceholder')}
              value={typed.entries.identifier}
              error={isInvalid}
              errorMessage={t('global-user:login.loginInvalid')}
              mainColor={frame.mainColor}
              onChange={typeIdentifier}
              onSubmitEditing={check}
            />
            <StepButton text={t('global-user:validate')} disabled={!identifier} isLoading={isLoading} onPress={check} />
          </>
        )}
        {step === 'login_with_extdata' && (
          <LoginAndSecuring {...typed} {...demands} onValidate={() => onValidate(demands.askToValidateCgu)} />
        )}
        {step === 'login_with_pass' && <LoginWithPass {...typed} onForgetPassword={changePassword} />}
        {step === 'change_password' && (
          <ExtdataChangePassword identifier={identifier} onValidate={() => setStep('login_with_pass')} />
        )}
      </StepColumn>
    </CommonLoginViewsWrapper>
  );
}

const readDemands = (body: unknown): Demands => ({
  askToSecureAccount: isRecord(body) && body.askToSecureAccount === true,
  askToValidateCgu: isRecord(body) && body.askToValidateCgu === true,
});
