import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getDesign } from '#/models/design/selectors';
import { logout } from '#/services/app-context/logout';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { RoundedButton, type RoundedButtonProps } from '#/views/components/buttons/RoundedButton';
import { ACCESSIBILITY_VALID_HEIGHT } from '#/views/components/theme/accessibility';

export function DisconnectButton({ btnStyle, ...props }: RoundedButtonProps) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { mainColor, mainColorText } = useAppSelector(getDesign);
  return (
    <RoundedButton
      text={t('global-user:parameters.disconnect')}
      textColor={mainColorText}
      bgColor={mainColor}
      onPress={() => dispatch(logout())}
      {...props}
      btnStyle={[styles.button, btnStyle]}
    />
  );
}

const styles = StyleSheet.create({
  button: { height: ACCESSIBILITY_VALID_HEIGHT, paddingHorizontal: 32, borderRadius: 24 },
});
