import { toggleNeedLoginModal } from '#/core/app-context/actions';
import { useTranslation } from '#/core/i18n/useTranslation';
import { useAppDispatch } from '#/core/store/hooks';
import { logout } from '#/services/app-context/logout';
import { SharedDeviceFrame } from './SharedDeviceFrame';

const TEXTS = 'global-user:sharedDevice.needLoginModal';

/** Says that the learner's time on a shared device has run out. */
export function NeedLoginModal() {
  const t = useTranslation();
  const dispatch = useAppDispatch();

  const leave = () => {
    dispatch(toggleNeedLoginModal(false));
    dispatch(logout());
  };

  return (
    <SharedDeviceFrame
      description={t(`${TEXTS}.description`)}
      buttonWidth={220}
      choices={[{ text: t(`${TEXTS}.loginBtn`), onChosen: leave }]}
    />
  );
}
