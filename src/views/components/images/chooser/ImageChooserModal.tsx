/*
 * Leads from a tapped row to a picture handed to the owner. Gallery, system camera and web camera
 * all end in `deliver`, which reports the picture and then asks to be closed. Where the platform's
 * picker has no camera of its own, a local flag swaps the rows for the web camera's modal.
 */
import Camera from 'lucide-react-native/icons/camera';
import Images from 'lucide-react-native/icons/images';
import Trash from 'lucide-react-native/icons/trash';
import { useState } from 'react';
import { useTranslation } from '#/i18n/useTranslation';
import { isLargeScreen } from '#/models/app-context/screenSelectors';
import { imagePicker, type PickedImage, type PictureOptions } from '#/platform/pictures/imagePicker';
import { showPermissionModal } from '#/services/app-context/actions';
import { checkPermissions, PERMISSIONS, RESULTS } from '#/services/permissions/permissions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { lineIcon } from '../../icons/icon';
import { useDesign } from '../../theme/useDesign';
import { ImageChooserActionModal, ImageChooserModalItem, ITEM_HEIGHT } from './ImageChooserActionModal';
import { WebTakePictureModal } from './WebTakePictureModal';

type Props = {
  title?: string;
  pictureOptions?: PictureOptions;
  disableLibrary?: boolean;
  disableCamera?: boolean;
  disablePictureRemoval?: boolean;
  onChoose: (image: PickedImage) => void;
  onRemovePicture?: () => void;
  /** Also follows a choice or a removal. The chooser does not remove itself. */
  onClose: () => void;
};

/**
 * One list for both the check and the permission modal, so they speak of the same permission.
 */
const CAMERA = [PERMISSIONS.CAMERA];

const GalleryIcon = lineIcon(Images);
const PhotoIcon = lineIcon(Camera);
const RemoveIcon = lineIcon(Trash);

/** Offers the gallery, the camera and the removal of a picture. A pick that is cancelled or fails leaves it open. */
export function ImageChooserModal({ pictureOptions, onChoose, onClose, ...props }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const design = useDesign();
  const isLarge = useAppSelector(isLargeScreen);
  const [showsWebCamera, setShowsWebCamera] = useState(false);
  // Stands after the hooks, which must run in the same order on each render. With both sources
  // disabled nothing is shown, even if removal is allowed.
  if (!pictureOptions || (props.disableLibrary && props.disableCamera)) return null;

  // A cancelled pick arrives without an image and ends here, with the rows still open.
  const deliver = (image?: PickedImage) => {
    if (!image) return;
    onChoose(image);
    onClose();
  };
  // The second argument of `then` swallows a failed pick only; an error thrown by `deliver` itself
  // would still surface.
  const pickWith = (open: typeof imagePicker.openPicker) => open(pictureOptions).then(deliver, () => {});
  const takePicture = () => {
    const { openCamera } = imagePicker;
    // The missing function is the sign to use the web camera, and no permission is checked on that
    // path.
    if (!openCamera) return setShowsWebCamera(true);
    checkPermissions(CAMERA).subscribe((permissionsStatus) => {
      // Only a blocked permission leads to the modal. Any other status, a plain denial included,
      // goes on to the camera.
      if (permissionsStatus !== RESULTS.BLOCKED) return pickWith(openCamera);
      // On a small screen this sheet is a window of the system, above the app's own modals.
      onClose();
      dispatch(showPermissionModal({ permissions: CAMERA, permissionsStatus }));
    });
  };
  const remove = () => {
    props.onRemovePicture?.();
    onClose();
  };

  // Closing the web camera just resets the flag, so the user returns to the rows, whereas a
  // picture taken there closes the whole chooser through `deliver`.
  if (showsWebCamera) {
    return (
      <WebTakePictureModal
        pictureOptions={pictureOptions}
        onChoose={deliver}
        onClose={() => setShowsWebCamera(false)}
      />
    );
  }

  // Disabled rows become `false` and are filtered out before the height is computed: three rows
  // make a sheet of 40 + 45 * 3 = 175, two make 130.
  const rows = [
    !props.disableLibrary && {
      Icon: GalleryIcon,
      label: t('global-user:imageChooser.library'),
      onPress: () => pickWith(imagePicker.openPicker),
    },
    !props.disableCamera && { Icon: PhotoIcon, label: t('global-user:imageChooser.camera'), onPress: takePicture },
    !props.disablePictureRemoval && { Icon: RemoveIcon, label: t('global-user:imageChooser.remove'), onPress: remove },
  ].filter((row) => row !== false);

  return (
    <ImageChooserActionModal
      design={design}
      title={props.title}
      isLarge={isLarge}
      modalHeight={40 + ITEM_HEIGHT * rows.length}
      onClose={onClose}
    >
      {rows.map((row) => (
        <ImageChooserModalItem key={row.label} {...row} />
      ))}
    </ImageChooserActionModal>
  );
}
