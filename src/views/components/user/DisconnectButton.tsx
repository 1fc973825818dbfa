import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { PORTALS } from '#/models/portals/portals';
import { isAnonymous } from '#/models/user/selectors';
import { logout } from '#/services/app-context/logout';
import { hidePortal, showPortal } from '#/services/portals/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { RoundedButton, type RoundedButtonProps } from '#/views/components/buttons/RoundedButton';

export function DisconnectButton({ btnStyle, ...props }: RoundedButtonProps) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const isLastVisit = useAppSelector(isAnonymous);
  const text = t('global-user:parameters.disconnect');

  const askFirst = () => {
    const hide = () => dispatch(hidePortal(PORTALS.DELETION_MODAL));
    dispatch(
      showPortal(PORTALS.DELETION_MODAL, {
        text: t('global-user:parameters.disconnectForGood'),
        confirmBtnText: text,
        onClose: hide,
        onConfirm: () => dispatch(logout()),
      }),
    );
  };

  return (
    <RoundedButton
      text={text}
      look="primary"
      onPress={isLastVisit ? askFirst : () => dispatch(logout())}
      {...props}
      size="large"
      btnStyle={[styles.button, btnStyle]}
    />
  );
}

const styles = StyleSheet.create({
  button: { paddingHorizontal: 32 },
});
