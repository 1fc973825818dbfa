import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { PasswordBarStrengthWithTooltip } from './PasswordBarStrengthWithTooltip';
import { PasswordInput } from './PasswordInput';

type Props = {
  password?: string;
  onPasswordChange?: (password: string) => void;
  mainColor?: string;
  passwordLabel?: string;
  passwordPlaceholder?: string;
};

export function PasswordInputWithStrengthBar({
  password,
  onPasswordChange,
  mainColor,
  passwordLabel,
  passwordPlaceholder,
}: Props) {
  const t = useTranslation();
  return (
    <View style={styles.root}>
      <PasswordInput
        value={password}
        onChange={onPasswordChange}
        mainColor={mainColor}
        label={passwordLabel ?? t('global-user:login.newPassword')}
        placeholder={passwordPlaceholder ?? t('global-user:login.passwordChooseLabel')}
      />
      {!!password && (
        <PasswordBarStrengthWithTooltip
          password={password}
          mainColor={mainColor}
          description={t('global-user:login.passwordStrengthGroup.description')}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  root: { width: '100%', gap: 8 },
});
