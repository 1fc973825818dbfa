/*
 * Asks whose device this is and sends the answer to the store. `SharedDeviceFrame` draws the texts
 * and both buttons.
 */
import { useTranslation } from '#/i18n/useTranslation';
import { toggleIsSharedDevice } from '#/services/app-context/actions';
import { useAppDispatch } from '#/store/hooks';
import { SharedDeviceFrame } from './SharedDeviceFrame';

const TEXTS = 'global-user:sharedDevice.chooseDeviceTypeModal';

/** Asked once on each device, in an organisation that has both personal and shared ones. */
export function ChooseDeviceTypeModal() {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  // The action is given the answer itself: `false` for an own device, `true` for a shared one.
  // Swapping the two would record the opposite.
  return (
    <SharedDeviceFrame
      title={t(`${TEXTS}.welcome`)}
      description={t(`${TEXTS}.description`)}
      buttonWidth={220}
      choices={[
        { text: t(`${TEXTS}.ownDeviceBtn`), onChosen: () => dispatch(toggleIsSharedDevice(false)) },
        { text: t(`${TEXTS}.sharedDeviceBtn`), onChosen: () => dispatch(toggleIsSharedDevice(true)) },
      ]}
    />
  );
}
