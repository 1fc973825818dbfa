import { useRef } from 'react';
import { useTranslation } from '#/i18n/useTranslation';
import type { TextInput } from '#/views/components/form/TextInput';
import { FloatingLabelField } from '../../fields/FloatingLabelField';
import { CompanyForm, type CompanyFormState } from './CompanyForm';

type Props = CompanyFormState & {
  /** The identifier, where that is what the form asks for. */
  email: string;
  password: string;
  updateEmail: (email: string) => void;
  updatePassword: (password: string) => void;
  logUser: () => void;
};

export function IdentifierLoginForm(props: Props) {
  const t = useTranslation();
  const id = 'login.wbt.authentication';
  return (
    <CompanyForm
      {...props}
      errorText={t('global-user:login.loginInvalid')}
      testIDs={{ error: `${id}.error.invalidpassword.view`, button: `${id}.connectbutton.view` }}
      onSubmit={props.logUser}
    >
      <Fields {...props} label={t('global-user:identifiant')} testID={id} />
    </CompanyForm>
  );
}

export function EmailPasswordLoginForm(props: Props) {
  const t = useTranslation();
  const id = 'login.webservice.authentication';
  return (
    <CompanyForm
      {...props}
      errorText={t('global-user:login.invalid')}
      testIDs={{ error: `${id}.error.invalidlogin.view`, button: `${id}.connectbutton.view` }}
      onSubmit={props.logUser}
    >
      <Fields {...props} label={t('global-user:email')} />
    </CompanyForm>
  );
}

function Fields({ label, testID, ...props }: Props & { label: string; testID?: string }) {
  const t = useTranslation();
  const passwordField = useRef<TextInput>(null);
  return (
    <>
      <FloatingLabelField
        label={label}
        testID={testID && `${testID}.login.input`}
        value={props.email}
        autoComplete="username"
        returnKeyType="next"
        onChangeText={props.updateEmail}
        onSubmitEditing={() => passwordField.current?.focus()}
      />
      <FloatingLabelField
        ref={passwordField}
        label={t('global-user:login.passwordEnterPlaceholder')}
        testID={testID && `${testID}.password.input`}
        value={props.password}
        secureTextEntry
        autoComplete="current-password"
        onChangeText={props.updatePassword}
        onSubmitEditing={() => props.logUser()}
      />
    </>
  );
}
