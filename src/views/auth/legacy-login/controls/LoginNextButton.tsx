import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { Button } from '#/views/components/buttons/Button';
import { black, loginButtonBackground } from '#/views/components/theme/palette';
import type { LoginStep } from '../flow/loginState';

type Props = { currentStep: Exclude<LoginStep, 'external-login'>; loading?: boolean; validate: () => void };

const LABELS = {
  'step1-create': 'global-user:login.confirm',
  'step2-create': 'global-user:login.createAccount',
  'step2-login': 'global-user:login.connect',
  'step2-login-change-password': 'global-user:login.changePassword',
  'step2-login-password-changed': 'global-user:login.connect',
} as const;

export function LoginNextButton({ currentStep, loading, validate }: Props) {
  const t = useTranslation();
  return (
    <View testID="login.nextbutton.view" style={styles.wrapper}>
      <Button
        label={t(LABELS[currentStep])}
        isLoading={loading}
        bgColor={loginButtonBackground}
        textColor={black}
        textStyle={styles.label}
        customStyle={styles.button}
        onPress={validate}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  wrapper: { height: 100, paddingTop: 35, pointerEvents: 'box-none' },
  button: { width: 220, paddingHorizontal: 16, boxShadow: '0 6px 16px rgba(0, 0, 0, 0.2)' },
  label: { fontWeight: '600' },
});
