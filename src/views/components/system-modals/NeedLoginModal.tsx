/*
 * Shows a card with a single button, which clears the modal's flag and then logs out through
 * `leaveSharedDevice`.
 */
import { useTranslation } from '#/i18n/useTranslation';
import { toggleNeedLoginModal } from '#/services/app-context/actions';
import { useAppDispatch } from '#/store/hooks';
import { leaveSharedDevice } from './leaveSharedDevice';
import { SharedDeviceFrame } from './SharedDeviceFrame';

const TEXTS = 'global-user:sharedDevice.needLoginModal';

/** Says that the learner's time on a shared device has run out. */
export function NeedLoginModal() {
  const t = useTranslation();
  const dispatch = useAppDispatch();

  const leave = () => {
    // Cleared before leaving, because the logout may have to wait for the page below to finish
    // saving.
    dispatch(toggleNeedLoginModal(false));
    dispatch(leaveSharedDevice());
  };

  return (
    <SharedDeviceFrame
      description={t(`${TEXTS}.description`)}
      buttonWidth={220}
      choices={[{ text: t(`${TEXTS}.loginBtn`), onChosen: leave }]}
    />
  );
}
