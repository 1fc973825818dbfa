/*
 * A box for one picture, with a button to add it when there is none, and buttons to replace or
 * remove it when there is. The picture itself belongs to the parent: a new one goes out through
 * `onImageChange`, a removal as null, and the box changes only when `imageUrl` does. On the web
 * the picker is opened directly from the press, while other platforms go through a dialog. Both
 * are given the same size and cropping.
 */
import Pencil from 'lucide-react-native/icons/pencil';
import Trash from 'lucide-react-native/icons/trash-2';
import { useState } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { PickedImage } from '#/platform/pictures/imagePicker';
import { openPicker } from '#/services/pictures/openPicker';
import { defaultErrorToast } from '#/services/toasts/toast';
import { useAppDispatch } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { RoundFloatingButton } from '#/views/components/buttons/RoundFloatingButton';
import { lineIcon } from '#/views/components/icons/icon';
import { AspectRatioView } from '#/views/components/images/AspectRatioView';
import { CachedImage } from '#/views/components/images/CachedImage';
import { ImageChooserModal } from '#/views/components/images/chooser/ImageChooserModal';
import { LoggedPortal } from '#/views/components/portals/LoggedPortal';
import { pictureBackground, white } from '#/views/components/theme/palette';

type Props = {
  /** A file on the device, or an address. */
  imageUrl?: string | null;
  /** Of the picture that is asked for. */
  imageWidth: number;
  /**
   * Width and height serve twice, as the size asked of the picker and as the ratio of the box.
   * Height is a divisor, so it must not be zero.
   */
  imageHeight: number;
  /** The storage's folder, for a picker that has one. */
  path?: string;
  /**
   * These two colour only the button that adds a picture: the first fills it, the second is its
   * text. The round buttons on a picture have fixed colours.
   */
  mainColor?: string;
  secondaryColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** Given `null` when the picture is removed. */
  onImageChange: (image: PickedImage | null) => void;
};

/**
 * Made once, outside the component. Made during a render, they would be new component types each
 * time, and React would mount the icons anew.
 */
const ReplaceIcon = lineIcon(Pencil);
const RemoveIcon = lineIcon(Trash);

export function ImageChooserInput(props: Props) {
  const { imageUrl, imageWidth, imageHeight, mainColor, secondaryColor, onImageChange } = props;
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const [isChoosing, setIsChoosing] = useState(false);
  const options = { width: imageWidth, height: imageHeight, cropping: true };

  // A browser opens its dialog only within the press.
  const choose = () => {
    // Only this branch uses the state, so on the web the dialog below is never mounted.
    if (Platform.OS !== 'web') return setIsChoosing(true);
    // Without an image nothing is reported, so the current picture stays; null is kept for a
    // removal. The second function handles a failure of the picker alone, and an error thrown by
    // `onImageChange` does not end up in this toast.
    dispatch(openPicker({ ...options, path: props.path })).then(
      (image) => image && onImageChange(image),
      () => defaultErrorToast(),
    );
  };

  // An empty `imageUrl` counts as no picture, just like null or undefined. The dialog is then also
  // told to offer no removal. If its portal fails, the state is reset, so that a later press can
  // open it again.
  return (
    <AspectRatioView ratio={imageWidth / imageHeight} style={[styles.box, props.containerStyle]}>
      {imageUrl ? (
        <>
          <CachedImage url={imageUrl} style={StyleSheet.absoluteFill} />
          <View style={styles.actions}>
            <RoundFloatingButton
              small
              accessibilityLabel={t('global-user:modify')}
              Icon={ReplaceIcon}
              iconColor={white}
              btnColor="#F5A623"
              onPress={choose}
            />
            <RoundFloatingButton
              small
              accessibilityLabel={t('global-user:imageChooser.remove')}
              Icon={RemoveIcon}
              iconColor={white}
              btnColor="#F67280"
              onPress={() => onImageChange(null)}
            />
          </View>
        </>
      ) : (
        <RoundedButton
          size="medium"
          text={t('global-user:imageChooser.addImage')}
          bgColor={mainColor}
          textColor={secondaryColor}
          onPress={choose}
          btnStyle={styles.add}
        />
      )}
      {isChoosing && (
        <LoggedPortal name="tip-cover" onFailure={() => setIsChoosing(false)}>
          <ImageChooserModal
            title={t('global-user:imageChooser.addImage')}
            pictureOptions={options}
            disablePictureRemoval={!imageUrl}
            onChoose={onImageChange}
            onRemovePicture={() => onImageChange(null)}
            onClose={() => setIsChoosing(false)}
          />
        </LoggedPortal>
      )}
    </AspectRatioView>
  );
}

/**
 * The picture fills the box by absolute position, and `overflow` is what cuts it to the rounded
 * corners. The actions are pinned to the top and the bottom, so that centring puts them halfway up
 * the right side.
 */
const styles = StyleSheet.create({
  box: {
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: pictureBackground,
  },
  add: { paddingHorizontal: 20 },
  actions: { position: 'absolute', right: 10, top: 0, bottom: 0, justifyContent: 'center', gap: 12 },
});
