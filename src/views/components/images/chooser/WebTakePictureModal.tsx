/*
 * Takes a picture with a live camera view inside a modal. The camera reports through callbacks
 * whether it is ready or unavailable, and that status decides on the shutter button and the help
 * text. The shutter asks the camera, through its ref, for a picture of the requested size and
 * passes it on before closing.
 */
import Camera from 'lucide-react-native/icons/camera';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getWindowDimensions } from '#/models/app-context/screenSelectors';
import type { PickedImage, PictureOptions } from '#/platform/pictures/imagePicker';
import { WebCamera, type WebCameraHandle } from '#/platform/pictures/WebCamera';
import { useAppSelector } from '#/store/hooks';
import { RoundFloatingButton } from '../../buttons/RoundFloatingButton';
import { lineIcon } from '../../icons/icon';
import { SimpleModal } from '../../modals/SimpleModal';
import { LoggedPortal } from '../../portals/LoggedPortal';
import { Text } from '../../text/Text';
import { darkGrey500, white } from '../../theme/palette';
import { AspectRatioView } from '../AspectRatioView';

type Props = { pictureOptions: PictureOptions; onChoose: (image: PickedImage) => void; onClose: () => void };

const ShutterIcon = lineIcon(Camera);

/** What the card and its margins take of the window's height, beside the camera's view. */
const FRAME_HEIGHT = 170;

export function WebTakePictureModal({ pictureOptions, onChoose, onClose }: Props) {
  const t = useTranslation();
  const camera = useRef<WebCameraHandle>(null);
  // While "opening", the usual help text is already there but the shutter is not, so no picture
  // can be asked for before the camera is ready.
  const [status, setStatus] = useState<'opening' | 'ready' | 'unavailable'>('opening');
  const windowHeight = useAppSelector((state) => getWindowDimensions(state).height);
  // Width to height, as in the picture to be made. The view's height follows from its width, so
  // the window's height is turned into a limit on the width: with 770 of height and a ratio of
  // 1.5, (770 - 170) * 1.5 = 900 wide, thus 600 high.
  const ratio = pictureOptions.width / pictureOptions.height;

  const takePicture = () => {
    // The ref is empty whenever the camera isn't mounted; the press then does nothing and the
    // modal stays.
    if (!camera.current) return;
    // The handle returns the picture at once, not as a promise, so it is in hand before `onClose`
    // can unmount the camera.
    onChoose(camera.current.takePicture(pictureOptions));
    onClose();
  };

  return (
    <LoggedPortal name="web-camera" onFailure={onClose}>
      <SimpleModal
        label={t('global-user:imageChooser.camera')}
        showCloseBtn
        onClose={onClose}
        containerStyle={styles.card}
      >
        <AspectRatioView ratio={ratio} style={[styles.view, { maxWidth: (windowHeight - FRAME_HEIGHT) * ratio }]}>
          <WebCamera ref={camera} onReady={() => setStatus('ready')} onUnavailable={() => setStatus('unavailable')} />
          {status === 'ready' && (
            <RoundFloatingButton
              accessibilityLabel={t('global-user:imageChooser.camera')}
              Icon={ShutterIcon}
              btnColor={white}
              onPress={takePicture}
            />
          )}
        </AspectRatioView>
        <Text aria-live="polite" style={styles.help}>
          {t(status === 'unavailable' ? 'global-user:imageChooser.noCamera' : 'global-user:profile.picture.webHelp')}
        </Text>
      </SimpleModal>
    </LoggedPortal>
  );
}

/**
 * `justifyContent` puts the shutter at the lower edge of the view, 16 above it, and `overflow`
 * cuts the camera's image to the rounded corners.
 */
const styles = StyleSheet.create({
  card: { maxHeight: '100%', alignItems: 'center', gap: 16, paddingTop: 60 },
  view: {
    width: '100%',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: 16,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: darkGrey500,
  },
  help: { fontSize: 15, textAlign: 'center', color: darkGrey500 },
});
