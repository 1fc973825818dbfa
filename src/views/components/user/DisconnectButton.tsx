import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { logout } from '#/services/app-context/logout';
import { useAppDispatch } from '#/store/hooks';
import { RoundedButton, type RoundedButtonProps } from '#/views/components/buttons/RoundedButton';

export function DisconnectButton({ btnStyle, ...props }: RoundedButtonProps) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  return (
    <RoundedButton
      text={t('global-user:parameters.disconnect')}
      look="primary"
      onPress={() => dispatch(logout())}
      {...props}
      size="large"
      btnStyle={[styles.button, btnStyle]}
    />
  );
}

const styles = StyleSheet.create({
  button: { paddingHorizontal: 32 },
});
