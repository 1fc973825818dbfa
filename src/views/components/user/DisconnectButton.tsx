/*
 * A rounded button that logs the user out through the store when pressed.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { logOutKnowingly } from '#/services/app-context/logOutKnowingly';
import { useAppDispatch } from '#/store/hooks';
import { RoundedButton, type RoundedButtonProps } from '#/views/components/buttons/RoundedButton';

/**
 * The caller's props come after the defaults and can replace the text, the look and even the
 * log-out itself. The size is fixed, and `btnStyle` is added to the button's own style.
 */
export function DisconnectButton({ btnStyle, ...props }: RoundedButtonProps) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  return (
    <RoundedButton
      text={t('global-user:parameters.disconnect')}
      look="primary"
      onPress={() => dispatch(logOutKnowingly())}
      {...props}
      size="large"
      btnStyle={[styles.button, btnStyle]}
    />
  );
}

const styles = StyleSheet.create({
  button: { paddingHorizontal: 32 },
});
