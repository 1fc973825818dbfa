/*
 * Shows a card with the learner's picture and name and two ways on. Both answers first clear the
 * flag of this modal in the store; only the second goes on to `leaveSharedDevice`, which logs out.
 * `SharedDeviceFrame` draws the card and runs the chosen answer after its closing animation, so
 * neither dispatch happens at the press itself.
 */
import { useTranslation } from '#/i18n/useTranslation';
import { getNeedIdentityCheckDuration } from '#/models/app-context/sharedDevice';
import { getPicturedSelf } from '#/models/profile/selectors';
import { getUserDisplayName } from '#/models/user/selectors';
import { toggleIdentityCheckModal } from '#/services/app-context/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { ProfilePicture } from '../user/ProfilePicture';
import { leaveSharedDevice } from './leaveSharedDevice';
import { SharedDeviceFrame } from './SharedDeviceFrame';

const TEXTS = 'global-user:sharedDevice.checkIdentityModal';

/** Asks who is there, after a shared device has been left alone for a while. */
export function IdentityCheckModal() {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const profile = useAppSelector(getPicturedSelf);
  // The selector gives milliseconds and the text wants minutes: 300_000 becomes 5. Nothing is
  // rounded, so 90_000 would show as 1.5.
  const minutes = useAppSelector(getNeedIdentityCheckDuration) / 60_000;

  const stay = () => dispatch(toggleIdentityCheckModal(false));
  const leave = () => {
    dispatch(toggleIdentityCheckModal(false));
    dispatch(leaveSharedDevice());
  };

  return (
    <SharedDeviceFrame
      picture={<ProfilePicture profile={profile} size={100} />}
      title={getUserDisplayName(profile)}
      description={t(`${TEXTS}.description`, { minutes })}
      buttonWidth={250}
      choices={[
        { text: t(`${TEXTS}.continuBtn`), onChosen: stay },
        { text: t(`${TEXTS}.loginBtn`), onChosen: leave },
      ]}
    />
  );
}
