import Camera from 'lucide-react-native/icons/camera';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { finalize, type Observable } from 'rxjs';
import { useTranslation } from '#/i18n/useTranslation';
import { defaultSuccessToast } from '#/services/toasts/toast';
import { toastFailure } from '#/services/toasts/toastOnFailure';
import { changeProfilePicture, saveProfilePicture } from '#/services/user/profilePicture';
import { useAppDispatch } from '#/store/hooks';
import { RoundFloatingButton } from '#/views/components/buttons/RoundFloatingButton';
import { type IconProps, lineIcon } from '#/views/components/icons/icon';
import { ImageChooserModal } from '#/views/components/images/chooser/ImageChooserModal';
import { CircleFadeSpinner } from '#/views/components/loaders/spinners';
import { useDesign } from '#/views/components/theme/useDesign';

const PICTURE_OPTIONS = { width: 800, height: 800, cropping: true };

const PhotoIcon = lineIcon(Camera);
const BusyIcon = ({ fill }: IconProps) => <CircleFadeSpinner size={20} color={fill} />;

export function UserProfileEditPictureButton({
  hasPicture,
  style,
}: {
  hasPicture: boolean;
  style?: StyleProp<ViewStyle>;
}) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { mainColor, mainColorText } = useDesign();
  const [isChoosing, setIsChoosing] = useState(false);
  const [isSaving, setIsSaving] = useState(false);
  const title = t('global-user:profile.picture.edit');

  // It goes on, and tells how it has ended, also when the learner has left the page.
  const save = (change: Observable<unknown>) => {
    setIsSaving(true);
    change.pipe(finalize(() => setIsSaving(false))).subscribe({
      complete: () => defaultSuccessToast({ text: t('global-user:profile.picture.pictureHasBeenUpdated') }),
      error: toastFailure,
    });
  };

  return (
    <>
      <RoundFloatingButton
        small
        accessibilityLabel={title}
        aria-busy={isSaving}
        btnColor={mainColor}
        Icon={isSaving ? BusyIcon : PhotoIcon}
        iconColor={mainColorText}
        iconSize={22}
        onPress={() => setIsChoosing(!isSaving)}
        style={style}
      />
      {isChoosing && (
        <ImageChooserModal
          title={title}
          pictureOptions={PICTURE_OPTIONS}
          disablePictureRemoval={!hasPicture}
          onChoose={(image) => save(dispatch(changeProfilePicture(image)))}
          onRemovePicture={() => save(dispatch(saveProfilePicture(null)))}
          onClose={() => setIsChoosing(false)}
        />
      )}
    </>
  );
}
