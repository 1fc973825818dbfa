import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isLandscape } from '#/models/app-context/screenClasses';
import { isSmallScreen } from '#/models/app-context/screenSelectors';
import { useKeyboardShown } from '#/platform/input/useKeyboardShown';
import { logInBehindLoader } from '#/services/auth/logInBehindLoader';
import { loginExtData } from '#/services/auth/requests';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { LinkButton } from '#/views/components/buttons/LinkButton';
import { useDesign } from '#/views/components/theme/useDesign';
import { PasswordInput } from '../password/PasswordInput';
import { PasswordStrengthTooltip } from '../password/PasswordStrengthTooltip';
import { AsteriskIcon } from '../steps/pictograms';
import { StepButton } from '../steps/stepParts';
import { toastFailure, useSingleRequest } from '../steps/useSingleRequest';
import { type EntriesProps, LOGIN_LOADER_MS } from './entries';

export function LoginWithPass({
  entries,
  onChange,
  onForgetPassword,
}: EntriesProps & { onForgetPassword: () => void }) {
  const { identifier, password } = entries;
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { mainColor } = useDesign();
  const isSmall = useAppSelector(isSmallScreen);
  const lacksRoom = useKeyboardShown() && (isSmall || isLandscape());
  const { isLoading, run, abandon } = useSingleRequest();
  const [hasError, setHasError] = useState(false);

  const logIn = () => {
    if (!password) return;
    setHasError(false);
    run(() => dispatch(logInBehindLoader(loginExtData({ password, identifier }), LOGIN_LOADER_MS)), {
      onFailure: (failure) => (failure.status ? setHasError(true) : toastFailure(failure)),
    });
  };

  return (
    <>
      {!lacksRoom && <AsteriskIcon fill={mainColor} style={styles.icon} />}
      <PasswordInput
        autoFocus
        label={t('global-user:login.extData.passwordPlaceholder')}
        placeholder="* * * * * * *"
        value={password}
        error={hasError}
        errorMessage={t('global-user:login.loginInvalid')}
        mainColor={mainColor}
        onChange={(text) => {
          abandon();
          onChange({ password: text });
        }}
        onSubmitEditing={logIn}
      />
      <View style={styles.row}>
        <LinkButton text={t('global-user:login.passwordForgotten.title')} onPress={onForgetPassword} />
        <PasswordStrengthTooltip password={password} mainColor={mainColor} />
      </View>
      <StepButton text={t('global-user:validate')} disabled={!password} isLoading={isLoading} onPress={logIn} />
    </>
  );
}

const styles = StyleSheet.create({
  icon: { width: 125, height: 100 },
  row: { width: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
