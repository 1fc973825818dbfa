import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { PORTALS } from '#/models/portals/portals';
import { logout } from '#/services/app-context/logout';
import { hidePortal, showPortal } from '#/services/portals/actions';
import { defaultErrorToast, defaultSuccessToast } from '#/services/toasts/toast';
import { deactivateAccount } from '#/services/user/settingsActions';
import { useAppDispatch } from '#/store/hooks';
import { RoundedButton, type RoundedButtonProps } from '#/views/components/buttons/RoundedButton';

/** Long enough to be read on the login page. */
const FAREWELL_MS = 30_000;

/** Disables the user's account, and logs them out. */
export function DeleteAccountButton({ btnStyle, ...props }: RoundedButtonProps) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const [isDisabling, setIsDisabling] = useState(false);

  const disable = () => {
    setIsDisabling(true);
    dispatch(deactivateAccount()).subscribe({
      next() {
        const text = t('global-user:parameters.deleteAccountSuccess');
        defaultSuccessToast({ text, size: 'big', duration: FAREWELL_MS });
        dispatch(logout());
      },
      error() {
        setIsDisabling(false);
        defaultErrorToast({ text: t('global-user:parameters.deleteAccountFailure'), size: 'big' });
      },
    });
  };

  const askFirst = () => {
    const hide = () => dispatch(hidePortal(PORTALS.DELETION_MODAL));
    dispatch(
      showPortal(PORTALS.DELETION_MODAL, {
        text: t('global-user:parameters.deleteAccountQuestion'),
        onClose: hide,
        onConfirm: () => {
          hide();
          disable();
        },
      }),
    );
  };

  return (
    <RoundedButton
      look="primary"
      size="large"
      text={t('global-user:parameters.deleteAccount')}
      isLoading={isDisabling}
      onPress={askFirst}
      {...props}
      btnStyle={[styles.button, btnStyle]}
    />
  );
}

const styles = StyleSheet.create({ button: { paddingHorizontal: 32 } });
